export * from './ErrorModal'
