/** Where an axis is found in boxes, pointer events, scrolling elements and the window. */
export interface AxisNames {
  start: 'left' | 'top'
  size: 'width' | 'height'
  pointer: 'clientX' | 'clientY'
  scrollOffset: 'scrollLeft' | 'scrollTop'
  scrollSize: 'scrollWidth' | 'scrollHeight'
  windowSize: 'innerWidth' | 'innerHeight'
}

const horizontal: AxisNames = {
  start: 'left',
  size: 'width',
  pointer: 'clientX',
  scrollOffset: 'scrollLeft',
  scrollSize: 'scrollWidth',
  windowSize: 'innerWidth',
}

const vertical: AxisNames = {
  start: 'top',
  size: 'height',
  pointer: 'clientY',
  scrollOffset: 'scrollTop',
  scrollSize: 'scrollHeight',
  windowSize: 'innerHeight',
}

export const getAxisNames = (isHorizontal: boolean) => (isHorizontal ? horizontal : vertical)

/** On a right-to-left page a row begins at its right end, and scrolls from there to below 0. */
export const isMirrored = (axis: AxisNames) => axis === horizontal && document.dir === 'rtl'

/** Scrolls to a part of the way: 0 is the top or the left end, 1 the other. */
export function scrollToFraction(element: Element, axis: AxisNames, fraction: number) {
  const range = element[axis.scrollSize] - element.getBoundingClientRect()[axis.size]
  // The element itself keeps to its limits.
  element[axis.scrollOffset] = (isMirrored(axis) ? fraction - 1 : fraction) * range
}
