/*
 * Shows a modal that lists the settings which switch achievements off, under a sentence that fits
 * their number. The messages may come in as a plain value or as a facet. They are wrapped into one
 * facet that feeds both the sentence and the list, so the two cannot disagree. The header, the
 * overlay and the button all end in the same close call.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'
import { useFacetMap, useFacetWrap, type FacetProp } from '@pallix/vessa'

const BACK_ALIAS = 'achievements-disabled-back'

export interface AchievementsDisabledModalProps {
  /** A text for each setting that switches achievements off. */
  achievementsDisabledMessages: FacetProp<readonly string[]>
}

/** Names the settings of a world that keep players from earning achievements there. */
export const AchievementsDisabledModal = registerModal(function AchievementsDisabledModal({
  achievementsDisabledMessages,
}: AchievementsDisabledModalProps) {
  const { t } = useLocalization('AchievementDisabledModal')
  const close = useCloseThisModal()
  const messages = useFacetWrap(achievementsDisabledMessages)
  // Exactly one message picks the singular text. Two or more pick the plural one, and so does an
  // empty list.
  const text = useFacetMap(
    ({ length }) => t(length === 1 ? '.oneSettingMessage' : '.multipleSettingsMessage'),
    [t],
    [messages],
  )
  return (
    <Modal defaultFocusAlias={BACK_ALIAS} onOverlayClick={close}>
      <Modal.Header onClose={close}>{t('.title')}</Modal.Header>
      <Modal.Content>
        <Modal.Text gamepadIndex={0} narrationText={text}>
          {text}
        </Modal.Text>
        <Modal.List gamepadIndex={1} items={messages} />
      </Modal.Content>
      <Modal.Buttons>
        <Button gamepadAlias={BACK_ALIAS} onClick={close} inputLegend={t('.closeInputLegend')}>
          {t('.goBackButtonText')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})
