/*
 * Tells the player why joining a friend's server failed, with texts chosen by the result that the
 * game holds. Its button clears that result in the game.
 */
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NO_VALUE, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { networkWorldJoinerFacet } from '@vanilla/engine'
import { MessageModal } from '../../../components/MessageModal'
import { useClear } from '../../../hooks'
import { getTranslationKey } from './getTranslationKey'

/** Up until the player has read why they are not in their friend's world. */
export const JoinFriendServerErrorModal = registerModal(function JoinFriendServerErrorModal() {
  const { t } = useLocalization('FriendsDrawer.joinFriendServerErrorModal')
  // Without a result there is no key, and NO_VALUE keeps the title and the text from being built
  // out of one. Otherwise the key is a prefix shared by both, completed with '.title' and
  // '.message'.
  const key = useFacetMap(
    ({ joinFriendServerResult: result }) => (result == null ? NO_VALUE : getTranslationKey(result)),
    [],
    [useSharedFacet(networkWorldJoinerFacet)],
  )
  return (
    <MessageModal
      title={useFacetMap((key) => t(`${key}.title`), [t], [key])}
      text={useFacetMap((key) => t(`${key}.message`), [t], [key])}
      center
      buttons={[
        {
          label: t('.cancel'),
          onClick: useClear(networkWorldJoinerFacet, (joiner) =>
            joiner.clearJoinFriendServerTaskState(),
          ),
        },
      ]}
    />
  )
})
