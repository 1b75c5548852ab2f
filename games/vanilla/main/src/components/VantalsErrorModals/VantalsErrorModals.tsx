/*
 * Defines the error dialogs of the service, which differ only in their texts and the alias of
 * their button. errorModal builds and registers each one as the module loads; the texts are looked
 * up when a dialog renders.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal, useCloseThisModal } from '@pallix/modal-manager'
import { MessageModal } from '../MessageModal'

export interface VantalsErrorModalProps {
  /** Called once the dialog is gone. */
  onClickClose?: () => void
}

/** What went wrong with the service of hosted servers. */
export const VantalsCannotContactVantalsErrorModal = errorModal({
  title: '.CannotContactVantals.title',
  message: '.CannotContactVantals.message',
  closeAlias: 'vantal-error-cannot-contact-vantals-close',
})
export const VantalsSomethingWentWrongErrorModal = errorModal({
  title: '.somethingWentWrong.title',
  message: '.somethingWentWrong.message',
  closeAlias: 'vantal-error-something-went-wrong-close',
})
export const VantalsPostingCommentFailedErrorModal = errorModal({
  title: '.postingCommentFailed.title',
  message: '.postingCommentFailed.message',
  closeAlias: 'vantal-error-posting-comment-failed',
})
export const VantalsRateLimitErrorModal = errorModal({
  title: '.rateLimitError.title',
  message: '.rateLimitError.message',
  closeAlias: 'vantal-rate-limit-error',
})

/**
 * Title and message are translation keys, not finished texts. They begin with a dot because they
 * are looked up within 'Vantals.ErrorModals'.
 */
interface ErrorTexts {
  title: string
  message: string
  closeAlias: string
}

/**
 * Must remain a function declaration: the constants above call it before this point is reached,
 * which works only because declarations are hoisted.
 */
function errorModal({ title, message, closeAlias }: ErrorTexts) {
  return registerModal(function VantalsErrorModal({ onClickClose }: VantalsErrorModalProps) {
    const { t } = useLocalization('Vantals.ErrorModals')
    const closeThis = useCloseThisModal()
    // Serves both the button and the dialog's own way of closing, so onClickClose is called in
    // either case. It comes after closeThis, so a callback that opens something else does not do
    // so before this dialog was told to close.
    const close = () => {
      closeThis()
      onClickClose?.()
    }
    return (
      <MessageModal
        title={t(title)}
        text={t(message)}
        center
        buttons={[
          {
            label: t('.close'),
            inputLegend: t('.select'),
            gamepadAlias: closeAlias,
            onClick: close,
          },
        ]}
        onClose={close}
      />
    )
  })
}
