export * from './Divider'
