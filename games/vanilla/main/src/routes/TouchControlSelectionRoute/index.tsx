/*
 * Two routes show the same question and differ in what follows the answer. One creates the world
 * that is being set up, or just goes back if none is; the other starts an existing local world by
 * the id in its path.
 */
import { PATIENCE } from '@pallix/engine'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet } from '@vanilla/engine'
import { useReportPress } from '@vanilla/ui'
import { CREATION_TIME, useActOnce, useStartLocalWorld } from '../../hooks'
import { TouchControlSelection } from './TouchControlSelection'

export { TouchControlSelection }

/** Creates the world that waits for the answer, or leaves the start to the screen that asked. */
export function TouchControlSelectionRoute() {
  const { goBack } = useRouterAPI()
  const reportPress = useReportPress()
  const creation = useSharedFacet(createNewWorldFacet)
  const answerOnce = useActOnce(
    useFacetMap(({ createWorldError }) => createWorldError, [], [creation]),
    CREATION_TIME,
  )
  const startWorld = useFacetCallback(
    (creation) => () => {
      // The flag is read at the press, not when the screen opens. Without a waiting creation,
      // goBack is handed over to be run, so both outcomes pass through the same answerOnce.
      if (!creation.inWorldCreation) return answerOnce(goBack, true, PATIENCE)
      answerOnce(() => {
        // Cleared before createWorld, so that the creation no longer counts as waiting once it has
        // been asked for.
        creation.inWorldCreation = false
        reportPress('Create_World_Button_PallixUI')
        creation.createWorld()
      })
    },
    [goBack, answerOnce, reportPress],
    [creation],
  )
  return <TouchControlSelection startWorld={startWorld} />
}

/** Starts the world that the path names. */
export function WorldStartupTouchControlSelectionRoute() {
  const startLocalWorld = useStartLocalWorld()
  // The id arrives encoded for use in a path, so 'a%2Fb' has to become 'a/b' before the world is
  // looked up.
  const startWorld = useFacetCallback(
    ({ id }) =>
      () =>
        void startLocalWorld(decodeURIComponent(id)),
    [startLocalWorld],
    [useRouteParams<{ id: string }>()],
  )
  return <TouchControlSelection startWorld={startWorld} />
}
