import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet, telemetryFacet } from '@vanilla/engine'
import { useIsCreatingWorld, useMoment, useStartLocalWorld } from '../../hooks'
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
  const isCreating = useIsCreatingWorld()
  const startWorld = useFacetCallback(
    (creation) => () => {
      if (isCreating.current) return
      if (!creation.inWorldCreation) return goBack()
      creation.inWorldCreation = false
      isCreating.current = true
      reportCreation()
      creation.createWorld()
    },
    [goBack, isCreating, reportCreation],
    [useSharedFacet(createNewWorldFacet)],
  )
  return <TouchControlSelection startWorld={startWorld} />
}

/** Starts the world that the path names. */
export function WorldStartupTouchControlSelectionRoute() {
  const start = useMoment()
  const startLocalWorld = useStartLocalWorld(start.begin)
  const startWorld = useFacetCallback(
    ({ id }) =>
      () => {
        if (!start.isNow()) startLocalWorld(decodeURIComponent(id))
      },
    [start, startLocalWorld],
    [useRouteParams<{ id: string }>()],
  )
  return <TouchControlSelection startWorld={startWorld} />
}
