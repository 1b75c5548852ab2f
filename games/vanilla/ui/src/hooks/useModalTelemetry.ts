import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { telemetryFacet } from '@vanilla/engine'

export interface ModalTelemetry {
  /** Names in PascalCase, without the words "Modal" and "Screen". */
  modal: string
  screen: string
  details?: Record<string, string>
}

/** Reports that a modal has been shown: call it at each opening. */
export function useModalTelemetry() {
  return useFacetCallback(
    (telemetry) =>
      ({ modal, screen, details = {} }: ModalTelemetry) => {
        telemetry.fireEventModalShown(telemetryIdStringFormatting(screen, modal), details)
      },
    [],
    [useSharedFacet(telemetryFacet)],
  )
}

const telemetryIdStringFormatting = (screen: string, modal: string) =>
  `${screen}Screen_${modal}Modal_PallixUI`
