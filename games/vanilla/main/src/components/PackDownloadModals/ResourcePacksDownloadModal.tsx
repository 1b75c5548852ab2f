/*
 * Asks the player to confirm a download, naming the packs with their size and the space available,
 * and reports the answer through two callbacks. Accepting hands back the same world id and pack
 * ids that came in as props. The cancel button and the dialog's own closing share one path,
 * `turnBack`.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { usePropMap, type Facet } from '@pallix/vessa'
import { MessageModal, Paragraphs } from '../MessageModal'

export interface ResourcePacksDownloadModalProps {
  worldId: string
  packIds: readonly string[]
  /** In the same order. */
  packNames: readonly string[]
  /** Empty when the game could not tell. */
  packSizes: string
  /**
   * A facet, unlike `packSizes`, so the figure can change while the dialog is up.
   */
  availableSize: Facet<string>
  onAccept: (worldId: string, packIds: readonly string[]) => void
  /** Called when the player turns back. */
  onClose: () => void
}

/** Offers to fetch what a world needs before it can start. */
export const ResourcePacksDownloadModal = registerModal(function ResourcePacksDownloadModal({
  worldId,
  packIds,
  packNames,
  packSizes,
  availableSize,
  onAccept,
  onClose,
}: ResourcePacksDownloadModalProps) {
  const { t } = useLocalization('CreateNewWorld.packDownloadModal')
  const close = useCloseThisModal()
  // Closes before telling the owner, as accepting does, so whatever the owner opens next comes
  // after this dialog's close.
  const turnBack = () => {
    close()
    onClose()
  }
  const names = packNames.map((name) => `"${name}"`).join(', ')
  // The ids decide between singular and plural while the names fill the text, so both arrays need
  // the same length. Two packs A and B give `"A", "B"` and the plural key.
  const body = packIds.length > 1 ? '.confirmationBodyMultiple' : '.confirmationBody'
  return (
    <MessageModal
      title={t('.confirmationTitleAlt')}
      text={t(body, [names])}
      buttons={[
        {
          label: t('.confirmationDownloadButton'),
          variant: 'primary',
          gamepadAlias: 'rpdl-modal-accept',
          onClick: () => {
            close()
            onAccept(worldId, packIds)
          },
        },
        { label: t('.confirmationCancelButton'), onClick: turnBack },
      ]}
      onClose={turnBack}
    >
      <Paragraphs
        texts={[
          t('.confirmationBodyPackSize', [packSizes]),
          usePropMap((size) => t('.confirmationBodyAvailableSize', [size]), [t], [availableSize]),
        ]}
      />
    </MessageModal>
  )
})
