/*
 * Looks up a title, a text and a picture by category, and shows them in place of a list without
 * messages. The table holds localization keys, which are translated at render.
 */
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { InboxMessageType } from '@vanilla/engine'
import feedbackIdeas from '../../images/inbox/feedback-ideas.png'
import noInvites from '../../images/inbox/no-invites.png'
import noNews from '../../images/inbox/no-news.png'
import noVantalsNews from '../../images/inbox/no-vantals-news.png'
import styles from './InboxRoute.module.css'

/**
 * EmptyState destructures the entry it finds without a check, so a category added to
 * InboxMessageType needs an entry here too. TROVELPASS shares its picture with VANTALS. A text key
 * is translated only where there is one.
 */
const messages = {
  [InboxMessageType.NEWS]: {
    title: '.emptyMessageTitle',
    text: '.emptyMessageText',
    art: noNews,
  },
  [InboxMessageType.INVITES]: {
    title: '.emptyInvitesTitle',
    text: '.emptyInvitesText',
    art: noInvites,
  },
  [InboxMessageType.VANTALS]: {
    title: '.emptyVantalSubTitle',
    text: '.emptyVantalSubText',
    art: noVantalsNews,
  },
  [InboxMessageType.TROVELPASS]: {
    title: '.emptyTrovelTitle',
    text: '.emptyTrovelText',
    art: noVantalsNews,
  },
  [InboxMessageType.FEEDBACK]: { title: '.feedbackSubTitle', text: '', art: feedbackIdeas },
}

/** Stands where a category has no messages. */
export function EmptyState({ value }: { value: InboxMessageType }) {
  const { t } = useLocalization('InboxRoute')
  const { title, text, art } = messages[value]
  return (
    <EmptyStateMessage
      autofocus
      gamepadIndex={0}
      title={t(title)}
      text={text && t(text)}
      imgSrc={art}
      imgClass={styles.emptyStateArt}
    />
  )
}
