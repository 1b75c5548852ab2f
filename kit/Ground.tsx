import { Landmark } from '@pallix/gamepad-visual'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { clsx } from 'clsx'
import { useRef, type ReactNode } from 'react'
import styles from './Kit.module.css'

/** The dark ground that controls stand on in the game. Like a screen, it remembers the focus. */
export function Ground({ children }: { children?: ReactNode }) {
  const { background, text } = useSemanticColors('neutral80')
  const ref = useRef<HTMLDivElement>(null)
  return (
    <Landmark containerRef={ref} delegateFocusFromMemory>
      <div ref={ref} className={clsx(styles.ground, background.base, text.base)}>
        {children}
      </div>
    </Landmark>
  )
}
