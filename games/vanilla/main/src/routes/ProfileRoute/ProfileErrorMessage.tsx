/*
 * Turns a ProfileError into a message with a title, a text, a picture and at most one button, and
 * reports the first error it meets. The messages table says what belongs to which error and names
 * the button by its Action, while useButtons knows what each button says and does. MessageView
 * joins the two and drops the link button where the platform has no browser. An error without an
 * entry in the table is reported all the same, unless it is None, but shows nothing.
 */
import { useMemo, useRef } from 'react'
import { isBrowserSupportedPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { EmptyStateMessage, type EmptyStateMessageButton } from '@pallix/ui'
import { IconExternalLink } from '@pallix/ui-icons'
import {
  useFacetEffect,
  useFacetMap,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { ProfileError, WebBrowserLink } from '@vanilla/engine'
import { useFireEventProfileError } from '@vanilla/ui'
import { onlineSafetyArts, useMessageArt, type MessageArt } from '../../components/messageArt'
import { useOpenLink } from '../../hooks'
import genericErrorSmall from '../../images/messages/generic-error-art-small.png'
import genericError from '../../images/messages/generic-error-art.png'
import noInternetSmall from '../../images/messages/no-internet-small.png'
import noInternet from '../../images/messages/no-internet.png'
import nothingToSeeSmall from '../../images/profile/nothing-to-see-small.png'
import nothingToSee from '../../images/profile/nothing-to-see.png'

type Action = 'retry' | 'learn-more' | 'sign-in'

interface Message {
  title: string
  text: string
  art: MessageArt
  action?: Action
}

/**
 * Shared by the adult and the child case, which differ only in their art. Without as const the
 * action would widen to string and no longer fit Action.
 */
const noPermission = {
  title: '.needPermissionErrorTitle',
  text: '.needPermissionErrorMessage',
  action: 'learn-more',
} as const
/**
 * Lacks a text on purpose of its type: an entry that spreads it has to add its own, or it is no
 * complete Message.
 */
const unavailable = {
  title: '.profileUnavailableErrorTitle',
  art: { large: nothingToSee, small: nothingToSeeSmall },
} as const

/**
 * The entries are optional, so the compiler does not complain about a ProfileError that is missing
 * here; it just leads to no message. Titles and texts are localization keys, which are translated
 * on display.
 */
const messages: { [E in ProfileError]?: Message } = {
  [ProfileError.UserNotFound]: {
    title: '.loadErrorTitle',
    text: '.loadErrorMessage',
    art: { large: genericError, small: genericErrorSmall, format: 'framed' },
    action: 'retry',
  },
  [ProfileError.NoInternet]: {
    title: '.loadErrorTitle',
    text: '.noInternetErrorMessage',
    art: { large: noInternet, small: noInternetSmall },
  },
  [ProfileError.NotAllowedToViewProfilesAdult]: { ...noPermission, art: onlineSafetyArts.online },
  [ProfileError.NotAllowedToViewProfilesChild]: { ...noPermission, art: onlineSafetyArts.parental },
  [ProfileError.NotLoggedInWithHVA]: {
    ...unavailable,
    text: '.notLoggedInHVAErrorMessage',
    action: 'sign-in',
  },
  [ProfileError.LoggedInWithHVAButPlatformProfile]: {
    ...unavailable,
    text: '.platformOnlyProfileErrorMessage',
  },
}

export interface ProfileErrorMessageProps {
  errorMessage: Facet<ProfileError>
  /** Whose profile was asked for. */
  zuid: Facet<string>
  /** Only a player who was not found can be looked for again. */
  onRetryLoad: () => void
}

/** Says why a profile can't be shown, and what the player can do about it. */
export function ProfileErrorMessage({ errorMessage, zuid, onRetryLoad }: ProfileErrorMessageProps) {
  const reportError = useFireEventProfileError()
  // A ref, because setting it needs no new render. It lasts until the component is unmounted, so a
  // message that is mounted again can report again.
  const isReported = useRef(false)
  useFacetEffect(
    (error, zuid) => {
      // None does not use up the one report. If the error goes from None to NoInternet and then to
      // UserNotFound, only NoInternet is reported.
      if (isReported.current || error === ProfileError.None) return
      isReported.current = true
      reportError(zuid, error)
    },
    [reportError],
    [errorMessage, zuid],
  )
  const error = useFacetUnwrap(errorMessage)
  // Only a number is looked up, which keeps out whatever else unwrapping may give before there is
  // an error. A check for truth would also turn away a member whose value is 0.
  const message = typeof error === 'number' ? messages[error] : undefined
  return message ? <MessageView {...message} onRetryLoad={onRetryLoad} /> : null
}

function MessageView({
  title,
  text,
  art,
  action,
  onRetryLoad,
}: Message & Pick<ProfileErrorMessageProps, 'onRetryLoad'>) {
  const { t } = useLocalization('ProfileRoute')
  const button = useButtons(onRetryLoad)
  return (
    <EmptyStateMessage
      title={t(title)}
      text={t(text)}
      buttons={useFacetMap(
        ({ platform }) => {
          // Of the three actions only learn-more opens a web page, so only it depends on the
          // platform. Without a browser the message stays and merely loses its button.
          const isPossible = action !== 'learn-more' || isBrowserSupportedPlatform(platform)
          return action && isPossible ? [button[action]] : []
        },
        [action, button],
        [useSharedFacet(deviceInformationFacet)],
      )}
      {...useMessageArt(art)}
    />
  )
}

/**
 * Builds all three buttons whatever the message needs, since hooks may not depend on a condition;
 * the caller picks one by its action.
 */
function useButtons(onRetryLoad: () => void): Record<Action, EmptyStateMessageButton> {
  const { t } = useLocalization('ProfileRoute')
  const { push } = useRouterAPI()
  const openPrivacyPage = useOpenLink(WebBrowserLink.ZentroPrivacyAndOnlineSafety)
  // Keeps the record the same between renders. The list of buttons in MessageView depends on it
  // and would otherwise be derived anew each time.
  return useMemo(
    () => ({
      retry: { text: t('.errorRetryButton'), onClick: onRetryLoad },
      'learn-more': {
        text: t('.learnMoreButton'),
        imgSrc: IconExternalLink.imgSrc,
        onClick: openPrivacyPage,
      },
      'sign-in': {
        text: t('.signInButton'),
        variant: 'primary',
        onClick: () => push('/sign-in?signInSource=ProfileScreen_PallixUI'),
      },
    }),
    [t, push, openPrivacyPage, onRetryLoad],
  )
}
