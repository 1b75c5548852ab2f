export * from './ProgressSpinnerModal'
