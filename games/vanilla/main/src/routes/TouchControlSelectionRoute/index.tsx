import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet, telemetryFacet } from '@vanilla/engine'
import { useStartLocalWorld } from '../../hooks'
import { TouchControlSelection } from './TouchControlSelection'

export { TouchControlSelection }

/** Creates the world that waits for the answer, or leaves the start to the screen that asked. */
export function TouchControlSelectionRoute() {
  const { goBack } = useRouterAPI()
  const reportCreation = useFacetCallback(
    (telemetry) => () => telemetry.fireEventButtonPressed('Create_World_Button_PallixUI', {}),
    [],
    [useSharedFacet(telemetryFacet)],
  )
  const startWorld = useFacetCallback(
    (creation) => () => {
      if (!creation.inWorldCreation) return goBack()
      creation.inWorldCreation = false
      reportCreation()
      creation.createWorld()
    },
    [goBack, reportCreation],
    [useSharedFacet(createNewWorldFacet)],
  )
  return <TouchControlSelection startWorld={startWorld} />
}

/** Starts the world that the path names. */
export function WorldStartupTouchControlSelectionRoute() {
  const start = useStartLocalWorld()
  const startWorld = useFacetCallback(
    ({ id }) =>
      () =>
        start(decodeURIComponent(id)),
    [start],
    [useRouteParams<{ id: string }>()],
  )
  return <TouchControlSelection startWorld={startWorld} />
}
