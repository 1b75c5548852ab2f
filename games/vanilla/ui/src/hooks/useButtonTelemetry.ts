import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet } from '@vanilla/engine'

export interface ButtonTelemetry {
  /** Names in PascalCase, without the words "Button" and "Screen". */
  button: string
  screen: string
  details?: Record<string, string>
}

/** Reports that the player has pressed a button. */
export function useButtonTelemetry() {
  return useFacetCallback(
    (telemetry) =>
      ({ button, screen, details = {} }: ButtonTelemetry) => {
        telemetry.fireEventButtonPressed(telemetryIdStringFormatting(screen, button), details)
      },
    [],
    [useSharedFacet(telemetryFacet)],
  )
}

const telemetryIdStringFormatting = (screen: string, button: string) =>
  `${screen}Screen_${button}Button_PallixUI`
