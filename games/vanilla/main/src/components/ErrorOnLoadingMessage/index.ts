export * from './ErrorOnLoadingMessage'
