import './soundDefinitions'

export * from './collections'
