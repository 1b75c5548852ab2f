export * from './NarratedPanel'
