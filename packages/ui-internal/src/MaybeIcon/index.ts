export * from './MaybeIcon'
