export * from './InviteExpiredModal'
