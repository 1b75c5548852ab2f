export { FriendJoins } from './FriendJoins'
export * from './PlayerListItem'
export { playerKey, type PlayerItem, type PlayerItemVariant } from './playerItem'
