export * from './ProfileFollowersListRoute'
export * from './ProfileFriendsListRoute'
