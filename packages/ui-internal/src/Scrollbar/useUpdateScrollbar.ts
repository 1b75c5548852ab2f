import { useRef, type RefObject } from 'react'
import { useIsFocusInputGamepad } from '@pallix/device-information'
import { useIsDisplayed, useSizeInPixelsFacet } from '@pallix/scaling'
import {
  useFacetEffect,
  useFacetLayoutEffect,
  useFacetMap,
  useFacetState,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { followScroll } from './followScroll'

/** Milliseconds without a change of the scroll position after which scrolling has ended. */
const SCROLL_STATE_CHANGE_TIMEOUT = 500
const INPUT_LEGEND_BASE_HEIGHT = 4
/** Rem between the bar and the legend bar that are enough. */
const LEGEND_CLEARANCE = 8
/** Milliseconds until the page has settled and its boxes can be believed. */
const LEGEND_TEST_DELAY = 250

/** Sizes and moves a scrollbar's handle, and tells whether the content is being scrolled. */
export function useUpdateScrollbar(
  scrollingContainerRef: RefObject<Element>,
  handlerRef: RefObject<HTMLElement>,
  railRef: RefObject<HTMLElement>,
  shouldListenForScrolls: FacetProp<boolean> = true,
  /** The bar, when it has to keep clear of the input legends at the window's bottom. */
  scrollWrapperElement?: RefObject<Element>,
  horizontalScrolling = false,
  /** Pixels by which the legends stand higher than the window's bottom. */
  safeZonePadding = 0,
): Facet<boolean> {
  const [isScrolling, setIsScrolling] = useFacetState(false)
  const legendHeight = useFacetMap(
    (height) => height + safeZonePadding,
    [safeZonePadding],
    [useSizeInPixelsFacet(INPUT_LEGEND_BASE_HEIGHT)],
  )
  const isAboveLegend = useIsAboveLegend(
    horizontalScrolling ? undefined : scrollWrapperElement,
    legendHeight,
  )

  useFacetLayoutEffect(
    (shouldListen, isDisplayed, legendHeight) => {
      if (!shouldListen || !isDisplayed) return
      // Where the last look ended in the middle of a movement, nobody has told its end.
      setIsScrolling(false)
      let timer: ReturnType<typeof setTimeout>
      const stop = followScroll({
        scrollingContainerRef,
        handlerRef,
        railRef,
        isHorizontal: horizontalScrolling,
        getLegendOffset: () => (isAboveLegend.current ? legendHeight : 0),
        onScroll: () => {
          setIsScrolling(true)
          clearTimeout(timer)
          timer = setTimeout(() => setIsScrolling(false), SCROLL_STATE_CHANGE_TIMEOUT)
        },
      })
      return () => {
        stop()
        clearTimeout(timer)
      }
    },
    [
      scrollingContainerRef,
      handlerRef,
      railRef,
      horizontalScrolling,
      isAboveLegend,
      setIsScrolling,
    ],
    [useFacetWrap(shouldListenForScrolls), useIsDisplayed(), legendHeight],
  )

  return isScrolling
}

/** Whether the bar reaches down to where a gamepad's legends are shown. It is tested once. */
function useIsAboveLegend(barRef: RefObject<Element> | undefined, legendHeight: Facet<number>) {
  const isAboveLegend = useRef(false)
  const isGamepad = useIsFocusInputGamepad()
  useFacetEffect(
    (legendHeight, clearance) => {
      if (!barRef) return
      const timer = setTimeout(() => {
        if (!barRef.current) return
        const room = window.innerHeight - barRef.current.getBoundingClientRect().bottom
        isAboveLegend.current = isGamepad.get() === true && room - clearance < legendHeight
      }, LEGEND_TEST_DELAY)
      return () => clearTimeout(timer)
    },
    [barRef, isGamepad],
    [legendHeight, useSizeInPixelsFacet(LEGEND_CLEARANCE)],
  )
  return isAboveLegend
}
