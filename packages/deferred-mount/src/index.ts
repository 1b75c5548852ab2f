export { useIsDeferring, useIsMounting, useIsPaused, useNotifyMountComplete } from './contexts'
export {
  DeferredMount,
  DeferredMountWithCallback,
  ImmediateMount,
  WithoutDeferring,
  type DeferredMountProps,
} from './DeferredMount'
export {
  DEFAULT_FRAME_TIME_BUDGET,
  DeferredMountConfigProvider,
  DeferredMountProvider,
  InnerDeferredMountProvider,
  type DeferredMountProviderProps,
} from './DeferredMountProvider'
export { PauseMountProvider, type PauseMountProviderProps } from './PauseMountProvider'
