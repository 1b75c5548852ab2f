export * from './ExportingWorldModal'
