export * from './WorldSettingsSideMenu'
