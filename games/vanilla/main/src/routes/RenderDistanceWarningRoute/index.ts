export * from './RenderDistanceWarningRoute'
