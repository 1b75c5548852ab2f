/*
 * Picks one of two scrollbars by the current pointer input and hands both the same container and
 * bottom safe zone. Unwrap turns the facet into a plain value, because the choice decides which
 * component is mounted.
 */
import { useIsPointerInputMouse, useSafeZone } from '@pallix/device-information'
import { Unwrap } from '@pallix/vessa/Unwrap'
import { AutoHidingScrollbar, type AutoHidingScrollbarProps } from './AutoHidingScrollbar'
import { MouseScrollbar, type MouseScrollbarProps } from './MouseScrollbar'

/**
 * The safe zone is left out because Scrollbar reads it itself; alwaysVisible only reaches the
 * auto-hiding bar.
 */
export type ScrollbarProps = Omit<MouseScrollbarProps, 'safeZonePadding'> &
  Pick<AutoHidingScrollbarProps, 'alwaysVisible'>

/** The bar that suits the player's pointer: one to drag for the mouse, else one that only shows. */
export function Scrollbar({ alwaysVisible, ...props }: ScrollbarProps) {
  const safeZonePadding = useSafeZone().bottom
  return (
    <Unwrap data={useIsPointerInputMouse()}>
      {(isMouse) =>
        isMouse ? (
          <MouseScrollbar {...props} safeZonePadding={safeZonePadding} />
        ) : (
          <AutoHidingScrollbar
            scrollingContainerRef={props.scrollingContainerRef}
            horizontal={props.horizontal}
            stopCheckingForScroll={props.stopCheckingForScroll}
            alwaysVisible={alwaysVisible}
            safeZonePadding={safeZonePadding}
          />
        )
      }
    </Unwrap>
  )
}
