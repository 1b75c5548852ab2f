/*
 * Asks before unlinking, then lays a spinner and later the result over the question. The component
 * keeps no state of its own: `accountUnlinkState` on the shared account decides what is mounted,
 * RUNNING for the spinner, DONE or FAILED for the result. The buttons only call methods of the
 * account or leave the route, and each reports itself to telemetry.
 */
import { useLocalization } from '@pallix/localization'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import { Button, Modal } from '@pallix/ui'
import { Mount, sendAgain, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { userAccountFacet } from '@vanilla/engine'
import { ProgressSpinnerModal, useButtonTelemetry } from '@vanilla/ui'
import { UnlinkAccountResults } from './UnlinkAccountResults'

const SCREEN = 'AccountUnlink'
const lines = ['.unlinkLine1', '.unlinkLine2', '.unlinkLine3']

/** Parts the game from the player's account. What shows follows the game's own progress. */
export function AccountUnlinkRoute() {
  const { t } = useLocalization('AccountUnlinkRoute')
  const { goBack } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const account = useSharedFacet(userAccountFacet)
  const state = useFacetMap(({ accountUnlinkState }) => accountUnlinkState, [], [account])
  // Behind a notice the result couldn't take the focus, which would stay on the question below it.
  const hasResult = useFacetMap(
    (isActive, state) => isActive && hasEnded(state),
    [],
    [useRouteIsActive(), state],
  )

  // The account is listed twice on purpose: as a dependency it is the facet that `sendAgain`
  // needs, and in the last list it supplies the current `record`.
  const unlink = useFacetCallback(
    (record) => () => {
      record.unlinkHalvernAccount()
      // The dialog that waits for the end stands at once, or B would leave the unlinking alone.
      sendAgain([account])
      reportButton({ screen: SCREEN, button: 'Unlink' })
    },
    [account, reportButton],
    [account],
  )
  // Returns a handler for one way out, so that closing and cancelling differ only in the button
  // they report. Neither touches the account.
  const leave = (button: string) => () => {
    reportButton({ screen: SCREEN, button })
    goBack()
  }
  // Clears the ended state before going back. The state lives on the shared account and not in
  // this route, so an old DONE or FAILED would bring the result up again on the next visit.
  const closeResults = useFacetCallback(
    (account) => () => {
      account.clearAccountUnlinkState()
      reportButton({ screen: SCREEN, button: 'CloseResults' })
      goBack()
    },
    [reportButton, goBack],
    [account],
  )

  return (
    <>
      <Modal>
        <Modal.Header onClose={leave('Close')}>{t('.header')}</Modal.Header>
        <Modal.Content>
          {lines.map((line) => (
            <Modal.Text key={line} narrationText={t(line)}>
              {t(line)}
            </Modal.Text>
          ))}
        </Modal.Content>
        <Modal.Buttons>
          <Button
            variant="destructive"
            gamepadAlias="unlinkButton"
            waitsToBeRead
            onClick={unlink}
            inputLegend={t('.unlinkButton')}
          >
            {t('.unlinkButton')}
          </Button>
          <Button
            gamepadAlias="cancelButton"
            onClick={leave('Cancel')}
            inputLegend={t('.cancelButton')}
          >
            {t('.cancelButton')}
          </Button>
        </Modal.Buttons>
      </Modal>
      <Mount when={useFacetMap((state) => state === FacetTaskState.RUNNING, [], [state])}>
        <ProgressSpinnerModal.Component title={t('.progressHeader')} />
      </Mount>
      <Mount when={hasResult}>
        <UnlinkAccountResults state={state} onClose={closeResults} />
      </Mount>
    </>
  )
}

/**
 * Success and failure both count as an end; telling them apart is left to the result dialog. Being
 * a constant below the component is fine, as it is first called on render, after the module has
 * run.
 */
const hasEnded = (state: FacetTaskState) =>
  state === FacetTaskState.DONE || state === FacetTaskState.FAILED
