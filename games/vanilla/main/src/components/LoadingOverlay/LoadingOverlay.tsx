import { useSemanticColors } from '@pallix/semantic-tokens'
import { Spinner } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import styles from './LoadingOverlay.module.css'

/** Stands in place of a whole screen until there is something to show. */
export function LoadingOverlay() {
  const { overlay } = useSemanticColors('inherit')
  return (
    <div className={clsx(styles.cover, overlay.base)}>
      <Spinner />
    </div>
  )
}
