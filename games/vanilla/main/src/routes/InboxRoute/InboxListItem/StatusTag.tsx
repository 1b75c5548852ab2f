/*
 * Derives the status of a message with getMessageStatus and draws it as a coloured tag, or draws
 * nothing if there is no status.
 */
import { useLocalization } from '@pallix/localization'
import { Tag } from '@pallix/ui'
import { useFacetMap, With, type Facet } from '@pallix/vessa'
import type { InboxMessage } from '@vanilla/engine'
import { getMessageStatus, type MessageStatus } from './messageState'

/** Says what became of an invitation, or when a message ends. */
export const StatusTag = ({ invite }: { invite: Facet<InboxMessage> }) => (
  <With data={useFacetMap(getMessageStatus, [], [invite])}>
    {(status) => <PresentStatus status={status} />}
  </With>
)

/**
 * Kept apart so that its facet is known to hold a status. The days left fill the text of
 * '.endsSoon', for example with 3; the other labels get no parameters.
 */
function PresentStatus({ status }: { status: Facet<MessageStatus> }) {
  const { t } = useLocalization('InboxRoute')
  return (
    <Tag role={useFacetMap(({ role }) => role, [], [status])}>
      {useFacetMap(
        ({ label, daysLeft }) => t(label, daysLeft === undefined ? [] : [daysLeft]),
        [t],
        [status],
      )}
    </Tag>
  )
}
