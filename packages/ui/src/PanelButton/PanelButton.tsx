import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import styles from './PanelButton.module.css'

export interface PanelButtonProps {
  title?: FacetProp<string> | null
  description?: FacetProp<string> | null
  /** The buttons, with a `ButtonSpacing` between each two. */
  buttons?: ReactNode
  /** One below the other instead of side by side. */
  stackedButtons?: boolean
  border?: boolean
}

/** Says what some buttons are about, and holds them. */
export function PanelButton({
  title,
  description,
  buttons,
  stackedButtons = false,
  border = false,
}: PanelButtonProps) {
  const narrationText = usePropMap(
    (...texts) => texts.filter(Boolean).join(' . '),
    [],
    [title, description],
  )
  return (
    <Panel border={border} narrationText={narrationText}>
      {isPresent(title) && <PanelLabel>{title}</PanelLabel>}
      {isPresent(description) && <PanelDescription>{description}</PanelDescription>}
      {isPresent(buttons) && (
        <>
          <Spacing size={2} />
          <div className={clsx(styles.buttons, stackedButtons && styles.stacked)}>{buttons}</div>
        </>
      )}
    </Panel>
  )
}

const isPresent = <T,>(value: T | null | undefined): value is T =>
  value !== null && value !== undefined

PanelButton.ButtonSpacing = function ButtonSpacing() {
  return <Spacing size={2} />
}
