import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { JoinServerWorldResult, networkWorldJoinerFacet } from '@vanilla/engine'
import { useLastPresent } from '../../hooks'
import { getTranslationKey, isJoinServerError } from './joinServerErrors'

const CANCEL_ALIAS = 'join-server-error-cancel'

export interface JoinServerErrorModalProps {
  /** Clears the failed joins and takes the dialog away. */
  onClose: () => void
}

/** Tells why a server could not be joined. Its button is the only way out. */
export const JoinServerErrorModal = registerModal(function JoinServerErrorModal({
  onClose,
}: JoinServerErrorModalProps) {
  const { t } = useLocalization('PlayScreen.serverTab.joinServerErrorModal')
  const currentError = useFacetMap(
    ({ joinThirdPartyServerResult, joinExternalServerResult }) =>
      [joinThirdPartyServerResult, joinExternalServerResult].find(isJoinServerError),
    [],
    [useSharedFacet(networkWorldJoinerFacet)],
  )
  const error = useLastPresent(currentError, JoinServerWorldResult.UnknownError)
  const message = useFacetMap((error) => t(`${getTranslationKey(error)}.message`), [t], [error])
  return (
    <Modal defaultFocusAlias={CANCEL_ALIAS}>
      <Modal.Header>
        {useFacetMap((error) => t(`${getTranslationKey(error)}.title`), [t], [error])}
      </Modal.Header>
      <Modal.Content>
        <Modal.Text center gamepadIndex={0} narrationText={message}>
          {message}
        </Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button
          gamepadAlias={CANCEL_ALIAS}
          gamepadIndex={1}
          onClick={onClose}
          inputLegend={t('.cancel')}
        >
          {t('.cancel')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})
