export * from './Card'
export * from './Information'
