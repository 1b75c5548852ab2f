import { useRef, type RefObject } from 'react'
import { useFocusTreeAPI } from '@pallix/gamepad-visual'
import { useSizeInPixelsFacet } from '@pallix/scaling'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetState,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'

/** The view measures the content of a box wrongly while the box is exactly 0 high. */
const GAMEFACE_ZERO = '0.0001px'

/** How long the wrapper's own transition may take. */
const EXPAND_TIME = 225

/** Below what has been opened, in rem: the bar of the input legends may lie there. */
const SPACE_BELOW = 5.6

export interface ExpandableStyle {
  height: Facet<string>
  overflow: Facet<string>
}

/**
 * Opens and closes a section, and scrolls to what the player has opened. The style belongs on a
 * wrapper with a transition of its height, the reference on the content inside. Whoever needs
 * everything in its place at once ends the opening.
 */
export function useExpandable(
  expanded: FacetProp<boolean>,
): [style: ExpandableStyle, contentRef: RefObject<HTMLDivElement>, endOpening: () => void] {
  const contentRef = useRef<HTMLDivElement>(null)
  const [height, setHeight] = useFacetState(GAMEFACE_ZERO)
  const [overflow, setOverflow] = useFacetState('hidden')
  const isExpanded = useFacetWrap(expanded)
  const endOpening = useFacetCallback(
    (isExpanded) => () => {
      if (!isExpanded) return
      setHeight('auto')
      setOverflow('visible')
    },
    [setHeight, setOverflow],
    [isExpanded],
  )

  const api = useFocusTreeAPI()
  const spaceBelow = useSizeInPixelsFacet(SPACE_BELOW)
  const wasClosed = useRef(false)
  const reveal = useFacetCallback(
    (scrollOffset) => () => {
      if (wasClosed.current && contentRef.current)
        api.current.reveal({ ref: contentRef.current, scrollOffset })
    },
    [api],
    [spaceBelow],
  )

  useFacetEffect(
    (isExpanded) => {
      if (!contentRef.current) return
      // A transition needs a number on both ends.
      setHeight(`${contentRef.current.scrollHeight}px`)
      if (isExpanded) {
        const timer = setTimeout(() => {
          endOpening()
          reveal()
        }, EXPAND_TIME)
        return () => clearTimeout(timer)
      }
      wasClosed.current = true
      const frame = requestAnimationFrame(() => {
        setHeight(GAMEFACE_ZERO)
        setOverflow('hidden')
      })
      return () => cancelAnimationFrame(frame)
    },
    [setHeight, setOverflow, endOpening, reveal],
    [isExpanded],
  )

  const style = useRef({ height, overflow })
  return [style.current, contentRef, endOpening]
}
