/*
 * Draws the strip as a background, a reflection and one row, in which the left and right hints
 * each get a box only if they are given. Colours and texture follow the role. The insets pad the
 * row at the sides and the whole strip at the bottom, so the row itself keeps its base height.
 */
import type { ReactNode } from 'react'
import { useSafeZone, type SafeZone } from '@pallix/device-information'
import {
  useSemanticColors,
  useSemanticComponentTokens,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import { Reflection } from '@pallix/ui-primitive'
import { clsx } from 'clsx'
import { INPUT_LEGEND_BASE_HEIGHT } from './constants'
import styles from './InputLegend.module.css'

export interface InputLegendWrapperProps {
  left?: ReactNode
  right?: ReactNode
  role?: InheritableRole
  /** In place of the one of the display. */
  safeZone?: SafeZone
}

/** The strip itself, with room for hints at both ends. */
export function InputLegendWrapper({
  left,
  right,
  role = 'inherit',
  safeZone,
}: InputLegendWrapperProps) {
  const { background, text } = useSemanticColors(role)
  // May be missing. The background layer then takes the plain base colour, and the side boxes get
  // no texture class.
  const texture = useSemanticComponentTokens('inputLegend', role).sideContainer.interactive
  const displaySafeZone = useSafeZone()
  // A given safe zone replaces all the insets at once; its sides are not merged with those of the
  // display.
  const insets = safeZone ?? displaySafeZone

  return (
    <div className={clsx(styles.bar, text.base)} style={{ paddingBottom: `${insets.bottom}px` }}>
      <div className={clsx(styles.background, !texture && background.base)} />
      <Reflection role={role} effect="specular" thin bottom={false} left={false} right={false} />
      <div
        className={styles.row}
        style={{
          height: `${INPUT_LEGEND_BASE_HEIGHT}rem`,
          paddingLeft: `${insets.left}px`,
          paddingRight: `${insets.right}px`,
        }}
      >
        {left && <div className={clsx(styles.side, texture)}>{left}</div>}
        {right && <div className={clsx(styles.side, styles.right, texture)}>{right}</div>}
      </div>
    </div>
  )
}
