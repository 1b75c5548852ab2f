export * from './InternalToggles'
export * from './Toggle'
export * from './Toggles'
