/*
 * Shows a banner that names the account a console player lacks. The kind of account and console
 * picks an entry from a table, which holds the text and whether the player is a guest. Guests also
 * get a link that reports the press and leads to the sign-in path, while the platform variants
 * show text alone.
 */
import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { Banner } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useButtonTelemetry } from '@vanilla/ui'
import { playScreenSignInPath } from '../../helper/paths'

/** "Guest" is a player without an account of the game's maker, "Platform" one without the console's. */
export enum AccountAndPlatform {
  GuestPlaystation = 0,
  GuestNintendo = 1,
  PlatformPlaystation = 2,
  PlatformNintendo = 3,
}

export interface BannerGuestAccountProps {
  accountAndPlatform?: AccountAndPlatform
  /**
   * Changes the screen named in telemetry, and the word put into the text for the platform
   * variants. Guests read "Vantals" on either tab.
   */
  isServerTab?: boolean
}

/** Names the account that a console's player still needs. */
export function BannerGuestAccount({
  accountAndPlatform = AccountAndPlatform.GuestPlaystation,
  isServerTab = false,
}: BannerGuestAccountProps) {
  const { t } = useLocalization('PlayScreen.guestAccountMessage')
  const { replace } = useRouterAPI()
  const reportButton = useButtonTelemetry()
  const signIn = useCallback(() => {
    // Reported before the navigation, which may take this banner off the screen.
    reportButton({ button: 'SignIn', screen: isServerTab ? 'ServersTab' : 'VantalsTab' })
    // Replaces the current entry in the history, so going back does not return to it.
    replace(playScreenSignInPath)
  }, [reportButton, replace, isServerTab])

  // The table is declared further down, which is fine because it is read only when the component
  // renders, after the module has loaded.
  const { text, isGuest } = variants[accountAndPlatform]
  return (
    <>
      <Spacing size={1} />
      <Banner role="noticeTint">
        <Banner.Text>{t(text, [isServerTab && !isGuest ? 'Servers' : 'Vantals'])}</Banner.Text>
        {isGuest && (
          <>
            <Spacing size={1} />
            <Banner.Link onClick={signIn}>{t('.bannerLogInHalvern')}</Banner.Link>
          </>
        )}
      </Banner>
    </>
  )
}

/**
 * The satisfies clause makes a new enum member without an entry here a type error, so the lookup
 * above cannot miss.
 */
const variants = {
  [AccountAndPlatform.GuestPlaystation]: { text: '.vantalsPlaystationGuest', isGuest: true },
  [AccountAndPlatform.GuestNintendo]: { text: '.vantalsNintendoGuest', isGuest: true },
  [AccountAndPlatform.PlatformPlaystation]: {
    text: '.vantalsNoPlatformAccountPlaystation',
    isGuest: false,
  },
  [AccountAndPlatform.PlatformNintendo]: {
    text: '.vantalsNoPlatformAccountNintendo',
    isGuest: false,
  },
} satisfies Record<AccountAndPlatform, { text: string; isGuest: boolean }>
