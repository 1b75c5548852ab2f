export * from './useEditLocalWorldWithPrerequisites'
export * from './useShouldShowTouchControlScreen'
export * from './useStartLocalWorld'
export * from './useStartLocalWorldWithPrerequisites'
