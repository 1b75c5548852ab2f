export * from './NoInternetMessage'
