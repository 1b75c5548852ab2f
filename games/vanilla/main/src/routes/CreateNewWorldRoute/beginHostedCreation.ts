import type { CreateNewWorldFacet, TelemetryFacet } from '@vanilla/engine'

/** Has the game make the world on a hosted server. Its own screens lead the player there. */
export function beginHostedCreation(creation: CreateNewWorldFacet, telemetry: TelemetryFacet) {
  creation.inWorldCreation = true
  telemetry.fireEventButtonPressed('Create_On_Vantals_PallixUI', {})
  creation.createOnVantals()
}
