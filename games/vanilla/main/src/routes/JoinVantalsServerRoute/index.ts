export * from './JoinVantalsServerRoute'
