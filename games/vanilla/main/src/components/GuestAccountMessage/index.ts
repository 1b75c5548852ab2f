export * from './GuestAccountMessage'
