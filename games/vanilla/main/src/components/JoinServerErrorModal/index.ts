export * from './JoinServerErrorModal'
export { isJoinServerError } from './joinServerErrors'
