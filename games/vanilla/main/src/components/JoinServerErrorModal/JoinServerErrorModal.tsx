import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { Button, Modal } from '@pallix/ui'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { JoinServerWorldResult, networkWorldJoinerFacet } from '@vanilla/engine'
import { useLastPresent } from '../../hooks'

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
    <Modal>
      <Modal.Header>
        {useFacetMap((error) => t(`${getTranslationKey(error)}.title`), [t], [error])}
      </Modal.Header>
      <Modal.Content>
        <Modal.Text center gamepadIndex={0} narrationText={message}>
          {message}
        </Modal.Text>
      </Modal.Content>
      <Modal.Buttons>
        <Button gamepadIndex={1} onClick={onClose} inputLegend={t('.cancel')}>
          {t('.cancel')}
        </Button>
      </Modal.Buttons>
    </Modal>
  )
})

/** While there is no result there is no error either. */
export const isJoinServerError = (
  result: JoinServerWorldResult | null | undefined,
): result is JoinServerWorldResult =>
  result !== null && result !== undefined && result !== JoinServerWorldResult.OK

/** Most errors share their texts. */
export function getTranslationKey(error: JoinServerWorldResult): string {
  switch (error) {
    case JoinServerWorldResult.NoInternetError:
      return '.NoInternetError'
    case JoinServerWorldResult.ThirdPartyBadIPError:
      return '.ThirdPartyBadIPError'
    default:
      return '.UnknownError'
  }
}
