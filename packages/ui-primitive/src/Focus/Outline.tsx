import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import styles from './Focus.module.css'

export interface OutlineProps {
  /** The colour follows the state of whatever holds the outline. */
  interactive?: boolean
  role?: InheritableRole
  className?: string
  /** For a parent that has no border of its own to keep clear of. */
  withoutBorders?: boolean
  /** Lies on the parent's edges instead of around them. */
  inset?: boolean
  /** The look comes from `className`, not from the role's colours. */
  hasTexture?: boolean
}

/** A frame over its parent that no pointer notices. */
export function Outline({
  interactive = true,
  role = 'inherit',
  className,
  withoutBorders,
  inset,
  hasTexture = false,
}: OutlineProps) {
  const { outline } = useSemanticColors(role)
  return (
    <div
      className={clsx(
        styles.outline,
        !hasTexture && (interactive ? outline.interactive : outline.base),
        className,
        withoutBorders && styles.withoutBorders,
        inset && styles.inset,
        hasTexture && styles.hasTexture,
      )}
    />
  )
}
