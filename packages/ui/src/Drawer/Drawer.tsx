import type { ReactNode } from 'react'
import { useSafeZone } from '@pallix/device-information'
import { pressBeside } from '@pallix/gamepad-visual'
import { useIsLocaleRtl } from '@pallix/localization'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { SoundEffect } from '@pallix/sound-effect'
import {
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Drawer.module.css'

/** The edge that the panel slides in from. Left and right change places in right-to-left languages. */
export enum Anchor {
  Left,
  Right,
  Top,
  Bottom,
}

/** Milliseconds, as in the style sheet. */
export const DRAWER_TRANSITION_DURATION = 275

const anchorClasses = {
  [Anchor.Left]: styles.left,
  [Anchor.Right]: styles.right,
  [Anchor.Top]: styles.top,
  [Anchor.Bottom]: styles.bottom,
} satisfies Record<Anchor, string | undefined>

export interface DrawerProps {
  /** The page beneath. */
  children?: ReactNode
  drawerContent?: ReactNode
  isOpen?: FacetProp<boolean>
  anchor?: Anchor
  /** Its overlay colour dims the page. */
  role?: InheritableRole
  onOverlayClick?: () => void
}

/**
 * A panel that slides in over a page. It is only the frame: what it holds stays mounted while it is
 * closed, and looks after its own focus.
 */
export function Drawer({
  children,
  drawerContent,
  isOpen: isOpenProp = false,
  anchor = Anchor.Right,
  role = 'inherit',
  onOverlayClick,
}: DrawerProps) {
  const isOpen = useFacetWrap(isOpenProp)
  const { overlay } = useSemanticColors(role)

  // The view may draw the panel beyond the area that it slides out of.
  const [isHidden, setIsHidden] = useFacetState(false)
  useFacetEffect(
    (isOpen) => {
      if (isOpen) return setIsHidden(false)
      const timer = setTimeout(() => setIsHidden(true), DRAWER_TRANSITION_DURATION)
      return () => clearTimeout(timer)
    },
    [setIsHidden],
    [isOpen],
  )

  return (
    <>
      {children}
      <div className={styles.container}>
        <fast-div
          className={useFacetMap(
            (isOpen) => clsx(styles.overlay, overlay.base, isOpen && styles.overlayOpen),
            [overlay],
            [isOpen],
          )}
          onClick={onOverlayClick && ((event: MouseEvent) => pressBeside(event, onOverlayClick))}
        />
        <fast-div
          className={useFacetMap(
            (isOpen, isHidden) =>
              clsx(
                styles.panel,
                anchorClasses[anchor],
                isOpen && styles.open,
                isHidden && styles.hidden,
              ),
            [anchor],
            [isOpen, isHidden],
          )}
          style={useSafeOffsets(anchor)}
        >
          {drawerContent}
        </fast-div>
      </div>
      <SoundEffect eventName="ui.drawer_open" autoplay={isOpen} />
      <SoundEffect
        eventName="ui.drawer_close"
        autoplay={useFacetMap((isOpen) => !isOpen, [], [isOpen])}
      />
    </>
  )
}

Drawer.Anchor = Anchor

/** Keeps the panel on its edge and its neighbours; how far it reaches in is up to its content. */
function useSafeOffsets(anchor: Anchor) {
  const { top, right, bottom, left } = useSafeZone()
  const isRtl = useIsLocaleRtl()
  const isOnLeft = anchor === (isRtl ? Anchor.Right : Anchor.Left)
  const isOnRight = anchor === (isRtl ? Anchor.Left : Anchor.Right)
  return {
    top: anchor === Anchor.Bottom ? 'auto' : `${top}px`,
    right: isOnLeft ? 'auto' : `${right}px`,
    bottom: anchor === Anchor.Top ? 'auto' : `${bottom}px`,
    left: isOnRight ? 'auto' : `${left}px`,
  }
}
