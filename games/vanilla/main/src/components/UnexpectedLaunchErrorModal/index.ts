export * from './UnexpectedLaunchErrorModal'
