export { useIsDeferring, useIsPaused, useNotifyMountComplete } from './contexts'
export * from './DeferredMount'
export * from './DeferredMountProvider'
export * from './PauseMountProvider'
