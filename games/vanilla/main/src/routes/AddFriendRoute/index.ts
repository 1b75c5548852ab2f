export * from './AddFriendRoute'
