import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { NO_VALUE, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { networkWorldJoinerFacet } from '@vanilla/engine'
import { MessageModal } from '../../../components/MessageModal'
import { getTranslationKey } from './getTranslationKey'

/** Up until the player has read why they are not in their friend's world. */
export const JoinFriendServerErrorModal = registerModal(function JoinFriendServerErrorModal() {
  const { t } = useLocalization('FriendsDrawer.joinFriendServerErrorModal')
  const joiner = useSharedFacet(networkWorldJoinerFacet)
  const key = useFacetMap(
    ({ joinFriendServerResult: result }) => (result == null ? NO_VALUE : getTranslationKey(result)),
    [],
    [joiner],
  )
  return (
    <MessageModal
      title={useFacetMap((key) => t(`${key}.title`), [t], [key])}
      text={useFacetMap((key) => t(`${key}.message`), [t], [key])}
      center
      buttons={[
        {
          label: t('.cancel'),
          onClick: useFacetCallback(
            (joiner) => () => joiner.clearJoinFriendServerTaskState(),
            [],
            [joiner],
          ),
        },
      ]}
    />
  )
})
