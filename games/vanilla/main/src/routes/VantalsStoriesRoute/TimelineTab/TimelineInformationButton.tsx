/*
 * Shows an info button that opens a modal about the timeline, from which the player can go on to a
 * page that tells more. The button component owns the visibility and the navigation; the modal
 * only receives two callbacks and the translated texts. It is mounted only while it is visible.
 */
import { registerModal } from '@pallix/modal-manager'
import { useRouterAPI } from '@pallix/router'
import { Button } from '@pallix/ui'
import { IconInfo } from '@pallix/ui-icons'
import { Mount } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { useCallback } from 'react'
import { MessageModal } from '../../../components/MessageModal'
import { timelineInformationPath } from '../../../helper/paths'
import styles from './Timeline.module.css'

interface TimelineInformationModalProps {
  closeModal: () => void
  learnMore: () => void
}

/** Says what the timeline shows, and to whom. */
const TimelineInformationModal = registerModal(function TimelineInformationModal({
  closeModal,
  learnMore,
}: TimelineInformationModalProps) {
  const { t } = useLocalization('VantalsStories.Timeline.Information')
  // The legend comes from the shared modal texts, not from those of the timeline, hence a second
  // lookup under another prefix.
  const select = useLocalization('Modal').t('.select')
  return (
    <MessageModal
      title={t('.title')}
      text={t('.message')}
      onClose={closeModal}
      onOverlayClick={closeModal}
      buttons={[
        {
          label: t('.learnMore'),
          variant: 'primary',
          gamepadAlias: 'timeline-information-learn-more',
          inputLegend: select,
          onClick: learnMore,
        },
        { label: t('.close'), inputLegend: select, onClick: closeModal },
      ]}
    />
  )
})

export function TimelineInformationButton() {
  const { t } = useLocalization('VantalsStories.Timeline')
  const { push } = useRouterAPI()
  const { isVisible, show, hide } = TimelineInformationModal.useModal()
  // Asks the modal to hide before it pushes the route, so that leaving for the other page also
  // ends the modal's visible state. Closing by the overlay or the close button calls `hide` alone
  // and stays on the tab.
  const learnMore = useCallback(() => {
    hide()
    push(timelineInformationPath)
  }, [hide, push])
  return (
    <div className={styles.information}>
      <Button
        Icon={IconInfo}
        inputLegend={useLocalization('Modal').t('.select')}
        narrationPrefix={t('.Information.narrationHint')}
        onClick={show}
      />
      <Mount when={isVisible}>
        <TimelineInformationModal.Component closeModal={hide} learnMore={learnMore} />
      </Mount>
    </div>
  )
}
