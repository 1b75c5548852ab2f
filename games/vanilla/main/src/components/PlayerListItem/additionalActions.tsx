/*
 * Supplies the buttons that a player's row shows beside the profile, one component for each kind
 * of action. `PlayerListItem` works out the kind, looks the component up in `additionalActions`
 * and renders it with one common set of props. A press goes to the game, or to `FriendJoins` for a
 * join, and then `onDone` lets the row tell its owner and take the focus back. Apart from joining,
 * presses pass through `useAskOnce`, which is tied to the item's variant.
 */
import type { ComponentType } from 'react'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { ListItem, Typography } from '@pallix/ui'
import {
  IconAddPlayerWhite,
  IconCheckWhite,
  IconCrossWhite,
  IconDelete,
  IconPlayWhite,
} from '@pallix/ui-icons'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { AddedFriendLocation, friendsManagerFacet, playerSocialManagerFacet } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { useActOnce } from '../../hooks'
import { useJoinFriend } from './FriendJoins'
import type { AdditionalActionKind, PlayerItem } from './playerItem'

/**
 * The row passes the same props whatever the kind, so a button that needs something new gets it
 * here and from `PlayerListItem`. Some buttons leave part of them unused.
 */
interface AdditionalActionsProps {
  item: Facet<PlayerItem>
  /**
   * Counts from 0; one is added where it is spoken.
   */
  index: Facet<number>
  listLength: Facet<number>
  /**
   * Read by the join button alone, for its telemetry.
   */
  screenAnalyticsId: string
  /** Called once the press has done its work. */
  onDone: () => void
}

/** For what is asked of the game about a player: once, until the two are something else to each other. */
const useAskOnce = (item: Facet<PlayerItem>) =>
  useActOnce(useFacetMap(({ variant }) => variant, [], [item]))

/**
 * Hands the join to `FriendJoins`, which lives longer than the row. It goes without `useAskOnce`,
 * because the player may close the question about mobile data: nothing has been joined then, the
 * variant is unchanged, and the button can be pressed again.
 */
function JoinButton({ item, screenAnalyticsId, onDone }: AdditionalActionsProps) {
  const { t } = useLocalization('PlayerListItem')
  const reportButton = useButtonTelemetry()
  const joinFriend = useJoinFriend()
  const press = useFacetCallback(
    ({ playingOnServerId }) =>
      () => {
        reportButton({ button: 'Join', screen: screenAnalyticsId })
        // `onDone` is handed on, not called here. It runs once the join has begun, so closing the
        // question about mobile data leaves the focus and the owner alone. The empty string only
        // satisfies the parameter's type: `getAdditionalActionKind` offers joining just where a
        // place is set.
        joinFriend(playingOnServerId ?? '', onDone)
      },
    [reportButton, screenAnalyticsId, joinFriend, onDone],
    [item],
  )
  return (
    <ListItem.AdditionalAction
      onClick={press}
      waitsToBeRead
      inputLegend={t('.select')}
      narrationText={joinNarration(t('.joinFriend'), t('.buttonRole'))}
      data-testid="player-list-item-join-button"
    >
      <IconPlayWhite />
      <Spacing size={1} />
      <Typography type="captionShort">
        <EllipsisPrimitive>{t('.join')}</EllipsisPrimitive>
      </Typography>
    </ListItem.AdditionalAction>
  )
}

/** Takes back the request that the player has sent. */
function DeleteRequestButton({ item, onDone }: AdditionalActionsProps) {
  const { t } = useLocalization('PlayerListItem')
  // Holds back a second press while the variant is still `sent-request`, since the row stays until
  // the list changes.
  const askOnce = useAskOnce(item)
  const withdraw = useFacetCallback(
    (manager, { zuid }) =>
      () =>
        askOnce(() => {
          // Withdrawing a request and removing a friend are the same call to the game. It comes
          // before `onDone`, which moves the focus off this button.
          manager.removeFriend(zuid)
          onDone()
        }),
    [askOnce, onDone],
    [useSharedFacet(playerSocialManagerFacet), item],
  )
  return (
    <ListItem.AdditionalAction
      onClick={withdraw}
      waitsToBeRead
      inputLegend={t('.select')}
      narrationText={joinNarration(t('.delete'), t('.buttonRole'))}
    >
      <IconDelete />
      <Spacing size={1} />
      <Typography type="captionTiny" align="center">
        {t('.delete')}
      </Typography>
    </ListItem.AdditionalAction>
  )
}

/**
 * Two buttons with one answer between them. The spoken positions, 1 of 2 and 2 of 2, are written
 * out by hand, so they have to follow the order in which the buttons are rendered.
 */
function AcceptRejectRequestButtons({ item, onDone }: AdditionalActionsProps) {
  const { t } = useLocalization('PlayerListItem')
  // One guard for both buttons: after accepting, a press on reject does nothing until the variant
  // changes, and the other way round. A guard for each would let both answers go out for one
  // request.
  const askOnce = useAskOnce(item)
  // Received requests are answered through the friends manager, while adding and withdrawing go
  // through the player social manager.
  const manager = useSharedFacet(friendsManagerFacet)
  const accept = useFacetCallback(
    (manager, { zuid }) =>
      () =>
        askOnce(() => {
          manager.acceptRequest(zuid)
          onDone()
        }),
    [askOnce, onDone],
    [manager, item],
  )
  const reject = useFacetCallback(
    (manager, { zuid }) =>
      () =>
        askOnce(() => {
          manager.rejectRequest(zuid)
          onDone()
        }),
    [askOnce, onDone],
    [manager, item],
  )
  return (
    <>
      <ListItem.AdditionalAction
        onClick={accept}
        inputLegend={t('.select')}
        narrationText={joinNarration(t('.accept'), t('.buttonSiblings', ['1', '2']))}
        data-testid="player-list-item-accept-button"
      >
        <IconCheckWhite />
        <Spacing size={1} />
        <Typography type="captionTiny" align="center">
          {t('.accept')}
        </Typography>
      </ListItem.AdditionalAction>
      <ListItem.AdditionalAction
        onClick={reject}
        waitsToBeRead
        inputLegend={t('.select')}
        narrationText={joinNarration(t('.reject'), t('.buttonSiblings', ['2', '2']))}
        data-testid="player-list-item-reject-button"
      >
        <IconCrossWhite />
        <Spacing size={1} />
        <Typography type="captionTiny" align="center">
          {t('.reject')}
        </Typography>
      </ListItem.AdditionalAction>
    </>
  )
}

/**
 * The only button that uses `index` and `listLength`. For a search result at index 4 in a list of
 * 20 it says place 5 of 20; for other locations that part is `false` and the place is left out.
 */
function AddFriendButton({ item, index, listLength, onDone }: AdditionalActionsProps) {
  const { t } = useLocalization('PlayerListItem')
  const askOnce = useAskOnce(item)
  const add = useFacetCallback(
    (manager, { zuid, location }) =>
      () =>
        askOnce(() => {
          // `addFriend` needs the location, so a list that offers the `add-friend` variant has to
          // fill it in. For an item without one the game is asked nothing, yet `onDone` still
          // runs.
          if (location !== undefined) manager.addFriend(zuid, location)
          onDone()
        }),
    [askOnce, onDone],
    [useSharedFacet(playerSocialManagerFacet), item],
  )
  // Search results come and go while the player types, so there the place in the list is said again.
  const narrate = useFacetCallback(
    ({ location }, index, listLength) =>
      () =>
        joinNarration(
          t('.addButtonText'),
          t('.buttonRole'),
          location === AddedFriendLocation.ADDFRIENDS_SEARCH &&
            t('.narrationItemOrderContext', [String(index + 1), String(listLength)]),
        ),
    [t],
    [item, index, listLength],
    '',
  )
  return (
    <ListItem.AdditionalAction
      onClick={add}
      inputLegend={t('.addButtonInputLegend')}
      getNarrationText={narrate}
      data-testid="player-list-item-add-button"
    >
      <IconAddPlayerWhite />
      <Spacing size={1} />
      <Typography type="captionTiny" align="center">
        {t('.addButtonText')}
      </Typography>
    </ListItem.AdditionalAction>
  )
}

/** The buttons beside a player. */
export const additionalActions: {
  /**
   * Optional because `none` has no component; the lookup then gives undefined and the row renders
   * no buttons. The compiler therefore does not ask for an entry when a kind is added. A kind
   * without one would show nothing, while the row's narration would still give the hint about
   * additional actions.
   */
  [K in AdditionalActionKind]?: ComponentType<AdditionalActionsProps>
} = {
  join: JoinButton,
  'delete-request': DeleteRequestButton,
  'accept-reject-request': AcceptRejectRequestButtons,
  'add-friend': AddFriendButton,
}
