export * from './IconGridWhite'
