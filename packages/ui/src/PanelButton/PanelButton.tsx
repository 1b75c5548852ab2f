/*
 * Lays out a panel with an optional title, description and group of buttons, and joins the two
 * texts into the panel's narration.
 */
import { joinNarration } from '@pallix/narrator'
import { Panel, PanelDescription, PanelLabel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ReactNode } from 'react'
import { isNotNil } from 'es-toolkit'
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
  const narrationText = usePropMap(joinNarration, [], [title, description])
  // Only null and undefined leave a part out; an empty string still draws its label or
  // description. The spacing above the buttons comes and goes with them.
  return (
    <Panel border={border} narrationText={narrationText}>
      {isNotNil(title) && <PanelLabel>{title}</PanelLabel>}
      {isNotNil(description) && <PanelDescription>{description}</PanelDescription>}
      {isNotNil(buttons) && (
        <>
          <Spacing size={2} />
          <div className={clsx(styles.buttons, stackedButtons && styles.stacked)}>{buttons}</div>
        </>
      )}
    </Panel>
  )
}

// `PanelButton` renders the buttons as they are given, so the caller puts this between them.
PanelButton.ButtonSpacing = function ButtonSpacing() {
  return <Spacing size={2} />
}
