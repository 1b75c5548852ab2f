export * from './Modals'
