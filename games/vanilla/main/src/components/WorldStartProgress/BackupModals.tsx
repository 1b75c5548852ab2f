/*
 * Three modals for the copy that is made of a world before it starts: one to wait with and two for
 * a copy that did not succeed. None of them closes itself. The two failure modals instead call
 * clear on backupThenStartLocalWorld, the same state that WorldStartProgress reads to decide which
 * modal to show. Each way out of them therefore has to go through that call.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { Modal } from '@pallix/ui'
import { NO_VALUE, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { worldStartupFacet } from '@vanilla/engine'
import { WaitingModal } from '@vanilla/ui'
import { MessageModal } from '../MessageModal'
import { storageSettingsPath } from '../../helper/paths'
import { useClear } from '../../hooks'

/** Up while a world is copied before its start. */
export const CopyingWorldModal = registerModal(function CopyingWorldModal() {
  const { t } = useLocalization('PlayScreen.copyingWorldModal')
  return (
    <WaitingModal
      title={t('.title')}
      contentAlias="cwm-modal-content"
      closeAlias="cwm-modal-content-close-focus"
    >
      <Modal.Text center narrationText={t('.body')}>
        {t('.body')}
      </Modal.Text>
      <Modal.Spinner />
    </WaitingModal>
  )
})

/** The copy has no room; the start waits for the player to make some. */
export const InsufficientDiskSpaceModal = registerModal(function InsufficientDiskSpaceModal() {
  const { t } = useLocalization('PlayScreen.insufficientDiskSpaceModal')
  const { push } = useRouterAPI()
  // Shared by both buttons and by onClose, so that turning away from the modal in whatever manner
  // also ends the pending result.
  const clear = useClearBackup()
  return (
    <MessageModal
      title={t('.title')}
      text={t('.body')}
      buttons={[
        {
          label: t('.action'),
          variant: 'primary',
          gamepadAlias: 'pop-up-modal-insufficientDiskSpaceModal',
          onClick: clear,
        },
        {
          label: t('.secondaryAction'),
          // Leaving for the storage settings needs the clear as well: push alone changes the route
          // and does not touch the result that brought this modal up.
          onClick: () => {
            push(storageSettingsPath)
            clear()
          },
        },
      ]}
      onClose={clear}
    />
  )
})

/** The copy failed, for whatever reason: the number is for those who are asked for help. */
export const UnknownErrorModal = registerModal(function UnknownErrorModal() {
  const { t } = useLocalization('PlayScreen.unknownErrorModal')
  const clear = useClearBackup()
  // Follows the startup state, since the result can be absent. In that case the facet has no
  // value, and no text is made with an empty code. WorldStartProgress uses this modal for two
  // results, an incorrect world id and an unknown error, and the number is what tells them apart.
  const errorCode = useFacetMap(
    ({ backupThenStartLocalWorld: { result } }) =>
      result ? t('.errorCode', [String(result.backupResult)]) : NO_VALUE,
    [t],
    [useSharedFacet(worldStartupFacet)],
  )
  return (
    <MessageModal
      title={t('.title')}
      text={[t('.body'), errorCode]}
      center
      buttons={[
        { label: t('.action'), gamepadAlias: 'pop-up-modal-unknown-error', onClick: clear },
      ]}
      onClose={clear}
    />
  )
})

/**
 * Defined below its users, which works because they call it only when they are drawn, after the
 * whole module has run.
 */
const useClearBackup = () =>
  useClear(worldStartupFacet, (startup) => startup.backupThenStartLocalWorld.clear())
