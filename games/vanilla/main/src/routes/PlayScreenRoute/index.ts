export * from './PlayScreenRoute'
