import { useEffect, useRef, type RefObject } from 'react'
import { getAxisNames, scrollToFraction } from './axis'

/** Lets the mouse drag a scrollbar's handle along its rail; both take the returned references. */
export function useHandlerDrag(
  scrollingContainerRef: RefObject<Element>,
  horizontalScrolling = false,
) {
  const handlerRef = useRef<HTMLDivElement>(null)
  const railRef = useRef<HTMLDivElement>(null)

  useEffect(() => {
    const handler = handlerRef.current
    const rail = railRef.current
    if (!handler || !rail) return
    const axis = getAxisNames(horizontalScrolling)
    let grabOffset = 0

    const onMouseMove = (event: MouseEvent) => {
      const container = scrollingContainerRef.current
      if (!container) return
      const railBox = rail.getBoundingClientRect()
      const handlerSize = handler.getBoundingClientRect()[axis.size]
      const way = event[axis.pointer] - grabOffset - railBox[axis.start]
      // A horizontal handle hangs over both ends of its rail by half its size.
      const fraction = horizontalScrolling
        ? (way + handlerSize / 2) / railBox.width
        : way / (railBox.height - handlerSize)
      scrollToFraction(container, axis, fraction)
    }

    const endDrag = () => {
      document.removeEventListener('mousemove', onMouseMove)
      document.removeEventListener('mouseup', onMouseUp)
    }

    const onMouseUp = () => {
      endDrag()
      swallowNextClick()
    }

    const onMouseDown = (event: MouseEvent) => {
      grabOffset = event[axis.pointer] - handler.getBoundingClientRect()[axis.start]
      document.addEventListener('mousemove', onMouseMove)
      document.addEventListener('mouseup', onMouseUp)
    }

    handler.addEventListener('mousedown', onMouseDown)
    handler.addEventListener('click', swallow)
    return () => {
      endDrag()
      handler.removeEventListener('mousedown', onMouseDown)
      handler.removeEventListener('click', swallow)
    }
  }, [scrollingContainerRef, horizontalScrolling])

  return { handlerRef, railRef }
}

function swallow(event: Event) {
  event.preventDefault()
  event.stopPropagation()
}

/**
 * After a drag, a browser clicks whatever holds both the handle and the place of the release: the
 * track, which would scroll there, or a control around the whole list.
 */
function swallowNextClick() {
  window.addEventListener('click', swallow, true)
  setTimeout(() => window.removeEventListener('click', swallow, true))
}
