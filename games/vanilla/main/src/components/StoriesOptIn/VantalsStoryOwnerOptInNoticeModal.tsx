import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { MessageModal } from '../MessageModal'

export interface VantalsStoryOwnerOptInNoticeModalProps {
  /** Called once the dialog is gone. */
  onNoticeClosed: () => void
}

/** The player has opted in, but a server has no stories before its owner has done so too. */
export const VantalsStoryOwnerOptInNoticeModal = registerModal(
  function VantalsStoryOwnerOptInNoticeModal({
    onNoticeClosed,
  }: VantalsStoryOwnerOptInNoticeModalProps) {
    const { t } = useLocalization('VantalsStories.OptInNoticeModal')
    const { t: tStories } = useLocalization('VantalsStories')
    const closeThis = useCloseThisModal()
    return (
      <MessageModal
        title={t('.title')}
        text={[t('.message.p1'), t('.message.p2')]}
        buttons={[
          {
            label: t('.gotItButton'),
            inputLegend: tStories('.select'),
            gamepadAlias: 'Got-It-Vantals-Stories-Button',
            onClick: () => {
              closeThis()
              onNoticeClosed()
            },
          },
        ]}
      />
    )
  },
)
