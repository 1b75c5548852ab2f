import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { Grid } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { vantalActionsFacet, vantalDataFacet, vantalStoriesSettingsFacet } from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import {
  StoriesNoInternetMessage,
  StoriesUnknownErrorMessage,
} from '../../components/StoriesMessages'
import { SavingModals } from '../../components/StoriesOptIn'
import { useInitialiseVantal, useStoriesTrouble } from '../../hooks'
import { Settings } from './Settings'
import { useExitVantalsStories, useExitVantalsStoriesOnOptOutComplete } from './exit'

/** What the player wants of a hosted server's stories. The owner also decides for everybody else. */
export function VantalsStoriesSettingsRoute() {
  const { t } = useLocalization('VantalsStories.settings')
  const { goBack } = useRouterAPI()
  const actions = useSharedFacet(vantalActionsFacet)
  const params = useRouteParams<{ vantalId?: string }>()
  useInitialiseVantal()
  const exit = useExitVantalsStories()
  useExitVantalsStoriesOnOptOutComplete(exit)

  const title = useFacetMap(
    ({ name }) => t('.header', [name]),
    [t],
    [useSharedFacet(vantalDataFacet)],
  )
  const saveAndGoBack = useFacetCallback(
    (actions, { vantalId }) =>
      () => {
        actions.postSettingsOnExit(vantalId)
        goBack()
      },
    [goBack],
    [actions, params],
  )
  const fetchAgain = useFacetCallback(
    (actions, { vantalId }) =>
      () =>
        actions.fetchSettings(vantalId),
    [],
    [actions, params],
  )
  const trouble = useStoriesTrouble(
    useFacetMap(
      ({ currentFetchState }) => currentFetchState,
      [],
      [useSharedFacet(vantalStoriesSettingsFacet)],
    ),
  )
  return (
    <VanillaScreenLayout
      title={title}
      onBack={saveAndGoBack}
      gamepadAlias="vantals-stories-settings"
      screenAnalyticsId="VantalsStoriesSettings"
    >
      {() => (
        <Grid>
          <Mount when={trouble} condition="offline">
            <Spacing size={4} />
            <StoriesNoInternetMessage />
          </Mount>
          <Mount when={trouble} condition="failed">
            <Spacing size={4} />
            <StoriesUnknownErrorMessage pageName={title} onClick={fetchAgain} />
          </Mount>
          <Mount when={trouble} condition="none">
            <Settings />
          </Mount>
          <SavingModals onStopWaiting={exit} onFailureClosed={saveAndGoBack} />
        </Grid>
      )}
    </VanillaScreenLayout>
  )
}
