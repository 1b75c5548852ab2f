/*
 * Puts up the dialogs around a purchase: a spinner while `isWaiting` holds, an error when the
 * purchase fails, and another when the server is bought but joining it is refused. The waiting
 * flag and the id come from the caller, while failure and refusal are read here from shared
 * facets. The id also decides what closing the spinner does.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouteIsActive, useRouterAPI } from '@pallix/router'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  With,
  type Facet,
} from '@pallix/vessa'
import {
  networkWorldJoinerFacet,
  vantalsPurchaseFacet,
  VantalsPurchaseState,
} from '@vanilla/engine'
import { ProgressSpinnerModal } from '@vanilla/ui'
import { JoinVantalsErrorModal } from '../../components/JoinVantalsErrorModal'
import { MessageModal } from '../../components/MessageModal'
import { vantalPath } from '../../helper/paths'

export interface PurchaseModalsProps {
  /**
   * Stays true beyond the payment and through the join, so one spinner covers both.
   */
  isWaiting: Facet<boolean>
  boughtVantalId: Facet<string | null>
}

/** Says what has become of the purchase, and of the way into the new world. */
export function PurchaseModals({ isWaiting, boughtVantalId }: PurchaseModalsProps) {
  const { t } = useLocalization('VantalsPurchaseSubscriptionRoute')
  const purchase = useSharedFacet(vantalsPurchaseFacet)
  const state = useFacetMap(({ state }) => state, [], [purchase])

  // Any truthy `joinVantalResult` counts as a refusal, but only while this route is active. A
  // result that is there while another route is in front raises no dialog here.
  const isRefused = useFacetMap(
    (isActive, { joinVantalResult }) => isActive && Boolean(joinVantalResult),
    [],
    [useRouteIsActive(), useSharedFacet(networkWorldJoinerFacet)],
  )
  // It is paid for by now. The form would sell another one; the server's own page has "Play".
  const { replace } = useRouterAPI()
  const openServer = useFacetCallback(
    (vantalId) => () => {
      // Without an id there is no page to open, so the call does nothing.
      if (vantalId !== null) replace(vantalPath(vantalId))
    },
    [replace],
    [boughtVantalId],
  )
  // While the id is null, closing the spinner cancels the purchase. Once there is an id it is too
  // late for that, and closing leads to the server's page instead.
  const stopWaiting = useFacetCallback(
    (purchase, vantalId) => () => (vantalId === null ? purchase.cancel() : openServer()),
    [openServer],
    [purchase, boughtVantalId],
  )

  // The game keeps the failure until the next purchase; the player reads of it once.
  const [isFailureShown, setFailureShown] = useFacetState(false)
  // The flag is kept apart from the shared state so that closing can hide the dialog while the
  // state is still FAILED. FAILED sets it to true, closing sets it to false, and a new attempt
  // that goes through LOADING to FAILED raises it again.
  useFacetEffect(
    (state) => setFailureShown(state === VantalsPurchaseState.FAILED),
    [setFailureShown],
    [state],
  )
  return (
    <>
      <Mount when={isWaiting}>
        <ProgressSpinnerModal.Component
          title={t('.modals.purchaseInProgress')}
          onClose={stopWaiting}
        />
      </Mount>
      <Mount when={isFailureShown}>
        <VantalsPurchaseErrorModal.Component
          title={t('.modals.failed.title')}
          body={t('.modals.failed.body')}
          onClose={() => setFailureShown(false)}
        />
      </Mount>
      <With data={boughtVantalId}>
        {(vantalId) => (
          <Mount when={isRefused}>
            <JoinVantalsErrorModal.Component worldId={vantalId} onClose={openServer} />
          </Mount>
        )}
      </With>
    </>
  )
}

interface VantalsPurchaseErrorModalProps {
  title: string
  body: string
  onClose: () => void
}

/**
 * `PurchaseModals` uses this constant above its definition. That works because it is read only on
 * rendering, when the module has been evaluated.
 */
const VantalsPurchaseErrorModal = registerModal(function VantalsPurchaseErrorModal({
  title,
  body,
  onClose,
}: VantalsPurchaseErrorModalProps) {
  const { t } = useLocalization('VantalsPurchaseSubscriptionRoute.ErrorModals')
  return (
    <MessageModal
      title={title}
      text={body}
      center
      buttons={[
        {
          label: t('.close'),
          inputLegend: t('.select'),
          gamepadAlias: 'vantal-purchase-error-close',
          onClick: onClose,
        },
      ]}
      onClose={onClose}
    />
  )
})
