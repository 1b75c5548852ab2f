export * from './exampleCollection'
export * from './mockCollection'
