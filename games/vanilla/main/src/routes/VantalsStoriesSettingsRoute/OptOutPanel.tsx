/*
 * Offers a button that opens the opt-out dialog, and carries out the opting out once the dialog
 * reports it as completed. The choice is noted, reported to telemetry and then sent to the server
 * named in the route. Owners and members read different descriptions.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteParams } from '@pallix/router'
import { Button, PanelButton } from '@pallix/ui'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { optInState, vantalActionsFacet } from '@vanilla/engine'
import {
  createCorrelationId,
  useCreateOptInTelemetryCallback,
  useSetOptIn,
  VantalsStoryOptOutModal,
} from '../../components/StoriesOptIn'
import { useIsVantalOwner } from '../../hooks'

/** The way out of the stories. Once it is saved, the screen closes. */
export function OptOutPanel() {
  const { t } = useLocalization('VantalsStories.settings')
  const report = useCreateOptInTelemetryCallback(createCorrelationId())
  const setOptIn = useSetOptIn()
  const isOwner = useIsVantalOwner()
  // One state serves both sides: the button shows the dialog, and the dialog is mounted only while
  // that state is visible. Cancelling just adds a report; nothing is changed or sent.
  const modal = VantalsStoryOptOutModal.useModal()
  const optOut = useFacetCallback(
    (actions, { vantalId }) =>
      () => {
        // Has to come before the sending: postSettings gets no more than the server's id, so the
        // choice cannot travel with the call.
        setOptIn(optInState.OptedOut)
        report('OptOut_Settings')
        // The screen is not closed here. The settings route watches the post status and leaves
        // when it becomes Success.
        actions.postSettings(vantalId)
      },
    [setOptIn, report],
    [useSharedFacet(vantalActionsFacet), useRouteParams<{ vantalId?: string }>()],
  )
  return (
    <>
      <PanelButton
        border
        title={t('.optOut.title')}
        description={useFacetMap(
          (isOwner) =>
            isOwner ? t('.optOut.vantalOwner.description') : t('.optOut.vantalMember.description'),
          [t],
          [isOwner],
        )}
        buttons={
          <Button horizontal inputLegend={t('.inputLegend.select')} onClick={modal.show}>
            {t('.optOut.title')}
          </Button>
        }
      />
      <Mount when={modal.isVisible}>
        <VantalsStoryOptOutModal.Component
          isAlreadyOptedIn
          isOwner={isOwner}
          onClose={modal.hide}
          onOptOutCompleted={optOut}
          onOptOutCancelled={() => report('CancelOptOut_Settings')}
        />
      </Mount>
    </>
  )
}
