export * from './IconPlayWhite'
