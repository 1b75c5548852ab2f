export * from './ExperimentalFeaturesTab'
