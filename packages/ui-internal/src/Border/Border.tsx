import { useSemanticColors, type InheritableRole } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import styles from './Border.module.css'

/** A frame on the edges of its parent. */
export function Border({ role }: { role: InheritableRole }) {
  return <div className={clsx(styles.border, useSemanticColors()[role].border.base)} />
}
