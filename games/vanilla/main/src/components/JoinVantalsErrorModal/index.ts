export * from './JoinVantalsErrorModal'
