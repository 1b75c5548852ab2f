/*
 * Watches both kinds of server join for a failed result and words it for the player. The result is
 * turned into a translation key, which gives the title and the message. The button only calls
 * onClose, and clearing the results is left to the owner.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { JoinServerWorldResult, networkWorldJoinerFacet } from '@vanilla/engine'
import { useLastPresent } from '../../hooks'
import { MessageModal } from '../MessageModal'
import { getTranslationKey, isJoinServerError } from './joinServerErrors'

export interface JoinServerErrorModalProps {
  /** Clears the failed joins and takes the dialog away. */
  onClose: () => void
}

/** Tells why a server could not be joined. Its button is the only way out. */
export const JoinServerErrorModal = registerModal(function JoinServerErrorModal({
  onClose,
}: JoinServerErrorModalProps) {
  const { t } = useLocalization('PlayScreen.serverTab.joinServerErrorModal')
  // The third-party result goes first if both have failed. If it is OK and the external one is
  // NoInternetError, the latter is found; if neither is an error, this is undefined.
  const currentError = useFacetMap(
    ({ joinThirdPartyServerResult, joinExternalServerResult }) =>
      [joinThirdPartyServerResult, joinExternalServerResult].find(isJoinServerError),
    [],
    [useSharedFacet(networkWorldJoinerFacet)],
  )
  // The texts follow this value and not currentError, which becomes undefined once the results are
  // cleared.
  const error = useLastPresent(currentError, JoinServerWorldResult.UnknownError)
  return (
    <MessageModal
      title={useFacetMap((error) => t(`${getTranslationKey(error)}.title`), [t], [error])}
      text={useFacetMap((error) => t(`${getTranslationKey(error)}.message`), [t], [error])}
      center
      buttons={[
        { label: t('.cancel'), gamepadAlias: 'join-server-error-cancel', onClick: onClose },
      ]}
    />
  )
})
