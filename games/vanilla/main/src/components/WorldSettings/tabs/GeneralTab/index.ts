export * from './GeneralTab'
