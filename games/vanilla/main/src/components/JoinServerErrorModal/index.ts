export { isJoinServerError } from './joinServerErrors'
export * from './JoinServerErrorModal'
export * from './joinServerErrors'
