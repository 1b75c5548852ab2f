import { Panel, type PanelProps } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import type { ReactNode } from 'react'
import styles from './VantalDetails.module.css'

interface SplitPanelProps extends Pick<PanelProps, 'focusable' | 'narrationText'> {
  children: ReactNode
  /** The buttons, one below the other. */
  right: ReactNode
}

/** Words beside the buttons that they are about. */
export const SplitPanel = ({ children, right, ...props }: SplitPanelProps) => (
  <Panel role="neutral80" {...props}>
    <div className={styles.halves}>
      <div className={styles.half}>{children}</div>
      <Spacing size={3} />
      <div className={styles.half}>{right}</div>
    </div>
  </Panel>
)
