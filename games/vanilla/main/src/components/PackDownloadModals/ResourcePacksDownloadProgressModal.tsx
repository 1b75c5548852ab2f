import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useNarrationEnabled } from '@pallix/narrator'
import { Modal } from '@pallix/ui'
import { useFacetEffect, useFacetMap, type Facet, type FacetProp } from '@pallix/vessa'
import { noop } from 'es-toolkit'

const CLOSE_ALIAS = 'rpdl-modal-close'
const CONTENT_ALIAS = 'rpdl-modal-content'

export interface ResourcePacksDownloadProgressModalProps {
  /** The name of the pack. */
  title: FacetProp<string>
  /** From 0 to 1. */
  percentage: Facet<number>
  /** The pack has arrived and is being unpacked, which cannot be cancelled. */
  isImportingPack: Facet<boolean>
  onCancel?: () => void
}

/** Up while packs are fetched. */
export const ResourcePacksDownloadProgressModal = registerModal(
  function ResourcePacksDownloadProgressModal({
    title,
    percentage,
    isImportingPack,
    onCancel = noop,
  }: ResourcePacksDownloadProgressModalProps) {
    const { t } = useLocalization('CreateNewWorld.packDownloadModal')
    const text = useFacetMap(
      (isImporting) => t(isImporting ? '.importingProgressLabel' : '.downloadingProgressLabel'),
      [t],
      [isImportingPack],
    )
    const setFocusedId = useSetFocusedId()
    const isNarrationEnabled = useNarrationEnabled()
    // The close button has nothing to say any more.
    useFacetEffect(
      (isImporting) => {
        if (isImporting && isNarrationEnabled) setFocusedId(CONTENT_ALIAS)
      },
      [isNarrationEnabled, setFocusedId],
      [isImportingPack],
    )
    return (
      <Modal defaultFocusAlias={CLOSE_ALIAS}>
        <Modal.Header
          onClose={onCancel}
          closeButtonGamepadAlias={CLOSE_ALIAS}
          hideCloseButton={isImportingPack}
        >
          {title}
        </Modal.Header>
        <Modal.Content gamepadAlias={CONTENT_ALIAS}>
          <Modal.Text center narrationText={text}>
            {text}
          </Modal.Text>
          <Modal.Progress percentage={percentage} />
        </Modal.Content>
      </Modal>
    )
  },
)
