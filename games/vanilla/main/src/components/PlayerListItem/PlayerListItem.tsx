import { useRef } from 'react'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, useNarrateText } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { ListItem, PlayerAvatar, Typography } from '@pallix/ui'
import { IconCheckWhite } from '@pallix/ui-icons'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetUnwrap,
  useFacetWrap,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { userAccountFacet, type ProfileEntryPoint } from '@vanilla/engine'
import { useFireEventProfileButtonPressed } from '@vanilla/ui'
import { composeProfileRoute } from '../../helper/paths'
import { useActOnce } from '../../hooks'
import { additionalActions } from './additionalActions'
import {
  getAdditionalActionKind,
  getDescriptionKey,
  isRequest,
  type PlayerItem,
  type PlayerItemVariant,
} from './playerItem'

export interface PlayerListItemProps {
  item: Facet<PlayerItem>
  /** The row's place in its list, from 0. */
  index: FacetProp<number>
  listLength: Facet<number>
  /** Called when one of the buttons beside the player has done its work. */
  onAdditionalActionClick?: () => void
  /** Keeps the profile closed; the buttons beside it still work. */
  disabled?: FacetProp<boolean>
  gamepadAlias: FacetProp<string>
  /** Where the profile is opened from, for telemetry. */
  profileEntryPoint: ProfileEntryPoint
  /** The screen's name in telemetry. */
  screenAnalyticsId?: string
}

/** A player in a list: opens the profile, and offers what else the two can do together. */
export function PlayerListItem({
  item,
  index: indexProp,
  listLength,
  onAdditionalActionClick,
  disabled = false,
  gamepadAlias,
  profileEntryPoint,
  screenAnalyticsId = '',
}: PlayerListItemProps) {
  const { t } = useLocalization('PlayerListItem')
  const { dimmer } = useSemanticVariants()
  const { push } = useRouterAPI()
  const reportProfile = useFireEventProfileButtonPressed()
  const setFocusedId = useSetFocusedId()
  const index = useFacetWrap(indexProp)

  const account = useSharedFacet(userAccountFacet)
  const actionKind = useFacetMap(
    (item, { userPermissions }) => getAdditionalActionKind(item, userPermissions),
    [],
    [item, account],
  )
  const isDisabled = useFacetMap(
    (item, disabled) => disabled || isRequest(item),
    [],
    [item, useFacetWrap(disabled)],
  )
  const openOnce = useActOnce()
  const openProfile = useFacetCallback(
    ({ zuid }) =>
      () =>
        openOnce(() => {
          reportProfile(profileEntryPoint)
          push(composeProfileRoute(zuid))
        }),
    [openOnce, reportProfile, profileEntryPoint, push],
    [item],
  )
  const narrate = useFacetCallback(
    (item, index, listLength, actionKind, isDisabled) => () =>
      [
        item.gamerTag,
        describe(t, requestNarrations[item.variant] ?? getDescriptionKey(item)),
        t(isDisabled ? '.listItemRole' : '.buttonRole'),
        t('.narrationItemOrderContext', [String(index + 1), String(listLength)]),
        ...(isDisabled ? [] : [t('.playerProfileHint')]),
        ...(actionKind === 'none' ? [] : [t('.additionalActionsHint')]),
      ].join(NARRATION_SEPARATOR),
    [t],
    [item, index, listLength, actionKind, isDisabled],
    '',
  )
  // The button that was pressed may be about to go.
  const finishAction = useFacetCallback(
    (alias) => () => {
      onAdditionalActionClick?.()
      setFocusedId(alias)
      // Who presses twice means the button both times, not the profile.
      openOnce(() => {})
    },
    [onAdditionalActionClick, setFocusedId, openOnce],
    [useFacetWrap(gamepadAlias)],
  )

  const kind = useFacetUnwrap(actionKind)
  const AdditionalActions = typeof kind === 'string' ? additionalActions[kind] : undefined
  const name = useFacetMap(({ gamerTag }) => gamerTag, [], [item])
  return (
    <ListItem name={name}>
      <ListItem.Action
        onClick={openProfile}
        inputLegend={t('.viewProfile')}
        getNarrationText={narrate}
        disabled={isDisabled}
        gamepadAlias={gamepadAlias}
      >
        <ListItem.Cell direction="row">
          <PlayerAvatar
            variant="large"
            src={useFacetMap(({ gamerIcon }) => gamerIcon, [], [item])}
            status={useFacetMap(({ isOnline }) => (isOnline ? 'online' : 'offline'), [], [item])}
          />
        </ListItem.Cell>
        <ListItem.Main>
          <Typography type="body">
            <EllipsisPrimitive mayWrap>{name}</EllipsisPrimitive>
          </Typography>
          <Typography type="captionShort" variant={dimmer}>
            {useFacetMap((item) => describe(t, getDescriptionKey(item)), [t], [item])}
          </Typography>
        </ListItem.Main>
        <Status item={item} />
      </ListItem.Action>
      {AdditionalActions && (
        <AdditionalActions
          item={item}
          index={index}
          listLength={listLength}
          screenAnalyticsId={screenAnalyticsId}
          onDone={finishAction}
        />
      )}
    </ListItem>
  )
}

const describe = (t: (key: string) => string, key: string) => (key ? t(key) : '')

/** Spoken in place of the short words that the row shows. */
const requestNarrations: { [V in PlayerItemVariant]?: string } = {
  'sent-request': '.sentRequestNarration',
  'received-request': '.receivedRequestNarration',
}

const statusTexts: { [V in PlayerItemVariant]?: string } = {
  'added-mutual': '.friends',
  'added-not-mutual': '.added',
}

/** Says that the player has been added, and whether that makes the two friends. */
function Status({ item }: { item: Facet<PlayerItem> }) {
  const { t } = useLocalization('PlayerListItem')
  const { dimmer } = useSemanticVariants()
  const text = useFacetMap(
    ({ variant }) => {
      const key = statusTexts[variant]
      return key ? t(key) : ''
    },
    [t],
    [item],
  )
  useSpokenWhenItComes(text)
  return (
    <Mount when={useFacetMap(Boolean, [], [text])}>
      <ListItem.Cell direction="row">
        <IconCheckWhite />
        <Spacing size={2} />
        <Typography type="captionShort" variant={dimmer}>
          {text}
        </Typography>
        <Spacing size={1} />
      </ListItem.Cell>
    </Mount>
  )
}

/** Says a text that comes while the row is there; the row itself is read without it. */
function useSpokenWhenItComes(text: Facet<string>) {
  // The focus goes back to the row at the same time.
  const { narrateText } = useNarrateText({ interruptible: false })
  const last = useRef<string>()
  useFacetEffect(
    (text) => {
      if (text && last.current === '') narrateText(text)
      last.current = text
    },
    [narrateText],
    [text],
  )
}
