/*
 * Shows how far a download has come, then switches its text once the packs are being imported.
 * `isImportingPack` drives that whole change: it picks the label, hides the close button, makes
 * cancelling do nothing and, with narration on, moves the focus to the content. The dialog has no
 * way of closing itself when the work is done; whoever shows it takes it down.
 */
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useNarrationEnabled } from '@pallix/narrator'
import { Modal } from '@pallix/ui'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { useStopWaiting } from '@vanilla/ui'

/**
 * Used both as the default focus and as the close button's alias, so the two have to stay the
 * same.
 */
const CLOSE_ALIAS = 'rpdl-modal-close'
const CONTENT_ALIAS = 'rpdl-modal-content'

export interface ResourcePacksDownloadProgressModalProps {
  /** The name of the pack. */
  title: FacetProp<string>
  /** From 0 to 1. */
  percentage: Facet<number>
  /** The pack has arrived and is being unpacked, which cannot be cancelled. */
  isImportingPack: Facet<boolean>
  /**
   * May be left out; it reaches the close button only through `useStopWaiting` and the import
   * check.
   */
  onCancel?: () => void
}

/** Up while packs are fetched. */
export const ResourcePacksDownloadProgressModal = registerModal(
  function ResourcePacksDownloadProgressModal({
    title,
    percentage,
    isImportingPack,
    onCancel,
  }: ResourcePacksDownloadProgressModalProps) {
    const { t } = useLocalization('CreateNewWorld.packDownloadModal')
    const text = useFacetMap(
      (isImporting) => t(isImporting ? '.importingProgressLabel' : '.downloadingProgressLabel'),
      [t],
      [isImportingPack],
    )
    const setFocusedId = useSetFocusedId()
    const isNarrationEnabled = useNarrationEnabled()
    const stop = useStopWaiting(onCancel)
    // Unseen, the close button still holds the focus.
    const cancel = useFacetCallback(
      (isImporting) => () => {
        // Hiding the button is not enough, as it keeps the focus and can still be pressed. During
        // an import such a press ends here without reaching `stop`.
        if (!isImporting) stop()
      },
      [stop],
      [isImportingPack],
    )
    // The close button has nothing to say any more.
    useFacetEffect(
      (isImporting) => {
        // Puts the focus on the content, whose narration text is the import label. Without
        // narration the focus stays where it is. Narration is a dependency too, so switching it on
        // in the middle of an import also moves the focus.
        if (isImporting && isNarrationEnabled) setFocusedId(CONTENT_ALIAS)
      },
      [isNarrationEnabled, setFocusedId],
      [isImportingPack],
    )
    return (
      <Modal defaultFocusAlias={CLOSE_ALIAS}>
        <Modal.Header
          onClose={cancel}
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
