export * from './IconListWhite'
