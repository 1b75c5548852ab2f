export * from './AdaptiveSpacing'
