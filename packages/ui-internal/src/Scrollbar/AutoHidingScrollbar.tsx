/*
 * Draws a scroll handle that shows itself by class, out of touch, movement and a request to stay
 * visible. The overflow check comes first: it gates both the listening to scroll and the visible
 * state. useUpdateScrollbar gets the refs of bar, rail and handle along with the scroller's, and
 * reports back whether the content is moving.
 */
import { useRef, type RefObject } from 'react'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { useFacetMap, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './AutoHidingScrollbar.module.css'
import { useHasScrollbar } from './useHasScrollbar'
import { useTouchCheck } from './useTouchCheck'
import { useUpdateScrollbar } from './useUpdateScrollbar'

export interface AutoHidingScrollbarProps {
  scrollingContainerRef: RefObject<Element>
  horizontal?: boolean
  /** Leaves the handle where it is. */
  stopCheckingForScroll?: FacetProp<boolean>
  /** Keeps the handle shown while nothing moves. */
  alwaysVisible?: FacetProp<boolean>
  safeZonePadding?: number
}

/** A thin handle over the content, shown while the content is touched or moves. */
export function AutoHidingScrollbar({
  scrollingContainerRef,
  horizontal = false,
  stopCheckingForScroll = false,
  alwaysVisible = false,
  safeZonePadding,
}: AutoHidingScrollbarProps) {
  const barRef = useRef<HTMLDivElement>(null)
  const handlerRef = useRef<HTMLDivElement>(null)
  const railRef = useRef<HTMLDivElement>(null)
  const isTouching = useTouchCheck(scrollingContainerRef)
  // Leaves out the third argument that MouseScrollbar passes for bars which may take room from the
  // content.
  const hasScrollbar = useHasScrollbar(scrollingContainerRef, horizontal)
  // False when the content fits or the owner has stopped the updates. A stopped handle can still
  // be visible, since the classes below depend on overflow and not on this.
  const shouldListen = useFacetMap(
    (hasScrollbar, isStopped) => hasScrollbar && !isStopped,
    [],
    [hasScrollbar, useFacetWrap(stopCheckingForScroll)],
  )
  const isScrolling = useUpdateScrollbar(
    scrollingContainerRef,
    handlerRef,
    railRef,
    shouldListen,
    barRef,
    horizontal,
    safeZonePadding,
  )

  const { background } = useSemanticColors('neutral50')
  // Overflow is required in every case: with alwaysVisible true but content that fits, the handle
  // stays idle. With overflow, one of the three other facets is enough.
  const handlerClasses = useFacetMap(
    (hasScrollbar, isScrolling, isTouching, alwaysVisible) =>
      clsx(
        styles.scrollbarHandlerNonInteractive,
        background.base,
        hasScrollbar && (isScrolling || isTouching || alwaysVisible)
          ? styles.scrollbarHandlerNonInteractiveActive
          : styles.scrollbarHandlerNonInteractiveIdle,
      ),
    [background],
    [hasScrollbar, isScrolling, isTouching, useFacetWrap(alwaysVisible)],
  )
  return (
    <div ref={barRef} className={horizontal ? styles.horizontal : styles.vertical}>
      <div ref={railRef} className={styles.scrollbarNonInteractiveRail}>
        <fast-div ref={handlerRef} className={handlerClasses} />
      </div>
    </div>
  )
}
