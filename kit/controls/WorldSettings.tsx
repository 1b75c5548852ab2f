/*
 * Feeds the settings pages of a stored world from the shared editor facet and gives them a small
 * router of their own. A tab change arrives as `replace`, which writes a new path into the local
 * state; the route then matches again and the wrapper can read its tab from it. Most actions do
 * nothing here, so the pages can be looked at without leaving them.
 */
import { Route, RouterProvider, Switch, type RoutingState } from '@pallix/router'
import { RouteInstantTransition } from '@pallix/ui'
import { createStaticFacet, useFacetMap, useFacetState, useSharedFacet } from '@pallix/vessa'
import { worldEditorFacet, resourcePacksFacet, type WorldEditorFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { useMemo } from 'react'
import {
  WorldModeContext,
  WorldSettingsWrapper,
} from '../../games/vanilla/main/src/components/WorldSettings'
import { usePackActions } from '../../games/vanilla/main/src/routes/CreateNewWorldRoute/usePackActions'

/**
 * Builds a history with a single entry, so `length` is 1 whatever path is given.
 */
const at = (pathname: string): RoutingState => ({
  length: 1,
  action: 'PUSH',
  list: [{ pathname, search: '', hash: '', state: '' }],
})

/**
 * The settings of a stored world, which no screen of the menu opens yet. They stand in a history of
 * their own, as they find their tabs by its path.
 */
export default function WorldSettings() {
  // Matched against the route below, this path gives the id `mossy-vale` and the tab `general`,
  // with the optional template id left out.
  const [state, setState] = useFacetState(at('/edit-world/mossy-vale/general'))
  // Memoised so that the router gets the same object on each render as long as `setState` stays
  // the same.
  const api = useMemo(
    () => ({
      push: noop,
      // The one navigation that has an effect. It swaps the whole history for a new one, so there
      // is never an entry to go back to.
      replace: (path: string) => setState(at(path)),
      goBack: noop,
      go: noop,
    }),
    [setState],
  )
  return (
    <RouterProvider state={state} api={api}>
      <Switch>
        <Route
          route="/edit-world/:id/:tab/:worldTemplateId?"
          component={Settings}
          transitionComponent={RouteInstantTransition}
        />
      </Switch>
    </RouterProvider>
  )
}

/**
 * Kept outside the component, so each render passes the same facets rather than new ones.
 */
const no = createStaticFacet(false)
const yes = createStaticFacet(true)
const noMessages = createStaticFacet<readonly string[]>([])

/**
 * Selects one part of the editor's data as a facet. `select` is not among the dependencies, so it
 * should read nothing but its argument; a value caught from a render could go stale.
 */
function useEditor<T>(select: (editor: WorldEditorFacet) => T) {
  return useFacetMap(select, [], [useSharedFacet(worldEditorFacet)])
}

function Settings() {
  // Held in a variable because it is used twice: as the summary itself and as the source of the
  // preview image's path.
  const summary = useEditor(({ worldSummary }) => worldSummary)
  return (
    <WorldModeContext.Provider value="edit">
      <WorldSettingsWrapper
        generalData={useEditor(({ worldData }) => worldData.general)}
        advancedData={useEditor(({ worldData }) => worldData.advanced)}
        cheatsData={useEditor(({ worldData }) => worldData.cheats)}
        experimentsData={useEditor(({ worldData }) => worldData.betaFeatures)}
        multiplayerData={useEditor(({ worldData }) => worldData.multiplayer)}
        worldPacks={useSharedFacet(resourcePacksFacet)}
        worldSummary={summary}
        worldPreviewImage={useFacetMap(({ worldIconPath }) => worldIconPath, [], [summary])}
        isUsingTemplate={useEditor(({ worldData }) => worldData.isUsingTemplate)}
        isLockedTemplate={useEditor(({ worldData }) => worldData.lockedTemplate)}
        isEditorWorld={useEditor(({ isEditorWorld }) => isEditorWorld)}
        isAchievementsDisabled={useEditor(
          ({ isAchievementsEditDisabled }) => isAchievementsEditDisabled,
        )}
        achievementsDisabledMessages={noMessages}
        renderPage={yes}
        isSeedChangeLocked={no}
        backButtonCallback={noop}
        backButtonDisabled={false}
        mainActionCallback={noop}
        vantalsActionCallback={noop}
        {...usePackActions()}
        onUnlockTemplateSettings={noop}
        onMakeWorldInfinite={noop}
        onDuplicateWorld={noop}
        onDeleteWorld={noop}
        onExportWorld={noop}
        onExportTemplate={noop}
        onClearPlayerData={noop}
        onOptOut={noop}
      />
    </WorldModeContext.Provider>
  )
}
