export {
  getAllFriends,
  hasPlatformFriends,
  useGetFriends,
  useIncludePlatformFriends,
} from './friendsLists'
export * from './useShouldHideAmountOfFriendsOnline'
