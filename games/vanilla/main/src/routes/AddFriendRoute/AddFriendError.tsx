/*
 * Maps an error type to a message with art and, where something can be done, a button. The table
 * holds translation keys and the kind of action, and MessageView turns these into text and click
 * handlers. No error and no value both render nothing, so callers can pass the type on without
 * checking it.
 */
import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import { EmptyStateMessage } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import type { NoValue } from '@pallix/vessa'
import { WebBrowserLink } from '@vanilla/engine'
import { onlineSafetyArts, useMessageArt, type MessageArt } from '../../components/messageArt'
import { useOpenLink } from '../../hooks'
import nobodyFoundSmall from '../../images/friends/nobody-found-small.png'
import nobodyFound from '../../images/friends/nobody-found.png'
import genericErrorSmall from '../../images/messages/generic-error-art-small.png'
import genericError from '../../images/messages/generic-error-art.png'

interface Message {
  title: string
  text: string
  art: MessageArt
  /**
   * Absent when the message has no button, as for a failed search.
   */
  action?: 'try-again' | 'learn-more'
}

/**
 * satisfies checks the entries but keeps their names, from which AddFriendErrorType is derived. A
 * new entry therefore becomes a valid error type by itself.
 */
const messages = {
  LoadError: {
    title: '.loadErrorTitle',
    text: '.loadErrorMessage',
    art: { large: genericError, small: genericErrorSmall, format: 'framed' },
    action: 'try-again',
  },
  SearchError: {
    title: '.searchErrorTitle',
    text: '.searchErrorMessage',
    art: { large: nobodyFound, small: nobodyFoundSmall, format: 'framed' },
  },
  ParentalControlError: {
    title: '.parentalControlBlockTitle',
    text: '.parentalControlBlockMessage',
    art: onlineSafetyArts.parental,
    action: 'learn-more',
  },
  BlockedAddingFriendsError: {
    title: '.blockedAddingFriendsTitle',
    text: '.blockedAddingFriendsMessage',
    art: onlineSafetyArts.online,
    action: 'learn-more',
  },
} satisfies Record<string, Message>

export type AddFriendErrorType = keyof typeof messages | 'NoError'

export interface AddFriendErrorProps {
  errorType: AddFriendErrorType | NoValue
  /** Searches once more. */
  onRetry?: () => void
}

/** Says why there is nobody to add, and what the player can do about it. */
export function AddFriendError({ errorType, onRetry }: AddFriendErrorProps) {
  // The string test rules out a facet without a value, and the second test rules out 'NoError',
  // which has no entry in the table.
  const message: Message | undefined =
    typeof errorType === 'string' && errorType !== 'NoError' ? messages[errorType] : undefined
  return message ? <MessageView {...message} onRetry={onRetry} /> : null
}

function MessageView({
  title,
  text,
  art,
  action,
  onRetry,
}: Message & Pick<AddFriendErrorProps, 'onRetry'>) {
  const { t } = useLocalization('AddFriendError')
  const openHelp = useOpenLink(WebBrowserLink.ParentPermissionHelpPage)
  // Trying again needs both the action and a handler. A 'LoadError' without onRetry falls through
  // to the second test and gets no button, rather than one that does nothing. What remains after
  // that is 'learn-more', which opens the help page.
  const buttons = useMemo(() => {
    if (action === 'try-again' && onRetry) return [{ text: t('.tryAgain'), onClick: onRetry }]
    if (action !== 'learn-more') return []
    return [{ text: t('.learnMore'), imgSrc: IconExternalLink.imgSrc, onClick: openHelp }]
  }, [t, action, onRetry, openHelp])
  return (
    <EmptyStateMessage title={t(title)} text={t(text)} buttons={buttons} {...useMessageArt(art)} />
  )
}
