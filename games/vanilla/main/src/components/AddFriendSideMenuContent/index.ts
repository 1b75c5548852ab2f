export * from './AddFriendSideMenuContent'
export * from './QRCode'
