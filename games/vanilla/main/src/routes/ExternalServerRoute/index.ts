export * from './ExternalServerForm'
