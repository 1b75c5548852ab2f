/*
 * Draws a bar at one side of the content, with its children in a scroll view. Two inputs steer it:
 * one collapses it and takes its items out of the focus, the other lets it lie over the content.
 * It keeps no state of its own: a dismissal is only reported, and the owner has to change the
 * inputs.
 */
import type { ReactNode } from 'react'
import { FocusGroup } from '@pallix/gamepad-visual'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { ScrollView } from '@pallix/ui-internal'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { GlassPane } from '../GlassPane'
import styles from './NavigationBarLayout.module.css'

interface CollapsableSideBarProps {
  children?: ReactNode
  align: 'left' | 'right'
  collapsed: FacetProp<boolean>
  /** Lies over the content instead of beside it; a click next to it then dismisses it. */
  floating: FacetProp<boolean>
  onDismiss: () => void
}

/**
 * A click inside the bar ends here and doesn't reach the handlers of the elements around it.
 */
const stopPropagation = (event: Event) => event.stopPropagation()

export function CollapsableSideBar({
  children,
  align,
  collapsed,
  floating,
  onDismiss,
}: CollapsableSideBarProps) {
  const colors = useSemanticColors()
  const { background, border } = align === 'left' ? colors.neutral : colors.neutral80
  // Decides whether the pane is mounted. A collapsed bar gets none, even in a narrow window, so
  // nothing lies in the way of the content.
  const isOverContent = usePropMap(
    (isCollapsed, isFloating) => isFloating && !isCollapsed,
    [],
    [collapsed, floating],
  )
  const className = usePropMap(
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
  )
  return (
    <FocusGroup disabled={collapsed}>
      <Mount when={isOverContent}>
        <GlassPane onClick={onDismiss} />
      </Mount>
      <fast-div className={className} onClick={stopPropagation}>
        <ScrollView>{children}</ScrollView>
      </fast-div>
    </FocusGroup>
  )
}
