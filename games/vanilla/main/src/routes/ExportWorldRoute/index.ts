export * from './ExportWorldRoute'
