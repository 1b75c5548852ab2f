export * from './EditWorldErrorModal'
export * from './failures'
