export * from './VantalsErrorModals'
