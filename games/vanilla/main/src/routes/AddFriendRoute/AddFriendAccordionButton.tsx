/*
 * Turns a player from one of the lists into a row with an action for adding them. The row's state
 * combines what the engine reports with a local mark that is set on the click. getPlayerGuid gives
 * the row its alias, which the accordion uses to key the rows and to focus the first new one.
 */
import { useCallback } from 'react'
import { useFacetEffect, useFacetMap, useFacetState, type Facet } from '@pallix/vessa'
import type { SocialListPlayer } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { PlayerListItem, type PlayerItem } from '../../components/PlayerListItem'
import { useCurrentPlayerProfileFacet } from '../../hooks'
import { SCREEN_TELEMETRY_NAME, type PlayerList } from './playerLists'

/** Names a row: somebody can be in several lists. */
export const getPlayerGuid = ({ gamertag, zuid }: SocialListPlayer, accordionId: string) =>
  gamertag + zuid + accordionId

export interface AddFriendAccordionButtonProps {
  player: Facet<SocialListPlayer>
  /** The place among the rows that show, from 0. */
  index: Facet<number>
  /**
   * Supplies the id that makes the alias unique per list, and the two values that tell the row
   * where it was used.
   */
  list: PlayerList
  /**
   * The rows shown so far, not the whole list: with 5 of 12 players showing, the row reports a
   * length of 5.
   */
  visiblePlayers: Facet<ArrayLike<SocialListPlayer>>
}

/** One of the players. It counts as added once that has been asked for, before the game agrees. */
export function AddFriendAccordionButton({
  player,
  index,
  list: { accordionId, addFriendLocation, profileEntryPoint },
  visiblePlayers,
}: AddFriendAccordionButtonProps) {
  const reportButton = useButtonTelemetry()
  const [isAdded, setIsAdded] = useFacetState(false)
  // Each update of the player sets the mark anew from isFollowedByMe, so the engine's word
  // replaces the local one.
  useFacetEffect(({ isFollowedByMe }) => setIsAdded(isFollowedByMe), [setIsAdded], [player])
  const markAsAdded = useCallback(() => {
    setIsAdded(true)
    reportButton({ screen: SCREEN_TELEMETRY_NAME, button: 'AddFriend' })
  }, [setIsAdded, reportButton])

  // The item is rebuilt when the player, the mark or the viewer's own profile changes.
  const item = useFacetMap(
    (player, isAdded, { loaded, data }): PlayerItem => ({
      zuid: player.zuid,
      gamerTag: player.gamertag,
      gamerIcon: player.gamerIcon,
      variant: getVariant(player, isAdded, loaded ? data.zuid : ''),
      location: addFriendLocation,
    }),
    [addFriendLocation],
    [player, isAdded, useCurrentPlayerProfileFacet()],
  )
  const alias = useFacetMap((player) => getPlayerGuid(player, accordionId), [accordionId], [player])
  const listLength = useFacetMap(({ length }) => length, [], [visiblePlayers])
  return (
    <PlayerListItem
      item={item}
      index={index}
      listLength={listLength}
      gamepadAlias={alias}
      profileEntryPoint={profileEntryPoint}
      onAdditionalActionClick={markAsAdded}
    />
  )
}

/**
 * Being added is tested first and so wins over 'self'. Someone who follows the viewer and has just
 * been added gives 'added-mutual', even while isFollowedByMe is still false. Without isFollowingMe
 * the same click gives 'added-not-mutual'.
 */
function getVariant(
  { zuid, isFollowedByMe, isFollowingMe }: SocialListPlayer,
  isAdded: boolean,
  viewerZuid: string,
): PlayerItem['variant'] {
  if (isFollowedByMe || isAdded) return isFollowingMe ? 'added-mutual' : 'added-not-mutual'
  return zuid === viewerZuid ? 'self' : 'add-friend'
}
