import type { EventProps } from './props'

/** The events that an element listens for by a prop. Others need a reference to the element. */
const events: { [K in keyof EventProps]-?: string } = {
  onClick: 'click',
  onFocus: 'focus',
  onBlur: 'blur',
  onMouseDown: 'mousedown',
  onMouseMove: 'mousemove',
  onMouseUp: 'mouseup',
  onTouchStart: 'touchstart',
  onTouchMove: 'touchmove',
  onTouchEnd: 'touchend',
  onMouseEnter: 'mouseenter',
  onMouseLeave: 'mouseleave',
  onKeyPress: 'keypress',
  onKeyDown: 'keydown',
  onKeyUp: 'keyup',
}

export const eventNames = new Map(Object.entries(events))
