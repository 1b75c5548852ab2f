/*
 * Renders an empty block as tall as the bar, followed by any `extraSpace`. The class switches with
 * the input that has focus, so the room is there for a gamepad and the hidden class applies
 * otherwise.
 */
import type { ReactNode } from 'react'
import { useIsFocusInputGamepad, useSafeZone } from '@pallix/device-information'
import { useFacetMap, usePropMap, type FacetProp } from '@pallix/vessa'
import { INPUT_LEGEND_BASE_HEIGHT } from './constants'
import styles from './InputLegend.module.css'

export interface InputLegendSpaceProps {
  /** Keeps content further away from the bar. */
  extraSpace?: ReactNode
  addSafeZone?: FacetProp<boolean>
}

/** Ends the content of a screen where the bar begins. */
export function InputLegendSpace({ extraSpace, addSafeZone = true }: InputLegendSpaceProps) {
  const { bottom } = useSafeZone()
  const className = useFacetMap(
    (isGamepad) => (isGamepad ? styles.space : styles.hidden),
    [],
    [useIsFocusInputGamepad()],
  )
  // With a bottom inset of 20 this gives `20px`, or `0px` once `addSafeZone` turns false. `bottom`
  // is a dependency because the callback reads it from the render.
  const paddingBottom = usePropMap((add) => `${add ? bottom : 0}px`, [bottom], [addSafeZone])
  return (
    <fast-div className={className}>
      <fast-div style={{ paddingBottom }}>
        <div style={{ height: `${INPUT_LEGEND_BASE_HEIGHT}rem` }} />
      </fast-div>
      {extraSpace}
    </fast-div>
  )
}
