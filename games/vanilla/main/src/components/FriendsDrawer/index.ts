export * from './FriendsDrawer'
