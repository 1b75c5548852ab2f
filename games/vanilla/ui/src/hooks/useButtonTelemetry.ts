import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet } from '@vanilla/engine'
import { useCallback } from 'react'

export interface ButtonTelemetry {
  /** Names in PascalCase, without the words "Button" and "Screen". */
  button: string
  screen: string
  details?: Record<string, string>
}

/** Reports that the player has pressed a button. */
export function useButtonTelemetry() {
  const report = useReportPress()
  return useCallback(
    ({ button, screen, details }: ButtonTelemetry) => {
      report(telemetryIdStringFormatting(screen, button), details)
    },
    [report],
  )
}

/**
 * The same for the few buttons that the game knows by a name of their own. A report that can't be sent is
 * lost alone: the press never waits for it.
 */
export const useReportPress = () =>
  useFacetCallback(
    (telemetry) =>
      (name: string, details: Record<string, string> = {}) =>
        telemetry.fireEventButtonPressed(name, details),
    [],
    [useSharedFacet(telemetryFacet)],
  )

const telemetryIdStringFormatting = (screen: string, button: string) =>
  `${screen}Screen_${button}Button_PallixUI`
