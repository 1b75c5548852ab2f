export * from './IllustrativeMenuIcon'
