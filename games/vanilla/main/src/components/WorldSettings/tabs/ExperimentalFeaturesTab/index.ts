export * from './ExperimentalFeaturesActivationWarningModal'
export * from './ExperimentalFeaturesTab'
export * from './ExperimentsUnderConstruction'
