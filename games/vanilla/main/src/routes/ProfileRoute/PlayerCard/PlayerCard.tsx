/*
 * Shows a player's card: a screenshot, the avatar, names, a tag for muted or blocked players, and
 * the buttons with their dialogs. Everything follows from one player facet that is handed down to
 * all the parts, each of which maps out the fields it needs. The card has a narrow and a wide
 * layout made from the same name and button elements. The last component ties the buttons to three
 * dialogs, and sees to it that the focus returns to a button when one of them closes.
 */
import { useCallback } from 'react'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import {
  SemanticRoleProvider,
  useSemanticColors,
  useSemanticVariants,
} from '@pallix/semantic-tokens'
import { PlayerAvatar, Tag, Typography } from '@pallix/ui'
import { AspectRatio, EllipsisPrimitive, Image, Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  nullableShallowObjectEqualityCheck,
  useFacetMap,
  useSharedFacet,
  With,
  type Facet,
} from '@pallix/vessa'
import { inGameFacet, userAccountFacet, type PlayerProfile } from '@vanilla/engine'
import { clsx } from 'clsx'
import {
  useJoinFriendServerByInviteCallback,
  useJoinFriendServerWithWarningCallback,
  useModalOfScreen,
} from '../../../hooks'
import { OPTIONS_BUTTON } from '../aliases'
import { PlayerOption, PlayerOptionsModal, ShareCurrentPlayerProfileModal } from '../PlayerOptions'
import { getActionState } from './actionState'
import { Buttons } from './Buttons'
import { getScreenshot } from './getScreenshot'
import { JoinServerWarningModal } from './JoinServerWarningModal'
import styles from './PlayerCard.module.css'

interface PlayerProps {
  playerFacet: Facet<PlayerProfile>
}

/** Who the player is, and what the two can do together. */
export function PlayerCard({ playerFacet }: PlayerProps) {
  const { t } = useLocalization('PlayerCard')
  const { background, border } = useSemanticColors('neutral80')
  // Picks the layout below. The wide one has room for the whole figure of the player, the narrow
  // one shows only the small avatar.
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const presence = useFacetMap(
    ({ isOnline }) => t(isOnline ? '.online' : '.offline'),
    [t],
    [playerFacet],
  )
  // Reads the card as a whole. Unlike the visible description, it has both the real name and the
  // presence.
  const narration = useFacetMap(
    ({ displayName, realName }, presence) =>
      [t('.cardNarration'), displayName, realName, presence].join(NARRATION_SEPARATOR),
    [t],
    [playerFacet, presence],
  )
  // The second line is the real name if there is one, and the presence otherwise: an empty
  // `realName` for a player who is online gives the text of `.online`.
  const name = (
    <DisplayNameAndDescription
      displayName={useFacetMap(({ displayName }) => displayName, [], [playerFacet])}
      description={useFacetMap(
        ({ realName }, presence) => realName || presence,
        [],
        [playerFacet, presence],
      )}
    />
  )
  // Written once for both layouts, but it sits under a different parent in each. When the window
  // crosses the breakpoint React mounts it anew, and state kept in that component starts afresh.
  const buttons = <ButtonsWithModals playerFacet={playerFacet} />
  return (
    <SemanticRoleProvider role="neutral">
      <NarrationContext text={narration}>
        {isNarrow ? (
          <div className={clsx(styles.card, styles.narrow, background.base, border.base)}>
            <div className={styles.side}>
              <div className={styles.nameRow}>
                <AvatarIcon playerFacet={playerFacet} />
                {name}
              </div>
              {buttons}
            </div>
            <div className={clsx(styles.narrowPicture, border.base)}>
              <Screenshot playerFacet={playerFacet} isFilling />
              <MuteBlockTag playerFacet={playerFacet} />
            </div>
          </div>
        ) : (
          <div className={clsx(styles.card, background.base, border.base)}>
            <WidePicture playerFacet={playerFacet} />
            <Spacing size={2} />
            <div className={styles.nameRow}>
              <WideAvatarIcon playerFacet={playerFacet} />
              {name}
            </div>
            <Spacing size={2} />
            {buttons}
          </div>
        )}
      </NarrationContext>
    </SemanticRoleProvider>
  )
}

/**
 * The picture is chosen by the player's `zuid` alone. It either fills the frame of the narrow card
 * or keeps 16:9 in the wide one.
 */
function Screenshot({ playerFacet, isFilling = false }: PlayerProps & { isFilling?: boolean }) {
  return (
    <Image
      src={useFacetMap(({ zuid }) => getScreenshot(zuid), [], [playerFacet])}
      imageRendering="pixelated"
      {...(isFilling
        ? { cover: true, className: styles.filling }
        : { aspectRatio: AspectRatio['16:9'] })}
    />
  )
}

/**
 * An empty `avatar` means that there is no picture of the whole figure. The two wide parts below
 * both ask this, and have to agree on the answer.
 */
const useHasFigure = (player: Facet<PlayerProfile>) =>
  useFacetMap(({ avatar }) => avatar !== '', [], [player])

/** With the figure of the player in front of it, the small picture stands beside the figure. */
function WidePicture({ playerFacet }: PlayerProps) {
  // Without a figure there is no small avatar here either; it moves down beside the name.
  return (
    <div className={styles.picture}>
      <Screenshot playerFacet={playerFacet} />
      <MuteBlockTag playerFacet={playerFacet} />
      <Mount when={useHasFigure(playerFacet)}>
        <AvatarFullBody playerFacet={playerFacet} />
        <div className={styles.corner}>
          <AvatarIcon playerFacet={playerFacet} />
        </div>
      </Mount>
    </div>
  )
}

/**
 * The counterpart of the wide picture. With a figure, the avatar is already in the corner above
 * and only an empty place is kept beside the name; without one, the avatar itself stands here. So
 * it shows once in either case, and both conditions have to change together.
 */
function WideAvatarIcon({ playerFacet }: PlayerProps) {
  const hasFigure = useHasFigure(playerFacet)
  return (
    <>
      <Mount when={hasFigure}>
        <div className={styles.avatarPlace} />
        <Spacing size={2} />
      </Mount>
      <Mount when={hasFigure} condition={false}>
        <AvatarIcon playerFacet={playerFacet} />
      </Mount>
    </>
  )
}

/**
 * Without a profile picture nothing is drawn, and the gap after it goes as well, so the name moves
 * up to the edge.
 */
function AvatarIcon({ playerFacet }: PlayerProps) {
  return (
    <Mount when={useFacetMap(({ profilePic }) => profilePic !== '', [], [playerFacet])}>
      <PlayerAvatar
        variant="large"
        src={useFacetMap(({ profilePic }) => profilePic, [], [playerFacet])}
        status={useFacetMap(({ isOnline }) => (isOnline ? 'online' : 'offline'), [], [playerFacet])}
      />
      <Spacing size={2} />
    </Mount>
  )
}

/**
 * Has no check of its own for an empty `avatar`. It relies on being mounted only where there is a
 * figure.
 */
const AvatarFullBody = ({ playerFacet }: PlayerProps) => (
  <Image
    src={useFacetMap(({ avatar }) => avatar, [], [playerFacet])}
    className={styles.figure}
    imageRendering="pixelated"
  />
)

/** A player who is blocked can't be heard anyway. */
function MuteBlockTag({ playerFacet }: PlayerProps) {
  const { t } = useLocalization('PlayerCard')
  const isBlocked = useFacetMap(({ isBlocked }) => isBlocked, [], [playerFacet])
  // The tag is there for either state, but its text and colour go by `isBlocked` alone. A player
  // who is both blocked and muted gets '.blocked'; '.muted' is left for those who are only muted.
  const hasTag = useFacetMap(({ isBlocked, isMuted }) => isBlocked || isMuted, [], [playerFacet])
  // Gives '.muted' for a player who is neither, too. That never shows, because the tag isn't
  // mounted then.
  const text = useFacetMap((isBlocked) => t(isBlocked ? '.blocked' : '.muted'), [t], [isBlocked])
  const role = useFacetMap(
    (isBlocked) => (isBlocked ? 'destructiveTint' : 'noticeTint'),
    [],
    [isBlocked],
  )
  return (
    <Mount when={hasTag}>
      <div className={styles.tag}>
        <Tag role={role}>{text}</Tag>
      </div>
    </Mount>
  )
}

interface DisplayNameAndDescriptionProps {
  /**
   * Facets are handed on as they are, down to the text that shows them.
   */
  displayName: Facet<string>
  description: Facet<string>
}

function DisplayNameAndDescription({ displayName, description }: DisplayNameAndDescriptionProps) {
  const { dimmer } = useSemanticVariants()
  return (
    <div className={styles.names}>
      <Typography type="header5B">
        <EllipsisPrimitive>{displayName}</EllipsisPrimitive>
      </Typography>
      <Typography type="captionShort" variant={dimmer}>
        <EllipsisPrimitive>{description}</EllipsisPrimitive>
      </Typography>
    </div>
  )
}

/** The buttons, and the dialogs that they open. */
function ButtonsWithModals({ playerFacet }: PlayerProps) {
  const setFocusedId = useSetFocusedId()
  const options = PlayerOptionsModal.useModal()
  const share = ShareCurrentPlayerProfileModal.useModal()
  // A second press of its answer opens it again, and by then the game may be joining.
  const warning = useModalOfScreen(JoinServerWarningModal)

  // The comparison by fields keeps an equal state from counting as a change, even when the account
  // or the game has moved on. No action becomes null, which that comparison and `With` can handle.
  const state = useFacetMap(
    (player, account, inGame) => getActionState(player, account, inGame) ?? null,
    [],
    [playerFacet, useSharedFacet(userAccountFacet), useSharedFacet(inGameFacet)],
    nullableShallowObjectEqualityCheck,
  )
  // The handle for joining is taken from the game the player is in now, so it follows when they
  // move to another.
  const currentGame = useFacetMap(({ currentGame }) => currentGame, [], [playerFacet])
  const joinHandleId = useFacetMap(({ joinHandleId }) => joinHandleId, [], [currentGame])
  // Two ways to join: this one goes ahead without asking and serves the answer to the warning. The
  // one below is for the button, and may show the warning first.
  const join = useJoinFriendServerByInviteCallback(joinHandleId)
  const joinOrWarn = useJoinFriendServerWithWarningCallback(currentGame, warning.show)

  // Taken out of the modal object so that the callback depends on the function alone, and not on
  // an object that may be new at each render.
  const hideOptions = options.hide
  // Called with the option that was chosen, or with nothing when the dialog was just closed. In
  // the second case the focus goes back to the options button.
  const closeOptions = useCallback(
    (option?: PlayerOption) => {
      hideOptions()
      // Sharing has opened a dialog of its own, which has the focus now.
      if (option !== PlayerOption.ShareMyProfile) setFocusedId(OPTIONS_BUTTON)
    },
    [hideOptions, setFocusedId],
  )
  const hideShare = share.hide
  // Sharing was opened from the options, which are gone by now, so the focus returns to the button
  // where it all began.
  const closeShare = useCallback(() => {
    hideShare()
    setFocusedId(OPTIONS_BUTTON)
  }, [hideShare, setFocusedId])
  const hideWarning = warning.hide
  // The warning doesn't close itself, so joining and hiding have to be done together here.
  const joinDespiteWarning = useCallback(() => {
    join()
    hideWarning()
  }, [join, hideWarning])

  // The dialogs stand outside `With`, so one that is open stays up even if the state of the
  // buttons becomes null meanwhile.
  return (
    <>
      <With data={state}>
        {(state) => (
          <Buttons
            buttonsState={state}
            playerFacet={playerFacet}
            optionsClick={options.show}
            onJoin={joinOrWarn}
          />
        )}
      </With>
      <Mount when={options.isVisible}>
        <PlayerOptionsModal.Component
          player={playerFacet}
          onShare={share.show}
          onClose={closeOptions}
        />
      </Mount>
      <Mount when={share.isVisible}>
        <ShareCurrentPlayerProfileModal.Component onClose={closeShare} />
      </Mount>
      <Mount when={warning.isVisible}>
        <JoinServerWarningModal.Component onContinue={joinDespiteWarning} onClose={hideWarning} />
      </Mount>
    </>
  )
}
