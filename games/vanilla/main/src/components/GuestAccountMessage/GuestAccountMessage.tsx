/*
 * Shows a message with a single sign-in button, worded for the console and for the place where it
 * stands. Platform and context together pick a translation key from a table, and the button
 * replaces the current route with the sign-in path. The two tracking events are rendered along
 * with the message, so it counts as finished content.
 */
import { useMemo } from 'react'
import { useLocalization } from '@pallix/localization'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useRouterAPI } from '@pallix/router'
import { EmptyStateMessage } from '@pallix/ui'
import small from '../../images/messages/guest-account-art-small.png'
import large from '../../images/messages/guest-account-art.png'
import { playScreenSignInPath } from '../../helper/paths'
import { useMessageArt } from '../messageArt'

type Context = 'servers' | 'vantals' | 'friendsDrawer'

export interface GuestAccountMessageProps {
  /** "playstation" or "nintendo": the words name the console's own account. */
  platform: string
  /** Where the message stands. */
  context: Context
  narrow?: boolean
  borderless?: boolean
}

/** Asks players who are signed in to their console alone for an account of the game's maker too. */
export function GuestAccountMessage({
  platform,
  context,
  narrow = false,
  borderless = false,
}: GuestAccountMessageProps) {
  const { t } = useLocalization('PlayScreen.guestAccountMessage')
  const { replace } = useRouterAPI()
  // Memoized so that the message gets the same array until the translations or the router function
  // change.
  const buttons = useMemo(() => {
    const text = t('.buttonLogInHalvern')
    const signIn = () => replace(playScreenSignInPath)
    return [{ text, inputLegend: text, variant: 'primary' as const, onClick: signIn }]
  }, [t, replace])
  // 'nintendo' with 'servers' gives '.subtitleNintendoServers'. A platform without an entry gives
  // undefined, and the message then has a title and a button but no text.
  const key = textKeys[platform]?.[context]
  return (
    <>
      <EmptyStateMessage
        title={t('.title')}
        text={key && t(key)}
        buttons={buttons}
        borderless={borderless}
        {...useMessageArt({ large, small }, narrow)}
      />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <RenderTrackingEvent type="meaningful" renderingCompleted />
    </>
  )
}

/**
 * Declared below the component, which works because it is read only on rendering, after the module
 * has run. A new context needs a key under each platform, or the types fail.
 */
const textKeys: Record<string, Record<Context, string> | undefined> = {
  playstation: {
    servers: '.subtitlePlaystationServers',
    vantals: '.subtitlePlaystationVantals',
    friendsDrawer: '.subtitlePlaystationFriends',
  },
  nintendo: {
    servers: '.subtitleNintendoServers',
    vantals: '.subtitleNintendoVantals',
    friendsDrawer: '.subtitleNintendoFriends',
  },
}
