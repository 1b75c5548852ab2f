/*
 * Holds two dialogs of the server form: one explains an error that the game has returned, the
 * other asks before a server is deleted. Neither performs an operation itself; they only close and
 * call back. The error arrives as a facet, so its text follows the value without new props.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useFacetMap, type Facet } from '@pallix/vessa'
import { ExternalServerWorldOperationError } from '@vanilla/engine'
import { MessageModal } from '../../components/MessageModal'
import { useLastPresent } from '../../hooks'

const { AddressIsEmpty, InvalidPortNumber, NameIsEmpty, UnknownError } =
  ExternalServerWorldOperationError

/**
 * Partial on purpose of the lookup below: an error without an entry here, such as UnknownError,
 * gets '.genericError'.
 */
const errorTexts: Partial<Record<ExternalServerWorldOperationError, string>> = {
  [NameIsEmpty]: '.nameError',
  [AddressIsEmpty]: '.addressError',
  [InvalidPortNumber]: '.portError',
}

export interface ExternalServerErrorModalProps {
  /**
   * In useServerOperations such an error starts as null, is set by finish and returns to null
   * through forgetError.
   */
  externalServerWorldError: Facet<ExternalServerWorldOperationError | null>
  onClose: () => void
}

/** Tells why the game has refused what stands in the form. */
export const ExternalServerErrorModal = registerModal(function ExternalServerErrorModal({
  externalServerWorldError,
  onClose,
}: ExternalServerErrorModalProps) {
  const { t } = useLocalization('PlayScreen.serverTab.addServerError')
  // The facet can hold null, yet the text below needs an error to look up. UnknownError is passed
  // for the case that there has been none.
  const error = useLastPresent(externalServerWorldError, UnknownError)
  return (
    <MessageModal
      title={t('.title')}
      text={useFacetMap((error) => t(errorTexts[error] ?? '.genericError'), [t], [error])}
      center
      buttons={[
        {
          label: t('.closeButton'),
          gamepadAlias: 'pop-up-modal-AddServerErrorModal',
          onClick: onClose,
        },
      ]}
      onClose={onClose}
    />
  )
})

export interface ConfirmDeletionModalProps {
  onDeleteServer: () => void
  onClose: () => void
}

export const ConfirmDeletionModal = registerModal(function ConfirmDeletionModal({
  onDeleteServer,
  onClose,
}: ConfirmDeletionModalProps) {
  const { t } = useLocalization('PlayScreen.serverTab.confirmDeletion')
  return (
    <MessageModal
      title={t('.title')}
      text={t('.message')}
      center
      buttons={[
        { label: t('.goBackButton'), gamepadAlias: 'go-back-server-modal', onClick: onClose },
        {
          label: t('.deleteButton'),
          inputLegend: t('.deleteButtonInputLegend'),
          variant: 'destructive',
          // The modal closes before the deletion runs, because a successful removal in
          // useServerOperations also navigates back.
          onClick: () => {
            onClose()
            onDeleteServer()
          },
        },
      ]}
      onClose={onClose}
    />
  )
})
