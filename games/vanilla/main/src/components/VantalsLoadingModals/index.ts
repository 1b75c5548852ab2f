export * from './VantalsLoadingModals'
