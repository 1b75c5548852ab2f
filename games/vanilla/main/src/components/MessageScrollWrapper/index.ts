export * from './MessageScrollWrapper'
