/*
 * Shows a message with a single closing button, its text chosen by whether the build is a beta.
 * The choice stays inside a facet that goes straight to the modal, so the component returns its
 * title and button without waiting for the build settings.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { buildSettingsFacet } from '@vanilla/engine'
import { MessageModal } from '../MessageModal'

export interface VantalsPreviewSubscriptionNeededModalProps {
  onClose: () => void
}

/** Tells players without a subscription that a preview server is made from one. */
export const VantalsPreviewSubscriptionNeededModal = registerModal(
  function VantalsPreviewSubscriptionNeededModal({
    onClose,
  }: VantalsPreviewSubscriptionNeededModalProps) {
    const { t } = useLocalization('VantalsPreviews.SubscriptionNeeded')
    // The translation function is a dependency, so the text is mapped again if it changes.
    const message = useFacetMap(
      ({ isBetaBuild }) => t(isBetaBuild ? '.message.beta' : '.message.preview'),
      [t],
      [useSharedFacet(buildSettingsFacet)],
    )
    return (
      <MessageModal
        title={t('.title')}
        text={message}
        center
        buttons={[
          {
            label: t('.close'),
            inputLegend: t('.select'),
            gamepadAlias: 'vantal-preview-subscription-needed-close',
            onClick: onClose,
          },
        ]}
        onClose={onClose}
      />
    )
  },
)
