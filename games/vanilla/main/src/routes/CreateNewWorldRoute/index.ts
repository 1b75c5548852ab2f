export * from './CreateNewWorldRoute'
