export * from './ChooseVantalRoute'
