export * from './FeatureFlag'
export * from './featureFlags'
