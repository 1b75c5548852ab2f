/*
 * Shares one function for accepting invitations through a context, and keeps the ids of those
 * accepted through it in a state above the rows. Whenever the inbox or those ids change, it looks
 * for an accepted id whose message has expired, and shows a modal for the first one found. Closing
 * the modal drops that id, so that another expired one can have its turn.
 */
import { slice } from '@pallix/gameface-hacks'
import {
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useFacetUnwrap,
  useSharedFacet,
} from '@pallix/vessa'
import { inboxSharedFacet, InvitationStatus, type InboxMessage } from '@vanilla/engine'
import { createContext, useCallback, useContext, type ReactNode } from 'react'
import { InviteExpiredModal } from '../../components/InviteExpiredModal'

type InstanceId = InboxMessage['instanceId']

/**
 * Without a provider above, accepting does nothing and returns false, the same answer as for an
 * invitation that was accepted before.
 */
const acceptContext = createContext<(instanceId: InstanceId) => unknown>(() => false)

/** Accepts an invitation, and returns true, unless that has been done already. */
export const useAcceptInvitation = () => useContext(acceptContext)

/**
 * Remembers which invitations the player has accepted here, and tells when one turns out to be no
 * longer valid. The rows can't remember it: they pass to other messages when the list changes.
 */
export function AcceptedInvitations({ children }: { children?: ReactNode }) {
  // The ids are kept as strings, so both sides of every comparison have to go through String().
  const [accepted, setAccepted] = useFacetState<readonly string[]>([])
  const inbox = useSharedFacet(inboxSharedFacet)
  const accept = useFacetCallback(
    (inbox, accepted) => (instanceId: InstanceId) => {
      // A second call for the same invitation stops here, so the engine is not told twice.
      if (accepted.includes(String(instanceId))) return false
      inbox.setInvitationStatus(instanceId, InvitationStatus.ACCEPTED)
      setAccepted([...accepted, String(instanceId)])
      return true
    },
    [setAccepted],
    [inbox, accepted],
  )
  const forget = useFacetCallback(
    (accepted) => (forgotten: InstanceId) =>
      setAccepted(accepted.filter((instanceId) => instanceId !== String(forgotten))),
    [setAccepted],
    [accepted],
  )
  // Nothing is searched until something has been accepted. An invitation that expires without
  // having been accepted here is passed over.
  const expired = useFacetUnwrap(
    useFacetMap(
      ({ inboxMessages }, accepted) =>
        accepted.length === 0
          ? undefined
          : slice(inboxMessages).find(
              ({ instanceId, invStatus }) =>
                invStatus === InvitationStatus.EXPIRED && accepted.includes(String(instanceId)),
            )?.instanceId,
      [],
      [inbox, accepted],
    ),
  )
  return (
    <acceptContext.Provider value={accept}>
      {children}
      {expired !== undefined && expired !== NO_VALUE && (
        <ExpiredInvitation key={expired} instanceId={expired} onClose={forget} />
      )}
    </acceptContext.Provider>
  )
}

interface ExpiredInvitationProps {
  instanceId: InstanceId
  onClose: (instanceId: InstanceId) => void
}

const ExpiredInvitation = ({ instanceId, onClose }: ExpiredInvitationProps) => (
  <InviteExpiredModal.Component
    instanceId={instanceId}
    onClose={useCallback(() => onClose(instanceId), [onClose, instanceId])}
  />
)
