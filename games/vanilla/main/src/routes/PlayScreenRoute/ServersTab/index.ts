export * from './ServersTab'
