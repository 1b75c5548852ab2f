/*
 * Puts the opt-in question on screen and turns each answer into a settings post. Opting in stays
 * here: SavingModals covers the wait and a failure, and OptInOutcome takes over once the post
 * succeeds. Opting out goes through a confirmation dialog, then posts and leaves at once. Backing
 * out depends on whether a detail pane is open and whether a save is running.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { SemanticTokensProvider } from '@pallix/semantic-tokens'
import { HeroMessage } from '@pallix/ui'
import { ResponsivePixelArt } from '@pallix/ui-internal'
import { Mount, useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { optInState, vantalActionsFacet } from '@vanilla/engine'
import { vantalsCollection } from '@vanilla/tokens'
import {
  createCorrelationId,
  SavingModals,
  useCreateOptInTelemetryCallback,
  useIsSavingSettings,
  useSetOptIn,
  VantalsStoryOptOutModal,
} from '../../components/StoriesOptIn'
import { VantalsStoryOptInRouteDetailPane } from '../../helper/paths'
import { useInitialiseVantal, useIsVantalOwner } from '../../hooks'
import picture from '../../images/vantalsStories/VantalsStoryOptIn.png'
import { LEARN_MORE, LearnMore, type OptInParams } from './LearnMore'
import { OptInOutcome } from './OptInOutcome'
import styles from './VantalsStoryOptInRoute.module.css'

/** Asks whether the player wants to take part in the stories of a hosted server, and says what they are. */
export function VantalsStoryOptInRoute() {
  const { t } = useLocalization('VantalsStories.OptInScreen')
  const { goBack } = useRouterAPI()
  const params = useRouteParams<OptInParams>()
  const actions = useSharedFacet(vantalActionsFacet)
  // The same reporter is handed to LearnMore and OptInOutcome, so their events go through it too.
  const report = useCreateOptInTelemetryCallback(createCorrelationId())
  const setOptIn = useSetOptIn()
  const isOwner = useIsVantalOwner()
  const optOutModal = VantalsStoryOptOutModal.useModal()
  // The screen that leads here has just fetched the settings.
  useInitialiseVantal(true)

  // A function rather than a value, so each handler asks at the moment of the press.
  const isSaving = useIsSavingSettings()
  const optIn = useFacetCallback(
    (actions, { vantalId }) =>
      () => {
        // A second press during a save must not start another post.
        if (isSaving()) return
        // The choice has to be set before posting, for postSettings is given only the id and not
        // the choice.
        setOptIn(optInState.OptedIn)
        actions.postSettings(vantalId)
      },
    [isSaving, setOptIn],
    [actions, params],
  )
  // Runs only when the opt-out dialog completes. Unlike optIn it does not wait for the result: the
  // post is started with postSettingsOnExit and the screen is left straight away.
  const optOut = useFacetCallback(
    (actions, { vantalId }) =>
      () => {
        setOptIn(optInState.OptedOut)
        report('OptOut_InfoDialog')
        actions.postSettingsOnExit(vantalId)
        goBack()
      },
    [setOptIn, report, goBack],
    [actions, params],
  )
  // Shared by the waiting dialog, the failure dialog and backing out in the middle of a save. The
  // status is cleared before the screen is left.
  const stopSaving = useFacetCallback(
    (actions) => () => {
      actions.clearSettingsStatus()
      goBack()
    },
    [goBack],
    [actions],
  )
  const leave = useFacetCallback(
    ({ detailPane }) =>
      () => {
        // B closes an open pane instead.
        if (detailPane !== VantalsStoryOptInRouteDetailPane.Default) return
        // Leaving during a save takes this path and returns, so BackOut_InfoDialog is reported
        // only when no save is running.
        if (isSaving()) return stopSaving()
        report('BackOut_InfoDialog')
        goBack()
      },
    [isSaving, stopSaving, report, goBack],
    [params],
  )
  return (
    <SemanticTokensProvider collection={vantalsCollection}>
      <HeroMessage
        title={t('.title')}
        narrationSuffix={t('.screen')}
        leftContent={
          <div className={styles.art}>
            <ResponsivePixelArt src={picture} minWidth={128} minHeight={72} />
          </div>
        }
        rightContent={<LearnMore report={report} />}
        buttons={[
          {
            children: t('.optInButton'),
            variant: 'primary',
            inputLegend: 'Select',
            narrationSuffix: t('.optInButton.hint'),
            onClick: optIn,
          },
          {
            children: t('.maybeLaterButton'),
            inputLegend: 'Select',
            // While a save runs, isSaving() is true and the short circuit keeps the opt-out dialog
            // from opening over it.
            onClick: () => isSaving() || optOutModal.show(),
          },
        ]}
        shouldEnumerateButtons
        delegateFocusByAlias={LEARN_MORE}
        onGoBack={leave}
      />
      <Mount when={optOutModal.isVisible}>
        <VantalsStoryOptOutModal.Component
          isAlreadyOptedIn={false}
          isOwner={isOwner}
          onClose={optOutModal.hide}
          onOptOutCompleted={optOut}
          onOptOutCancelled={() => report('CancelOptOut_InfoDialog')}
        />
      </Mount>
      <SavingModals onStopWaiting={stopSaving} onFailureClosed={stopSaving} />
      <OptInOutcome report={report} />
    </SemanticTokensProvider>
  )
}
