export * from './ExperimentalFeaturesActivationWarningModal'
export * from './ExperimentalFeaturesTab'
