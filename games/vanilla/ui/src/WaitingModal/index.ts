export * from './WaitingModal'
