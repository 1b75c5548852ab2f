/*
 * Two modals for fetching a world from the cloud, one while it runs and one for when it has
 * failed. WorldStartProgress picks between them by syncWorldTaskState, and a single state cannot
 * be both. The first offers no button of its own, while the second resets that state through the
 * cloud facet.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { worldCloudSyncFacet } from '@vanilla/engine'
import { WaitingModal } from '@vanilla/ui'
import { useClear } from '../../hooks'
import { MessageModal } from '../MessageModal'

/** Up while a world is fetched from the cloud. */
export const CloudSyncWorldProgressModal = registerModal(function CloudSyncWorldProgressModal() {
  const { t } = useLocalization('PlayScreen.cloudSyncWorldProgressModal')
  return (
    <WaitingModal
      title={t('.title')}
      contentAlias="cloud-sync-world-progress-content-focus"
      closeAlias="cloud-sync-world-progress-close-focus"
    >
      <Modal.Spinner />
    </WaitingModal>
  )
})

/** The world could not be fetched, so it was neither started nor opened. */
export const CloudSyncWorldConnectionErrorModal = registerModal(
  function CloudSyncWorldConnectionErrorModal() {
    const { t } = useLocalization('PlayScreen.cloudSyncWorldConnectionError')
    // Button, close and a click beside the modal all lead here, so the failed state is not left
    // standing by any of them.
    const clear = useClear(worldCloudSyncFacet, (cloud) => cloud.clearSyncWorldTaskState())
    return (
      <MessageModal
        title={t('.title')}
        text={t('.text')}
        center
        buttons={[
          {
            label: t('.close'),
            gamepadAlias: 'pop-up-modal-cloudSyncWorldConnectionError',
            onClick: clear,
          },
        ]}
        onClose={clear}
        onOverlayClick={clear}
      />
    )
  },
)
