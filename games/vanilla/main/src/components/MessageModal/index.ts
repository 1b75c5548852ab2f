export * from './MessageModal'
