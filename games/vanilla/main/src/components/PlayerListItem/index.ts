export * from './PlayerListItem'
export type { PlayerItem, PlayerItemVariant } from './playerItem'
