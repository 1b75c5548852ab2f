export * from './TabScrollView'
