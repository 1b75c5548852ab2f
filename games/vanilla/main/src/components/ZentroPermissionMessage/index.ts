export * from './ZentroPermissionMessage'
