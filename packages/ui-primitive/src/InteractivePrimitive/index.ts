export {
  DEFAULT_PRESS_DURATION,
  DEFAULT_TOUCH_DETECTION_DELAY,
  SOUND_WAIT_DURATION,
  TOUCH_DISTANCE_THRESHOLD,
} from './constants'
export * from './InputStateOverride'
export * from './InteractivePrimitive'
export * from './mountNotification'
export * from './props'
export { NARRATION_SUFFIX_BUTTONS_TO_SKIP } from './useLegendSuffix'
export * from './useScheduledFunctions'
