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

/** Scrolls to a part of the way: 0 is the start, 1 the end. The element keeps the limits. */
export function scrollToFraction(element: Element, axis: AxisNames, fraction: number) {
  const range = element[axis.scrollSize] - element.getBoundingClientRect()[axis.size]
  element[axis.scrollOffset] = fraction * range
}
