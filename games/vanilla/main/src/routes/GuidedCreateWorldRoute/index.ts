export * from './GuidedCreateWorldRoute'
