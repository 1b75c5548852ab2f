export * from './InviteExpiredModal'
export * from './useAnswerInvitation'
