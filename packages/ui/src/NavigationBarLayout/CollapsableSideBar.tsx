import type { ReactNode } from 'react'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { ScrollView } from '@pallix/ui-internal'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { GlassPane } from '../GlassPane'
import styles from './NavigationBarLayout.module.css'

interface CollapsableSideBarProps {
  children?: ReactNode
  collapsed?: FacetProp<boolean>
  /** Lies over the content instead of beside it; a click next to it then dismisses it. */
  floating?: FacetProp<boolean>
  onDismiss?: () => void
  align?: 'left' | 'right'
}

const stopPropagation = (event: Event) => event.stopPropagation()

export function CollapsableSideBar({
  children,
  collapsed = false,
  floating = false,
  onDismiss,
  align = 'left',
}: CollapsableSideBarProps) {
  const colors = useSemanticColors()
  const { background, border } = align === 'left' ? colors.neutral : colors.neutral80
  return (
    <>
      <Mount
        when={usePropMap(
          (isCollapsed, isFloating) => isFloating && !isCollapsed,
          [],
          [collapsed, floating],
        )}
      >
        <GlassPane onClick={onDismiss} />
      </Mount>
      <fast-div
        onClick={stopPropagation}
        className={usePropMap(
          (isCollapsed, isFloating) =>
            clsx(
              styles.sideBar,
              align === 'left' ? styles.leftSideBar : styles.rightSideBar,
              isFloating && styles.floating,
              isCollapsed && styles.collapsed,
              background.base,
              border.base,
            ),
          [align, background, border],
          [collapsed, floating],
        )}
      >
        <ScrollView>{children}</ScrollView>
      </fast-div>
    </>
  )
}
