export * from './EmptyFriendList'
export * from './FriendList'
