export * from './GenericErrorMessage'
