export * from './JoinServerErrorModal'
export * from './joinServerErrors'
