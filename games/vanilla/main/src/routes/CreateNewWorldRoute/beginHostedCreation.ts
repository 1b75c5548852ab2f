import type { CreateNewWorldFacet } from '@vanilla/engine'
import type { useReportPress } from '@vanilla/ui'

/** Has the game make the world on a hosted server. Its own screens lead the player there. */
export function beginHostedCreation(
  creation: CreateNewWorldFacet,
  reportPress: ReturnType<typeof useReportPress>,
) {
  creation.inWorldCreation = true
  reportPress('Create_On_Vantals_PallixUI')
  creation.createOnVantals()
}
