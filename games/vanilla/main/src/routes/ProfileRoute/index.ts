export * from './ProfileRoute'
