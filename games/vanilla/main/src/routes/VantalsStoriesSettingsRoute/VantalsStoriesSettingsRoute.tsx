/*
 * Shows and saves the settings of one server's stories. The fetch status passes through a check
 * for trouble, which picks one of three contents: no internet, an error with a retry, or the
 * settings themselves. Two ways lead out: the back button saves and returns to the stories, while
 * a completed opt-out leaves settings and stories together. The dialogs about saving can end in
 * either of them.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteParams } from '@pallix/router'
import { Grid } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  optInState,
  vantalActionsFacet,
  vantalDataFacet,
  vantalStoriesSettingsFacet,
} from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import {
  StoriesNoInternetMessage,
  StoriesUnknownErrorMessage,
} from '../../components/StoriesMessages'
import { SavingModals, useSetOptIn } from '../../components/StoriesOptIn'
import { useInitialiseVantal, useStoriesTrouble } from '../../hooks'
import { Settings } from './Settings'
import {
  useExitVantalsStories,
  useExitVantalsStoriesOnOptOutComplete,
  useSaveAndGoBack,
} from './exit'

/** What the player wants of a hosted server's stories. The owner also decides for everybody else. */
export function VantalsStoriesSettingsRoute() {
  const { t } = useLocalization('VantalsStories.settings')
  const actions = useSharedFacet(vantalActionsFacet)
  const params = useRouteParams<{ vantalId?: string }>()
  // Tells whether the record in the game belongs to the server of this route. Until then its
  // values may be those of another server.
  const areOwn = useInitialiseVantal()
  const exit = useExitVantalsStories()
  // Runs by itself once the opt-out has been saved. The same exit also serves the back button
  // during that saving, and the dialogs when the player stops waiting.
  useExitVantalsStoriesOnOptOutComplete(exit)
  const saveAndGoBack = useSaveAndGoBack(exit)
  const setOptIn = useSetOptIn()
  const clearStatus = useFacetCallback(
    (actions) => () => actions.clearSettingsStatus(),
    [],
    [actions],
  )
  const stayInStories = () => {
    // The player has read that they could not leave: the way back would save that they have.
    setOptIn(optInState.OptedIn)
    // Saves only if the fetch status is still Success, then goes back one step to the stories.
    saveAndGoBack()
    // Last, as only settings that have been fetched are saved.
    clearStatus()
  }

  const title = useFacetMap(
    ({ name }) => t('.header', [name]),
    [t],
    [useSharedFacet(vantalDataFacet)],
  )
  // Asks again for the server in the path, so a retry after an error cannot fetch the settings of
  // the one before.
  const fetchAgain = useFacetCallback(
    (actions, { vantalId }) =>
      () =>
        actions.fetchSettings(vantalId),
    [],
    [actions, params],
  )
  // If the record says Success but is about another server, the result is Idle: the settings then
  // show as loading instead of offering foreign values for editing.
  const status = useFacetMap(
    (areOwn, { currentFetchState }) => (areOwn ? currentFetchState : FetchStatus.Idle),
    [],
    [areOwn, useSharedFacet(vantalStoriesSettingsFacet)],
  )
  // Settings are mounted for "none" only. The saving dialogs stand beside the three cases, so they
  // do not vanish when this value changes.
  const trouble = useStoriesTrouble(status)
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
            <Settings status={status} />
          </Mount>
          <SavingModals onStopWaiting={exit} onFailureClosed={stayInStories} />
        </Grid>
      )}
    </VanillaScreenLayout>
  )
}
