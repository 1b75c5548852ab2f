/*
 * Shows the ping and player count of the chosen server above the button that joins it, and a
 * dialog when a join has failed. The state and the spoken suffix both come from the server
 * details, so they follow whichever server is loaded. A press goes through usePlay, which either
 * opens the warning screen or starts the join. The outcome does not return to the press: it
 * arrives through the joiner facet, where useJoinErrorModal picks it up and opens the dialog.
 */
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Button } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import {
  JoinServerWorldResult,
  networkWorldDetailsSharedFacet,
  networkWorldJoinerFacet,
  NetworkWorldType,
  userAccountFacet,
} from '@vanilla/engine'
import { useModalTelemetry } from '@vanilla/ui'
import { useRef } from 'react'
import { isJoinServerError, JoinServerErrorModal } from '../../../components/JoinServerErrorModal'
import { onlinePlayWarningPath } from '../../../helper/paths'
import { PlayScreenTelemetry, ServersTabFocusAlias } from '../../../helper/playScreen'
import { useHasAgreedToPlay, useJoinServer } from '../../../hooks'
import { getNarrationSuffixTranslation } from './pings'
import { ServerCapacity } from './ServerCapacity'
import { ServerPing } from './ServerPing'
import styles from './ServersTab.module.css'
import { useServerDetails } from './useServerDetails'

/** How the server does now, and the button that joins it. */
export function ServerPanel({ loading }: { loading: Facet<boolean> }) {
  const { t } = useLocalization('PlayScreen.serverTab')
  const panelRef = useRef<HTMLDivElement>(null)
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const errorModal = useJoinErrorModal()
  // One missing sign-in is enough to disable the button, and so are details that are still
  // loading. With both accounts present it becomes usable as soon as loading turns false.
  const isDisabled = useFacetMap(
    ({ isLoggedInWithHalvernAccount, isSignedInPlatformNetwork }, isLoading) =>
      !isLoggedInWithHalvernAccount || !isSignedInPlatformNetwork || isLoading,
    [],
    [useSharedFacet(userAccountFacet), loading],
  )
  // Only the External kind has its ping and player count spoken with the button: a low ping and
  // one player give the low ping text followed by the OnePlayer text. Other kinds get one fixed
  // suffix.
  const narrationSuffix = useServerDetails(
    ({ type, pingStatus, playerCount }) =>
      type === NetworkWorldType.External
        ? getNarrationSuffixTranslation(pingStatus, playerCount, t)
        : t('.PlaySuffix'),
    [t],
  )
  return (
    <Landmark containerRef={panelRef}>
      <div ref={panelRef} className={styles.panel}>
        <Panel role="neutral100">
          <div className={styles.state}>
            <ServerPing pingStatus={useServerDetails(({ pingStatus }) => pingStatus)} />
            <Spacing size={isNarrow ? 1 : 6} />
            <ServerCapacity
              playerCount={useServerDetails(({ playerCount }) => playerCount)}
              maximumCapacity={useServerDetails(({ capacity }) => capacity)}
            />
          </div>
          <Spacing size={4} />
          <Button
            delayedClick
            variant="hero"
            gamepadAlias={ServersTabFocusAlias.SERVER_DESCRIPTION}
            disabled={isDisabled}
            inputLegend={t('.Play')}
            narrationSuffix={narrationSuffix}
            onClick={usePlay(loading)}
          >
            {t('.Play')}
          </Button>
        </Panel>
        <Mount when={errorModal.isVisible}>
          <JoinServerErrorModal.Component onClose={errorModal.close} />
        </Mount>
      </div>
    </Landmark>
  )
}

/** Joins the server at once if the player has agreed to the warning about its kind before. */
function usePlay(loading: Facet<boolean>) {
  const { push } = useRouterAPI()
  const { thirdParty, external } = useJoinServer()
  const hasAgreed = useHasAgreedToPlay()
  // The outer function receives the facet values and the inner one is the click handler, so the
  // kind and the loading flag need no render to be up to date.
  return useFacetCallback(
    ({ networkDetails: { type } }, isLoading) =>
      () => {
        // The button acts a moment after the press, and by then another server may be chosen.
        if (isLoading) return
        // Without an agreement for this kind the player goes to the warning, and nothing is joined
        // here. With one, External has its own join call and every other kind takes the third
        // party one.
        if (!hasAgreed(type)) push(onlinePlayWarningPath(type))
        else (type === NetworkWorldType.External ? external : thirdParty)()
      },
    [push, thirdParty, external, hasAgreed],
    [useSharedFacet(networkWorldDetailsSharedFacet), loading],
  )
}

/** Shown for every failed join, wherever it began, until the player closes it or the failure is gone. */
function useJoinErrorModal() {
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const reportModal = useModalTelemetry()
  const { isVisible, show, hide } = JoinServerErrorModal.useModal()
  useFacetEffect(
    (thirdPartyResult, externalResult) => {
      // If both results are errors, the third party one wins by coming first, and the modal name
      // reported below follows the same order. When neither is an error, find gives undefined and
      // a dialog that is still open gets hidden.
      const result = [thirdPartyResult, externalResult].find(isJoinServerError)
      if (result === undefined) return hide()
      show()
      reportModal({
        screen: PlayScreenTelemetry.ServerTab,
        modal: isJoinServerError(thirdPartyResult) ? 'JoinThirdPartyError' : 'JoinExternalError',
        details: { modalReason: JoinServerWorldResult[result] },
      })
    },
    [show, hide, reportModal],
    // Each by itself: the joiner tells of much else, and a closed dialog would come back.
    [
      useFacetMap(({ joinThirdPartyServerResult }) => joinThirdPartyServerResult, [], [joiner]),
      useFacetMap(({ joinExternalServerResult }) => joinExternalServerResult, [], [joiner]),
    ],
  )
  const close = useFacetCallback(
    (joiner) => () => {
      // Hiding alone would leave the error in the joiner, and the effect above would show it again
      // the next time this panel mounts. Both states are cleared because the dialog does not
      // remember which join failed.
      hide()
      joiner.clearJoinThirdPartyServerTaskState()
      joiner.clearJoinExternalServerTaskState()
    },
    [hide],
    [joiner],
  )
  return { isVisible, close }
}
