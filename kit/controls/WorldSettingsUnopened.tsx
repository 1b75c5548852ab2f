/*
 * Shows two parts of the world settings: a test world tab, opened by a button, and a note on
 * experiments, which is always drawn. The tab runs under a router with a fixed path, and its
 * attempt to move elsewhere is taken as the wish to close. A line of text outside the tab reads
 * the same creation data that the tab is given.
 */
import { Route, RouterProvider, Switch, type RoutingState } from '@pallix/router'
import { Button, RouteInstantTransition, Typography } from '@pallix/ui'
import { createStaticFacet, Mount, useFacetMap, useFacetState, useSharedFacet } from '@pallix/vessa'
import { createNewWorldFacet, type CreateNewWorldFacet } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { useMemo } from 'react'
import { CreateTestWorldTabWrapper } from '../../games/vanilla/main/src/components/WorldSettings/tabs/CreateTestWorldTab'
import { ExperimentsUnderConstruction } from '../../games/vanilla/main/src/components/WorldSettings/tabs/ExperimentalFeaturesTab'
import { Ground } from '../Ground'

/**
 * Never changes, so the route below always matches with `create-test-world` as its tab.
 */
const history = createStaticFacet<RoutingState>({
  length: 1,
  action: 'PUSH',
  list: [{ pathname: '/create-new-world/create-test-world', search: '', hash: '', state: '' }],
})

/** Tabs of the world settings that the delivered pages never open. */
export default function WorldSettingsUnopened() {
  // Governs the router as a whole: while false, neither the tab nor its route is mounted.
  const [isOpen, setIsOpen] = useFacetState(false)
  // `replace` ignores the path it is given and closes the tab. The other moves do nothing.
  const api = useMemo(
    () => ({ push: noop, replace: () => setIsOpen(false), goBack: noop, go: noop }),
    [setIsOpen],
  )
  // Read from the same facet as the tab's `advancedData`, so the text can tell whether the world
  // is flat even while the tab is closed.
  const advanced = useSettings(({ worldCreationData }) => worldCreationData.advanced)
  return (
    <Ground>
      <Button inputLegend="Open" onClick={() => setIsOpen(true)}>
        CreateTestWorldTab
      </Button>
      <Typography type="body">
        {useFacetMap(
          ({ useFlatWorld }) => (useFlatWorld ? 'The world is flat' : 'The world is not flat'),
          [],
          [advanced],
        )}
      </Typography>
      <Mount when={isOpen}>
        <RouterProvider state={history} api={api}>
          <Switch>
            <Route
              route="/create-new-world/:tab"
              component={TestTab}
              transitionComponent={RouteInstantTransition}
            />
          </Switch>
        </RouterProvider>
      </Mount>
      <ExperimentsUnderConstruction />
    </Ground>
  )
}

function TestTab() {
  return (
    <CreateTestWorldTabWrapper
      generalData={useSettings(({ worldCreationData }) => worldCreationData.general)}
      advancedData={useSettings(({ worldCreationData }) => worldCreationData.advanced)}
      cheatsData={useSettings(({ worldCreationData }) => worldCreationData.cheats)}
    />
  )
}

/**
 * `select` is not a dependency, so pass only functions that read nothing but their argument.
 */
function useSettings<T>(select: (creation: CreateNewWorldFacet) => T) {
  return useFacetMap(select, [], [useSharedFacet(createNewWorldFacet)])
}
