/*
 * Draws the row of buttons on a player's card: one main action, and an options button for those
 * who are logged in. Which action it is has been decided outside and comes in as a facet; the code
 * here only picks the matching button, or a box that isn't a button where there is nothing left to
 * do. Adding a friend is carried out here, and joining and the options are handed back to the
 * parent. The box and the buttons share one gamepad alias, so the place of the action can be found
 * whatever it holds.
 */
import type { ReactNode } from 'react'
import { useLocalization } from '@pallix/localization'
import { useNarrationEnabled } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { IconAddPlayerGrey, IconAddPlayerWhite, IconPlayWhite } from '@pallix/ui-icons'
import {
  EllipsisPrimitive,
  Focus,
  focusClass,
  Image,
  InteractivePrimitive,
  Spacing,
} from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  AddedFriendLocation,
  playerSocialManagerFacet,
  userAccountFacet,
  type PlayerProfile,
} from '@vanilla/engine'
import { clsx } from 'clsx'
import { useActOnce } from '../../../hooks'
import added from '../../../images/profile/added.png'
import friends from '../../../images/profile/friends.png'
import hanger from '../../../images/profile/hanger.png'
import options from '../../../images/profile/options.png'
import { OPTIONS_BUTTON, PLAYER_CARD_ACTION_BUTTON } from '../aliases'
import type { PlayerCardActionState } from './actionState'
import styles from './PlayerCard.module.css'

export interface ButtonsProps {
  /**
   * Decided by the parent. Its `type` picks the button, and `disabled` matters to adding a friend
   * only.
   */
  buttonsState: Facet<PlayerCardActionState>
  playerFacet: Facet<PlayerProfile>
  /** Shows what else can be done. */
  optionsClick: () => void
  /**
   * Called on each press. Whether a warning has to come first is up to the parent.
   */
  onJoin: () => void
}

/**
 * These two types are drawn as a box and not as a button, which changes how many buttons there are
 * to count.
 */
const isStatus = ({ type }: PlayerCardActionState) => type === 'friends' || type === 'added'

/** The one thing to do with the player, or what the two are already, and everything else. */
export function Buttons({ buttonsState, optionsClick, ...action }: ButtonsProps) {
  const { t } = useLocalization('PlayerCard')
  const account = useSharedFacet(userAccountFacet)
  // The place of the options button among its siblings, for the narrator. Beside 'friends' it is
  // the only button and gets '1' and '1'; beside 'join' it is the second and gets '2' and '2'.
  const place = useFacetMap(
    (state) => t('.buttonSiblings', isStatus(state) ? ['1', '1'] : ['2', '2']),
    [t],
    [buttonsState],
  )
  // The action doesn't depend on the login here, only the options button does.
  return (
    <div className={styles.buttons}>
      <Action buttonsState={buttonsState} {...action} />
      <Mount when={useFacetMap((account) => account.isLoggedInWithHalvernAccount, [], [account])}>
        <Spacing size={2} />
        <div className={styles.optionsButton}>
          <Button
            gamepadAlias={OPTIONS_BUTTON}
            gamepadIndex={1}
            imgSrc={options}
            inputLegend={t('.optionsButton')}
            narrationPrefix={t('.optionsButton')}
            narrationSuffix={place}
            onClick={optionsClick}
          />
        </div>
      </Mount>
    </div>
  )
}

/**
 * Renders the one action, or nothing as long as there is no type to go by.
 */
function Action({ buttonsState, playerFacet, onJoin }: Omit<ButtonsProps, 'optionsClick'>) {
  const { t } = useLocalization('PlayerCard')
  const { dimmer } = useSemanticVariants()
  const { push } = useRouterAPI()
  // Takes the relation to the player along, so the guard against repeated presses is tied to how
  // the two stand to each other.
  const addOnce = useActOnce(useFacetMap(({ relation }) => relation, [], [playerFacet]))
  // Player and manager both come from facets, so the press adds whoever the card shows at that
  // time.
  const addFriend = useFacetCallback(
    (manager, { zuid }) =>
      () =>
        addOnce(() => manager.addFriend(zuid, AddedFriendLocation.PROFILE_MAIN)),
    [addOnce],
    [useSharedFacet(playerSocialManagerFacet), playerFacet],
  )
  // Type and `disabled` are unwrapped one by one, so a new state object with the same two values
  // doesn't render the buttons again.
  const type = useFacetUnwrap(useFacetMap(({ type }) => type, [], [buttonsState]))
  // Compared with true because the unwrapped value may also be undefined or not there yet. Both
  // count as enabled.
  const isDisabled =
    useFacetUnwrap(useFacetMap(({ disabled }) => disabled, [], [buttonsState])) === true

  // What the three real buttons have in common. The boxes for 'friends' and 'added' take none of
  // it, since they are narrated by their own text.
  const button = {
    gamepadAlias: PLAYER_CARD_ACTION_BUTTON,
    narrationSuffix: t('.buttonSiblings', ['1', '2']),
    horizontal: true,
    linebreak: true,
  }
  switch (type) {
    // The only action that leads to another route, and so needs nothing from the parent.
    case 'dressing-room':
      return (
        <Button
          {...button}
          imgSrc={hanger}
          inputLegend={t('.dressingRoomButton')}
          onClick={() => push('/persona')}
        >
          {t('.dressingRoomButton')}
        </Button>
      )
    case 'join':
      return (
        <Button
          {...button}
          variant="primary"
          Icon={IconPlayWhite}
          waitsToBeRead
          inputLegend={t('.joinButton')}
          onClick={onJoin}
        >
          {t('.joinButton')}
        </Button>
      )
    // The icon has to change together with `disabled`, as the grey one is a picture of its own.
    case 'add-friend':
      return (
        <Button
          {...button}
          variant="primary"
          Icon={isDisabled ? IconAddPlayerGrey : IconAddPlayerWhite}
          disabled={isDisabled}
          inputLegend={t('.addFriendButton')}
          onClick={addFriend}
        >
          {t('.addFriendButton')}
        </Button>
      )
    case 'friends':
      return (
        <StatusBox narrationText={t('.friendsButton')} picture={friends}>
          <Typography type="secondaryButton" role="neutral100" variant={dimmer}>
            <EllipsisPrimitive>{t('.friendsButton')}</EllipsisPrimitive>
          </Typography>
        </StatusBox>
      )
    case 'added':
      return (
        <StatusBox narrationText={t('.addedButton')} picture={added}>
          <Typography type="secondaryButton" variant={dimmer}>
            <EllipsisPrimitive>{t('.addedButton')}</EllipsisPrimitive>
          </Typography>
        </StatusBox>
      )
    // Also reached before the facet has its first value, when `type` is none of the names above.
    default:
      return null
  }
}

/**
 * The narration is given apart from the children, which hold the visible text.
 */
interface StatusBoxProps {
  narrationText: string
  picture: string
  children: ReactNode
}

/** Stands where the button would, and can only be heard. */
function StatusBox({ narrationText, picture, children }: StatusBoxProps) {
  const { border } = useSemanticColors('neutral')
  // Interactive only while narration is on: the focus can then reach the box and have it read out.
  // Otherwise the focus passes it by, as pressing it does nothing.
  return (
    <InteractivePrimitive.Maybe
      isInteractive={useNarrationEnabled()}
      gamepadAlias={PLAYER_CARD_ACTION_BUTTON}
      inputLegend={false}
      narrationText={narrationText}
      className={clsx(styles.status, border.base)}
      classNameFocused={focusClass}
    >
      <Focus />
      <Image src={picture} className={styles.statusPicture} imageRendering="pixelated" />
      <Spacing size={2} />
      {children}
    </InteractivePrimitive.Maybe>
  )
}
