export * from './SectionHeader'
