import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import type { ReactNode, Ref } from 'react'
import styles from './GlassPane.module.css'

export interface GlassPaneProps {
  children?: ReactNode
  role?: InheritableRole
  /** Also called for clicks on the content that it lets through. */
  onClick?: () => void
  innerRef?: Ref<HTMLElement>
}

/** Covers the area around it with a role's overlay colour, under any dialog, and can catch clicks. */
export function GlassPane({ children, role = 'neutral50', onClick, innerRef }: GlassPaneProps) {
  const { overlay } = useSemanticColors(role)
  return (
    <div className={clsx(styles.pane, overlay.base)} onClick={onClick} ref={innerRef}>
      {children}
    </div>
  )
}
