export * from './ReportPlayerRoute'
