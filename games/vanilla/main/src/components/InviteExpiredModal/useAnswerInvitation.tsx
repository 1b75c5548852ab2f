import {
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { inboxSharedFacet, InvitationStatus, type InboxMessage } from '@vanilla/engine'
import { useActOnce } from '../../hooks'
import { InviteExpiredModal } from './InviteExpiredModal'

const { ACCEPTED, EXPIRED } = InvitationStatus

/**
 * Answers an invitation, once until the game has taken note of it. Who accepts one that no longer
 * holds is told so: the dialog is to be drawn for as long as the message is.
 */
export function useAnswerInvitation(message: Facet<InboxMessage>) {
  const status = useFacetMap(({ invStatus }) => invStatus, [], [message])
  const answerOnce = useActOnce(status)
  const [hasAccepted, setHasAccepted] = useFacetState(false)
  const answer = useFacetCallback(
    (inbox, { instanceId }) =>
      (status: InvitationStatus, onAnswer?: () => void) =>
        answerOnce(() => {
          setHasAccepted(status === ACCEPTED)
          inbox.setInvitationStatus(instanceId, status)
          onAnswer?.()
        }),
    [answerOnce, setHasAccepted],
    [useSharedFacet(inboxSharedFacet), message],
  )
  const isTooLate = useFacetMap(
    (hasAccepted, status) => hasAccepted && status === EXPIRED,
    [],
    [hasAccepted, status],
  )
  const expiredModal = (
    <Mount when={isTooLate}>
      <InviteExpiredModal.Component item={message} onClose={() => setHasAccepted(false)} />
    </Mount>
  )
  return { answer, expiredModal }
}
