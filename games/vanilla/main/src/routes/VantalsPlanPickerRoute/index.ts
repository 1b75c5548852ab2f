export * from './VantalsPlanPickerRoute'
