export * from './MountWhile'
