export * from './ChooseSlotRoute'
