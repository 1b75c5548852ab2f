/*
 * Draws a scrollbar for the mouse, with a handle to drag and a track to click. The drag hook
 * supplies the refs of handle and rail, which the click and update hooks then share, so all three
 * work on the same elements. Overflow decides whether the bar is enabled and, unless updates are
 * stopped, whether the handle follows the content.
 */
import type { RefObject } from 'react'
import { useSemanticColors, type Role } from '@pallix/semantic-tokens'
import { Reflection } from '@pallix/ui-primitive'
import { useFacetMap, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './MouseScrollbar.module.css'
import { useClickToScroll } from './useClickToScroll'
import { useHandlerDrag } from './useHandlerDrag'
import { useHasScrollbar } from './useHasScrollbar'
import { useUpdateScrollbar } from './useUpdateScrollbar'

export interface MouseScrollbarProps {
  scrollingContainerRef: RefObject<Element>
  horizontal?: boolean
  /** Leaves the handle where it is. */
  stopCheckingForScroll?: FacetProp<boolean>
  /** Lies over the content instead of beside it. */
  floating?: boolean
  /** The bar goes as soon as the content fits, even if it only does so thanks to the bar. */
  stopTrackingScrollDimensions?: boolean
  safeZonePadding?: number
  backgroundRole?: Role
  className?: string
}

/** A track with a handle to drag; a click on the track scrolls there. */
export function MouseScrollbar({
  scrollingContainerRef,
  horizontal = false,
  stopCheckingForScroll = false,
  floating = false,
  stopTrackingScrollDimensions = false,
  safeZonePadding,
  backgroundRole = 'neutral60',
  className,
}: MouseScrollbarProps) {
  // Has to come first, because the hooks below need these refs.
  const { handlerRef, railRef } = useHandlerDrag(scrollingContainerRef, horizontal)
  const onClick = useClickToScroll(scrollingContainerRef, railRef, horizontal)
  // A floating bar takes no room beside the content, so it is checked in the same way as one whose
  // owner asked to stop tracking the dimensions.
  const hasScrollbar = useHasScrollbar(
    scrollingContainerRef,
    horizontal,
    floating || stopTrackingScrollDimensions,
  )
  const shouldListen = useFacetMap(
    (hasScrollbar, isStopped) => hasScrollbar && !isStopped,
    [],
    [hasScrollbar, useFacetWrap(stopCheckingForScroll)],
  )
  // Passes no bar ref and ignores the returned scrolling state, as this bar doesn't hide itself
  // when the content rests.
  useUpdateScrollbar(
    scrollingContainerRef,
    handlerRef,
    railRef,
    shouldListen,
    undefined,
    horizontal,
    safeZonePadding,
  )

  // Without overflow the bar is disabled by a class and not unmounted, so the refs of rail and
  // handle stay filled and it can return without being set up anew.
  const classes = useFacetMap(
    (hasScrollbar) =>
      clsx(
        className,
        horizontal ? styles.horizontal : styles.vertical,
        !hasScrollbar && styles.disabled,
        floating && styles.floating,
      ),
    [className, horizontal, floating],
    [hasScrollbar],
  )
  // Called without a role, it gives the colours of all roles, so that backgroundRole can pick one
  // of them here while the handle uses fixed ones.
  const colors = useSemanticColors()
  return (
    <fast-div className={classes} onClick={onClick}>
      <div
        className={clsx(styles.mouseScrollbarBackground, colors[backgroundRole].background.base)}
      />
      <div ref={railRef} className={styles.mouseScrollbarRail}>
        <div
          ref={handlerRef}
          className={clsx(
            styles.mouseScrollbarHandler,
            colors.neutral20.background.base,
            colors.neutral.border.base,
          )}
        >
          <div className={styles.reflectionContainer}>
            <Reflection role="secondary" />
          </div>
          <div
            className={clsx(styles.mouseScrollbarHandlerBottomBevel, colors.neutral20.shadow.base)}
          />
          <div
            className={clsx(styles.mouseScrollbarHandlerShadow, colors.neutral.dropShadow.base)}
          />
        </div>
      </div>
    </fast-div>
  )
}
