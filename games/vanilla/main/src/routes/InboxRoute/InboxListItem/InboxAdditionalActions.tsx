/*
 * Chooses a row's side buttons from the state of its message, and gives each its caption,
 * narration and telemetry. A pending invitation gets accept and reject, which share one answer
 * function. Other messages get delete, preceded by a play button if they are accepted invitations
 * to a hosted world. The positions that are narrated count the row's main action as the first
 * button, so they have to agree with countButtons.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { ListItem, Typography } from '@pallix/ui'
import { IconArrowForwardWhite, IconCheckWhite, IconCrossWhite, IconDelete } from '@pallix/ui-icons'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import { InvitationStatus, type InboxMessage } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import type { ComponentType } from 'react'
import { useAnswerInvitation } from '../../../components/InviteExpiredModal'
import { usePlayScreenTab } from '../../../hooks'
import { DeleteInboxMessageModal } from './DeleteInboxMessageModal'
import {
  countButtons,
  isAcceptedVantal,
  isPendingInvitation,
  messageTelemetryDetails,
} from './messageState'

interface ActionProps {
  item: Facet<InboxMessage>
}

/** The buttons that a message calls for: answers to an invitation, the way to its world, deletion. */
export function InboxAdditionalActions({ item }: ActionProps) {
  // Pending needs the status NONE, and an accepted Vantal needs ACCEPTED or JOIN, so the answers
  // and the play button don't stand together. Deletion is offered only once an invitation is no
  // longer pending.
  const isPending = useFacetMap(isPendingInvitation, [], [item])
  // Called once for both buttons. The modal stands outside the Mount, so it doesn't go away with
  // the buttons when the invitation stops being pending.
  const { answer, expiredModal } = useAnswerInvitation(item)
  return (
    <>
      {expiredModal}
      <Mount when={isPending}>
        <AcceptButton item={item} answer={answer} />
        <RejectButton item={item} answer={answer} />
      </Mount>
      <Mount when={useFacetMap(isAcceptedVantal, [], [item])}>
        <PlayButton item={item} />
      </Mount>
      <Mount when={isPending} condition={false}>
        <DeleteButton item={item} />
      </Mount>
    </>
  )
}

interface AnswerProps extends ActionProps {
  answer: ReturnType<typeof useAnswerInvitation>['answer']
}

/**
 * Narrated as button 2 of 3: the main action comes before it and reject after it. The numbers are
 * fixed because this button is mounted only for pending invitations, for which countButtons gives
 * 3.
 */
function AcceptButton({ item, answer }: AnswerProps) {
  const { t } = useLocalization('InboxListItem')
  const { t: narrate } = useLocalization('InboxListItem.narration')
  // The report is handed to answer as a callback instead of being sent on the click itself.
  const reportAction = useReportAction(item)
  return (
    <SideButton
      Icon={IconCheckWhite}
      caption={t('.accept')}
      narrate={() => joinNarration(narrate('.accept'), narrate('.buttonSiblings', ['2', '3']))}
      onClick={() => answer(InvitationStatus.ACCEPTED, () => reportAction('AcceptInvite'))}
    />
  )
}

/**
 * Last in the row of a pending invitation, hence 3 of 3. If a button is added or moved, the fixed
 * numbers here and in AcceptButton have to change with it.
 */
function RejectButton({ item, answer }: AnswerProps) {
  const { t } = useLocalization('InboxListItem')
  const { t: narrate } = useLocalization('InboxListItem.narration')
  const reportAction = useReportAction(item)
  return (
    <SideButton
      Icon={IconCrossWhite}
      caption={t('.reject')}
      narrate={() => joinNarration(narrate('.reject'), narrate('.buttonSiblings', ['3', '3']))}
      waitsToBeRead
      onClick={() => answer(InvitationStatus.REJECTED, () => reportAction('RejectInvite'))}
    />
  )
}

function PlayButton({ item }: ActionProps) {
  const { t } = useLocalization('InboxListItem')
  const { t: narrate } = useLocalization('InboxListItem.narration')
  const { push } = useRouterAPI()
  const reportAction = useReportAction(item)
  // The path depends on the world id of the message, so the callback is derived from the facet
  // that usePlayScreenTab gives for it. The click navigates first and then reports.
  const openWorld = useFacetCallback(
    (path) => () => {
      push(path)
      reportAction('Vantals')
    },
    [push, reportAction],
    [usePlayScreenTab(useFacetMap(({ worldId }) => worldId, [], [item]))],
  )
  // The play button is 2 of 3, because the delete button follows it.
  return (
    <SideButton
      Icon={IconArrowForwardWhite}
      caption={t('.vantals')}
      narrate={() => joinNarration(t('.vantals'), narrate('.buttonSiblings', ['2', '3']))}
      onClick={openWorld}
    />
  )
}

function DeleteButton({ item }: ActionProps) {
  const { t } = useLocalization('InboxListItem')
  const { t: narrate } = useLocalization('InboxListItem.narration')
  const question = DeleteInboxMessageModal.useModal()
  // Each delete button has its own modal state, and the modal is mounted only while it is visible.
  const narrateDeletion = useFacetCallback(
    (message) => () => {
      // Deletion comes last, so its position equals the count. For a news message that is 2 of 2,
      // for an accepted Vantal 3 of 3, with the play button between.
      const count = countButtons(message)
      return joinNarration(narrate('.delete'), narrate('.buttonSiblings', [count, count]))
    },
    [narrate],
    [item],
    '',
  )
  return (
    <>
      <SideButton
        Icon={IconDelete}
        caption={t('.delete')}
        narrate={narrateDeletion}
        onClick={question.show}
      />
      <Mount when={question.isVisible}>
        <DeleteInboxMessageModal.Component item={item} onClose={question.hide} />
      </Mount>
    </>
  )
}

/**
 * Gives a function that reports an action on the message that the facet holds. The prefix is added
 * here, so callers pass only the last part: AcceptInvite is reported as
 * MessageAction_AcceptInvite.
 */
function useReportAction(item: Facet<InboxMessage>) {
  const reportButton = useButtonTelemetry()
  return useFacetCallback(
    (message) => (action: string) => {
      reportButton({
        screen: 'Inbox',
        button: `MessageAction_${action}`,
        details: messageTelemetryDetails(message),
      })
    },
    [reportButton],
    [item],
  )
}

/**
 * The narration is a function, so its text is put together when it is asked for, not at each
 * render. The caption is used both as the visible label and as the input legend.
 */
interface SideButtonProps {
  Icon: ComponentType
  caption: string
  narrate: () => string
  waitsToBeRead?: boolean
  onClick: () => void
}

/**
 * The rest of the props, onClick and waitsToBeRead, go on to the list item's action unchanged.
 */
const SideButton = ({ Icon, caption, narrate, ...props }: SideButtonProps) => (
  <ListItem.AdditionalAction {...props} inputLegend={caption} getNarrationText={narrate}>
    <Icon />
    <Spacing size={1} />
    <Typography type="captionTiny">
      <EllipsisPrimitive>{caption}</EllipsisPrimitive>
    </Typography>
  </ListItem.AdditionalAction>
)
