import {
  RelationToCurrentUser,
  type InGameFacet,
  type PlayerProfile,
  type UserAccountFacet,
} from '@vanilla/engine'

/** What the card offers to do with the player, or says of them. */
export interface PlayerCardActionState {
  type: 'dressing-room' | 'friends' | 'join' | 'added' | 'add-friend'
  disabled: boolean
}

/** Nothing while it is not known what the two are to each other. */
export function getActionState(
  { relation, currentGame }: Pick<PlayerProfile, 'relation' | 'currentGame'>,
  { userPermissions }: Pick<UserAccountFacet, 'userPermissions'>,
  { currentLevelId }: Pick<InGameFacet, 'currentLevelId'>,
): PlayerCardActionState | undefined {
  const isJoinable = currentGame.joinHandleId !== '' && currentGame.levelId !== currentLevelId
  switch (relation) {
    case RelationToCurrentUser.Self:
      return { type: 'dressing-room', disabled: false }
    case RelationToCurrentUser.TwoWayFriend:
      return {
        type: isJoinable && userPermissions.multiplayer.allowed ? 'join' : 'friends',
        disabled: false,
      }
    case RelationToCurrentUser.Following:
      return { type: 'added', disabled: false }
    case RelationToCurrentUser.Follower:
    case RelationToCurrentUser.Stranger:
      return { type: 'add-friend', disabled: !userPermissions.addFriends.allowed }
    default:
      return undefined
  }
}
