/*
 * Draws the tooltip's text into the page's shared layer instead of beside the trigger. Whether it
 * is mounted follows `isOpen` from the context, and `contentRef` and the style from `usePosition`
 * belong to the same box. Until the layer is found nothing is drawn.
 */
import { useEffect, useState } from 'react'
import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { EllipsisPrimitive } from '@pallix/ui-primitive'
import { createPortal, Mount, type ElementProps, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import { useTooltip } from './context'
import { ROOT_ID } from './Root'
import styles from './Tooltip.module.css'
import { usePosition } from './usePosition'

export interface TooltipContentProps extends Omit<
  ElementProps<HTMLDivElement>,
  'children' | 'className' | 'style' | 'ref'
> {
  children: string | Facet<string>
  className?: string
  role?: InheritableRole
}

/** The text of a tooltip, on one line. */
export function TooltipContent({
  children,
  className,
  role = 'neutral100',
  ...props
}: TooltipContentProps) {
  const { isOpen, contentRef } = useTooltip()
  const { background } = useSemanticColors(role)
  const position = usePosition()
  const root = useRoot()
  if (!root) return null

  const box = (
    <fast-div
      {...props}
      ref={contentRef}
      className={clsx(styles.wrapper, className)}
      style={position}
    >
      <div className={clsx(styles.box, background.base)}>
        <Typography type="body" role={role}>
          <EllipsisPrimitive>{children}</EllipsisPrimitive>
        </Typography>
      </div>
      <div className={styles.shadow} />
    </fast-div>
  )
  return <Mount when={isOpen}>{createPortal(box, root)}</Mount>
}

/**
 * Looks the layer up during render, when a `TooltipRoot` mounted in the same pass is not yet in
 * the DOM. The effect runs after that pass is committed, finds the element and renders once more,
 * so the next lookup succeeds. If it is still absent, a warning is logged.
 */
function useRoot() {
  const root = document.getElementById(ROOT_ID)
  // The count itself is not used; changing it forces the new render.
  const [, renderAgain] = useState(0)
  useEffect(() => {
    if (root) return
    // It may have been drawn together with this component.
    if (document.getElementById(ROOT_ID)) renderAgain((count) => count + 1)
    else {
      console.warn(
        `"${ROOT_ID}" could not be found in the DOM, did you forget to include a Tooltip.Root at the top of the document?`,
      )
    }
  })
  return root
}
