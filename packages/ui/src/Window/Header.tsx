/*
 * Draws the top of a window: an icon, the title and, once completed, perhaps a date. The variant
 * picks one row of a table, and the colour role in that row is shared by background, reflection
 * and texts, so that they change together. The title may be a facet, but variant and date are
 * plain values and need a render to change.
 */
import { useLocalization } from '@pallix/localization'
import { useSemanticColors, type Role } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import { EllipsisPrimitive, Image, Reflection } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import check from './images/window-check.png'
import lock from './images/window-lock.png'
import styles from './Window.module.css'

/**
 * `satisfies` checks the rows but keeps their keys, from which `HeaderProps` takes the allowed
 * variants: a row added here is at once a new variant.
 */
const variants = {
  locked: { role: 'neutral60', icon: lock, iconClass: styles.lock },
  completed: { role: 'success', icon: check, iconClass: styles.check },
} satisfies Record<string, { role: Role; icon: string; iconClass: string | undefined }>

export interface HeaderProps {
  variant?: keyof typeof variants
  title: FacetProp<string>
  /** When it was completed, in seconds since the epoch; nothing is shown for 0 or less. */
  date?: number
}

export function Header({ variant = 'locked', title, date = 0 }: HeaderProps) {
  const { f } = useLocalization('Window')
  const { role, icon, iconClass } = variants[variant]
  return (
    <div className={clsx(styles.header, useSemanticColors(role).background.base)}>
      <Reflection effect="specular" role={role} />
      <Image src={icon} className={clsx(styles.icon, iconClass)} imageRendering="pixelated" />
      <Typography type="captionShort" role={role} className={styles.title}>
        <EllipsisPrimitive>{title}</EllipsisPrimitive>
      </Typography>
      {variant === 'completed' && date > 0 && (
        <Typography type="captionShort" role={role} className={styles.date}>
          {f.formatDate(date)}
        </Typography>
      )}
    </div>
  )
}
