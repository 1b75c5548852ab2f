export { isElementContainer } from './container'
export { createPortal } from './createPortal'
export type { Bound, ElementProps, EventProps, StyleProp, TextProps } from './props'
export { createFiberRoot, createReconciler, flushEffects, render } from './render'
