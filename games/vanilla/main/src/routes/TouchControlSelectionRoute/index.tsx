import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet, telemetryFacet } from '@vanilla/engine'
import { useActOnce, useStartLocalWorld } from '../../hooks'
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
  const creation = useSharedFacet(createNewWorldFacet)
  const answerOnce = useActOnce(
    useFacetMap(({ createWorldError }) => createWorldError, [], [creation]),
  )
  const startWorld = useFacetCallback(
    (creation) => () =>
      answerOnce(() => {
        if (!creation.inWorldCreation) return goBack()
        creation.inWorldCreation = false
        reportCreation()
        creation.createWorld()
      }),
    [goBack, answerOnce, reportCreation],
    [creation],
  )
  return <TouchControlSelection startWorld={startWorld} />
}

/** Starts the world that the path names. */
export function WorldStartupTouchControlSelectionRoute() {
  const startLocalWorld = useStartLocalWorld()
  const startWorld = useFacetCallback(
    ({ id }) =>
      () =>
        void startLocalWorld(decodeURIComponent(id)),
    [startLocalWorld],
    [useRouteParams<{ id: string }>()],
  )
  return <TouchControlSelection startWorld={startWorld} />
}
