/*
 * Draws the main part of a row: an unread badge, title, sender, date and status tag. A click
 * reports the view, marks the message as read where that applies, and opens its details. The
 * narration is built separately from the same message, since it also tells the category, the
 * answer and the number of buttons. What counts as unread or answered is decided in messageState,
 * which the side buttons use as well.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useRouterAPI } from '@pallix/router'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Badge, ListItem, Typography } from '@pallix/ui'
import { EllipsisPrimitive, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  categoryDataToStringValue,
  InboxMessageType,
  inboxSharedFacet,
  type InboxMessage,
} from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { inboxMessagePath } from '../../../helper/paths'
import styles from '../InboxRoute.module.css'
import { countButtons, getAnswer, hasUnreadMark, messageTelemetryDetails } from './messageState'
import { StatusTag } from './StatusTag'

/** What the message is about. Opens it, and marks it as read. */
export function InboxListItemAction({ item }: { item: Facet<InboxMessage> }) {
  const { t } = useLocalization('InboxListItem')
  const { dimmer } = useSemanticVariants()
  // Invitations show no date, only their status tag if they have one.
  const isDated = useFacetMap(
    ({ announcementType }) => announcementType !== InboxMessageType.INVITES,
    [],
    [item],
  )
  return (
    <ListItem.Action
      onClick={useViewMessage(item)}
      inputLegend={t('.view')}
      getNarrationText={useNarration(item)}
    >
      <Mount when={useFacetMap(hasUnreadMark, [], [item])}>
        <Spacing size={2} />
        <ListItem.Cell>
          <Badge />
        </ListItem.Cell>
        <Spacing size={1} />
      </Mount>
      <div className={styles.message}>
        <ListItem.Main>
          <Typography type="body">
            <EllipsisPrimitive mayWrap>
              {useFacetMap(({ title }) => title, [], [item])}
            </EllipsisPrimitive>
          </Typography>
          <Typography type="captionShort" variant={dimmer}>
            <EllipsisPrimitive>{useFacetMap(({ sender }) => sender, [], [item])}</EllipsisPrimitive>
          </Typography>
        </ListItem.Main>
        <ListItem.Cell>
          <Mount when={isDated}>
            <Typography type="body" variant={dimmer}>
              <EllipsisPrimitive>
                {useFacetMap(({ dateString }) => dateString, [], [item])}
              </EllipsisPrimitive>
            </Typography>
          </Mount>
          <StatusTag invite={item} />
        </ListItem.Cell>
      </div>
      <Spacing size={1} />
    </ListItem.Action>
  )
}

function useViewMessage(item: Facet<InboxMessage>) {
  const { push } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  return useFacetCallback(
    (message, inbox) => () => {
      // Two ids are in use: the engine and the path take instanceId, while the telemetry details
      // carry id.
      const { instanceId, read, announcementType } = message
      // Reported before the message is marked as read, so messageRead tells how it stood when the
      // player opened it. A first view of a news message is reported as false.
      reportButton({
        screen: 'Inbox',
        button: 'MessageAction_View',
        details: messageTelemetryDetails(message),
      })
      // Invitations stay new until they are answered.
      if (!read && announcementType !== InboxMessageType.INVITES)
        inbox.setNotificationRead(instanceId)
      // Opening happens in every case, also for invitations and for messages that were read
      // before.
      push(inboxMessagePath(instanceId))
    },
    [push, reportButton],
    [item, useSharedFacet(inboxSharedFacet)],
  )
}

/**
 * Tells category, answer, title, read state, sender and position, in this order. Category, answer
 * and sender may be missing, and their texts are looked up only if they are there.
 */
function useNarration(item: Facet<InboxMessage>) {
  const { t } = useLocalization('InboxListItem.narration')
  const { t: tCategory } = useLocalization('InboxRoute')
  return useFacetCallback(
    (message) => () => {
      const { announcementType, title, read, sender } = message
      const category = categoryDataToStringValue(announcementType)
      // The label of an answer is a key of InboxRoute, where StatusTag looks it up too, so it
      // needs tCategory and not t.
      const answer = getAnswer(message)
      // The main action is button 1, and countButtons gives the total: 1 of 3 for a pending
      // invitation, 1 of 2 for plain news.
      return joinNarration(
        category && tCategory(`.${category}`),
        answer && tCategory(answer.label),
        title,
        t(read ? '.readPost' : '.unreadPost'),
        sender && t('.postedBy', [sender]),
        t('.buttonSiblings', ['1', countButtons(message)]),
      )
    },
    [t, tCategory],
    [item],
    '',
  )
}
