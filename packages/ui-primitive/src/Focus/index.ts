export * from './Focus'
export * from './Outline'
