/*
 * Builds a two-button confirmation whose wording depends on whether the game is a beta build. The
 * build settings come as a facet and are unwrapped, because the title, the message and both button
 * labels are chosen from that one flag. What confirming and closing do is left to the two
 * callbacks.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { buildSettingsFacet } from '@vanilla/engine'
import { MessageModal } from '../MessageModal'

export interface VantalsPreviewCreateModalProps {
  onConfirm: () => void
  onClose: () => void
}

/** Asks before a preview server is made from a subscription. */
export const VantalsPreviewCreateModal = registerModal(function VantalsPreviewCreateModal({
  onConfirm,
  onClose,
}: VantalsPreviewCreateModalProps) {
  const { t } = useLocalization('VantalsPreviews.create')
  const isBeta = useFacetUnwrap(
    useFacetMap(({ isBetaBuild }) => isBetaBuild, [], [useSharedFacet(buildSettingsFacet)]),
  )
  // Nothing is drawn until the flag is known, so no wording is picked on a guess.
  if (isBeta === NO_VALUE) return null
  // Used twice: as the heading and as the label of the confirming button.
  const title = t(isBeta ? '.titleAndButtonLabel.beta' : '.titleAndButtonLabel.preview')
  return (
    <MessageModal
      title={title}
      text={t(isBeta ? '.message.beta' : '.message.preview')}
      center
      buttons={[
        {
          label: title,
          inputLegend: t('.select'),
          variant: 'primary',
          waitsToBeRead: true,
          onClick: onConfirm,
        },
        {
          label: t(isBeta ? '.cancel.beta' : '.cancel.preview'),
          inputLegend: t('.select'),
          gamepadAlias: 'vantal-preview-create-preview-vantal-close',
          onClick: onClose,
        },
      ]}
      onClose={onClose}
    />
  )
})
