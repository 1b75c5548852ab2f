export * from './SideMenuSection'
