export * from './ScrollView'
export { useHasInteractiveSiblings } from './siblingState'
