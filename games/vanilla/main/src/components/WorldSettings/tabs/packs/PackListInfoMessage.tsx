/*
 * Shows a small dimmed caption with some space above it, so that callers can put it straight after
 * a list.
 */
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import styles from './packs.module.css'

/** A quiet line under a list. */
export function PackListInfoMessage({ text }: { text: string }) {
  const { dimmer } = useSemanticVariants()
  return (
    <>
      <Spacing size={1} />
      <Typography type="captionShort" variant={dimmer} className={styles.info}>
        {text}
      </Typography>
    </>
  )
}
