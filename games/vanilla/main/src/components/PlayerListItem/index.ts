export { FriendJoins } from './FriendJoins'
export * from './PlayerListItem'
export type { PlayerItem, PlayerItemVariant } from './playerItem'
