export * from './DrawerPanel'
