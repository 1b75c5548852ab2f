export * from './SeedTemplatesRoute'
