/*
 * Asks whether a missing pack should be downloaded and activated, showing the room it needs and,
 * where the game can tell, the room there is. Nothing is fetched here: accepting closes the modal
 * and hands the pack's id and name to `onAccept`, while cancelling just closes it.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { Modal, Typography } from '@pallix/ui'
import { useFacetCallback, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { MessageModal } from '../../MessageModal'

export interface ResourcePacksDownloadAndActivateModalProps {
  packId: string
  packName: Facet<string>
  /** Empty when the game could not tell. */
  packSize: string
  /** The game knows how much room there is. */
  supportsSizeQuery: Facet<boolean>
  availableSize: Facet<string>
  /**
   * Gets the name as a plain string, though the modal itself is given a facet.
   */
  onAccept: (packId: string, packName: string) => void
}

/** Offers to fetch a pack that the player has activated and that is not on the device. */
export const ResourcePacksDownloadAndActivateModal = registerModal(
  function ResourcePacksDownloadAndActivateModal({
    packId,
    packName,
    packSize,
    supportsSizeQuery,
    availableSize,
    onAccept,
  }: ResourcePacksDownloadAndActivateModalProps) {
    const { t } = useLocalization('CreateNewWorld.packDownloadModal')
    const close = useCloseThisModal()
    // Takes the name as it stands at the click, so a name that changes while the modal is up is
    // passed on in its latest form. The modal closes first, so that anything `onAccept` opens
    // comes after it.
    const download = useFacetCallback(
      (packName) => () => {
        close()
        onAccept(packId, packName)
      },
      [close, onAccept, packId],
      [packName],
    )
    // The needed size is a plain prop and is put into words on each render; the available size is
    // a facet, so its text can follow changes without one.
    const needed = t('.confirmationBodyPackSize', [packSize])
    const available = useFacetMap(
      (size) => t('.confirmationBodyAvailableSize', [size]),
      [t],
      [availableSize],
    )
    // Compared with true because the facet may have no value yet; until it has one, the line with
    // the available room stays out.
    const isRoomKnown = useFacetUnwrap(supportsSizeQuery) === true
    return (
      <MessageModal
        title={t('.confirmationTitle')}
        text={useFacetMap((name) => t('.confirmationBodyActivate', [name]), [t], [packName])}
        buttons={[
          {
            label: t('.confirmationDownloadAndActivateButton'),
            variant: 'primary',
            gamepadAlias: 'rpdl-modal-accept',
            onClick: download,
          },
          { label: t('.confirmationCancelButton'), onClick: close },
        ]}
        onClose={close}
      >
        <Modal.Paragraphs
          spaceBetweenParagraphs={2}
          narrationText={useFacetMap(
            (available) => `${needed}. ${available}`,
            [needed],
            [available],
          )}
        >
          <Typography type="captionLong">{needed}</Typography>
          {isRoomKnown && <Typography type="captionLong">{available}</Typography>}
        </Modal.Paragraphs>
      </MessageModal>
    )
  },
)
