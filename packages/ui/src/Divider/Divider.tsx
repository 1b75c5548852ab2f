import {
  useSemanticColors,
  useSemanticVariants,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import styles from './Divider.module.css'

/** A groove between two parts of a list or panel. */
export function Divider({ role = 'inherit' }: { role?: InheritableRole }) {
  const { bevel } = useSemanticColors(role)
  const { reversed } = useSemanticVariants()
  return (
    <div className={styles.divider}>
      <div className={clsx(styles.groove, bevel.base, reversed)} />
    </div>
  )
}
