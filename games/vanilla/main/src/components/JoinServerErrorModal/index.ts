export * from './JoinServerErrorModal'
