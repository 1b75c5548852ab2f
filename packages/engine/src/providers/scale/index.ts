export * from './ScaleProvider'
export * from './UIEngineProvider'
export * from './calculateScale'
export * from './useScale'
