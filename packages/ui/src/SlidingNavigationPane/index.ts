export * from './SlidingNavigationPane'
export { useMultiStepItem } from './context'
