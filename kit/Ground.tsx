import { useSemanticColors } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './Kit.module.css'

/** The dark ground that controls stand on in the game. */
export function Ground({ children }: { children?: ReactNode }) {
  const { background, text } = useSemanticColors('neutral80')
  return <div className={clsx(styles.ground, background.base, text.base)}>{children}</div>
}
