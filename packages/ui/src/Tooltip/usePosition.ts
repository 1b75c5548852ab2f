import { useMemo } from 'react'
import { computePosition, flip, shift } from '@floating-ui/dom'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import { useFacetEffect, useFacetState } from '@pallix/vessa'
import { useTooltip } from './context'
import { getScrollParent } from './getScrollParent'

/** How close to the edges of the screen a tooltip may come. */
const CLEARANCE_REM = 1.6

/** The style that places the content beside its trigger. Until then it is transparent. */
export function usePosition() {
  const { isOpen, placement, triggerRef, contentRef } = useTooltip()
  const [transform, setTransform] = useFacetState('')
  const [opacity, setOpacity] = useFacetState(0)

  useFacetEffect(
    (isOpen, padding) => {
      if (!isOpen) {
        setTransform('')
        setOpacity(0)
        return
      }
      let frame = 0
      let isCurrent = true

      const place = async () => {
        const content = contentRef.current
        if (!triggerRef.current || !content) return
        const { x, y } = await computePosition(triggerRef.current, content, {
          strategy: 'fixed',
          placement,
          middleware: [flip(), shift({ padding })],
        })
        if (!isCurrent) return
        // Right to left, the box starts out in the other corner of its layer.
        setTransform(`translate(${x - content.offsetLeft}px, ${y}px)`)
        setOpacity(1)
      }
      // The view knows a new size only in the second frame.
      const update = () => {
        cancelAnimationFrame(frame)
        frame = requestAnimationFrame(() => {
          frame = requestAnimationFrame(place)
        })
      }

      update()
      const scrollParent = getScrollParent(triggerRef.current)
      scrollParent?.addEventListener('scroll', update)
      // Captured, because the view tells elements of their new size, and a browser only the window.
      window.addEventListener('resize', update, true)
      return () => {
        isCurrent = false
        cancelAnimationFrame(frame)
        scrollParent?.removeEventListener('scroll', update)
        window.removeEventListener('resize', update, true)
      }
    },
    [placement, triggerRef, contentRef, setTransform, setOpacity],
    [isOpen, useSizeInPixelsFacet(CLEARANCE_REM)],
  )

  return useMemo(() => ({ transform, opacity }), [transform, opacity])
}
