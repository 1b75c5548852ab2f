import { useSemanticColors } from '@pallix/semantic-tokens'
import { IconCloudSync } from '@pallix/ui-icons'
import { clsx } from 'clsx'
import styles from './WorldItem.module.css'

/** Lies over the picture of a world that is still in the cloud. */
export function CloudSyncIcon() {
  return (
    <div className={clsx(styles.cloudSync, useSemanticColors('neutral100').background.base)}>
      <IconCloudSync />
    </div>
  )
}
