export * from './Data'
export * from './Summary'
export * from './SummarySpinner'
