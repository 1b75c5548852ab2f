export * from './VantalsPDPRoute'
