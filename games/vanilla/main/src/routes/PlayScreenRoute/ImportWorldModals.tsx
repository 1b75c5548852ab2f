import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Modal } from '@pallix/ui'
import { useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { WorldTransferResult, worldTransferFacet } from '@vanilla/engine'
import { WaitingModal } from '@vanilla/ui'
import { MessageModal } from '../../components/MessageModal'
import { useClear } from '../../hooks'

/** Up while a world file is read; there is no way to stop that. */
export const ImportWorldProgressModal = registerModal(function ImportWorldProgressModal() {
  const { t } = useLocalization('PlayScreen.importWorldProgressModal')
  const progress = useFacetMap(
    ({ importWorld }) => importWorld.progress ?? 0,
    [],
    [useSharedFacet(worldTransferFacet)],
  )
  return (
    <WaitingModal
      title={t('.title')}
      contentAlias="import-world-progress-content-focus"
      closeAlias="import-world-progress-close-focus"
    >
      <Modal.Text center narrationText={t('.body')}>
        {t('.body')}
      </Modal.Text>
      <Modal.Progress percentage={progress} />
    </WaitingModal>
  )
})

/** Up until the player has read that no world came of the file. */
export const ImportWorldErrorModal = registerModal(function ImportWorldErrorModal() {
  const { t } = useLocalization('PlayScreen.importWorldErrorModal')
  const clear = useClearImport()
  return (
    <MessageModal
      title={t('.unknownError.title')}
      text={t('.unknownError.body')}
      center
      buttons={[
        { label: t('.close'), gamepadAlias: 'import-world-error-button-focus', onClick: clear },
      ]}
      onClose={clear}
    />
  )
})

/** The player sees the new world, or has changed their mind: neither needs a word. */
export const hasEndedQuietly = (result: WorldTransferResult) =>
  result === WorldTransferResult.Success || result === WorldTransferResult.InterruptedByUser

/** Makes room for the next import, unless there is a failure to read about. */
export function useOnWorldImportFinishClearResult() {
  const clear = useClearImport()
  useFacetEffect(
    (result) => {
      if (result !== null && hasEndedQuietly(result)) clear()
    },
    [clear],
    [
      useFacetMap(
        ({ importWorld }) => importWorld.result ?? null,
        [],
        [useSharedFacet(worldTransferFacet)],
      ),
    ],
  )
}

const useClearImport = () =>
  useClear(worldTransferFacet, (transfer) => transfer.importWorld.clear())
