export * from './WorldStartWarnings'
