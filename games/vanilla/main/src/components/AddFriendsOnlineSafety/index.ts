export * from './AddFriendsOnlineSafety'
