/*
 * Decides which banners stand above a server: at most one about a missing account, and one about a
 * high ping. useMissingAccount reduces the sign-in prompt, the account and the platform to a
 * single key, and signInBanners holds the banner for that key. The ping warning and the spacing
 * are derived from the same key, so banners and gaps change together.
 */
import { isNintendoPlatform, isPlaystationPlatform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useLocalization } from '@pallix/localization'
import { Banner } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { userAccountFacet, WorldPingStatus } from '@vanilla/engine'
import { SignInPromptLocation, useShouldShowLoginPrompt } from '@vanilla/ui'
import { AdaptiveSpacing } from '../../../components/AdaptiveSpacing'
import { AccountAndPlatform, BannerGuestAccount } from '../../../components/BannerGuestAccount'
import { NotLoggedInWarning } from '../../../components/NotLoggedInWarning'
import { useServerDetails } from './useServerDetails'

/** What the player should know before joining: an account that is missing, a slow connection. */
export function ServerNotifications() {
  const { t } = useLocalization('PlayScreen.serverTab.ServerNotifications')
  const missingAccount = useMissingAccount()
  const isPingHigh = useServerDetails(({ pingStatus }) => pingStatus === WorldPingStatus.High)
  // Who has yet to sign in to the game's own account hears nothing of the connection.
  const hasPingWarning = useFacetMap(
    (isPingHigh, missing) => isPingHigh && missing !== 'halvern',
    [],
    [isPingHigh, missingAccount],
  )
  const isAccountMissing = useFacetMap((missing) => missing !== 'none', [], [missingAccount])
  // For the gap between the two banners, while hasAny is for the gap below them. With "nintendo"
  // missing and a high ping, both gaps show; with "halvern" missing, the ping warning is off and
  // just the lower gap remains.
  const hasBoth = useFacetMap(
    (isAccountMissing, hasPingWarning) => isAccountMissing && hasPingWarning,
    [],
    [isAccountMissing, hasPingWarning],
  )
  const hasAny = useFacetMap(
    (isAccountMissing, hasPingWarning) => isAccountMissing || hasPingWarning,
    [],
    [isAccountMissing, hasPingWarning],
  )
  // The banner is looked up by key during render, which takes a plain value and not a facet.
  // Anything but a string is no key of signInBanners, so it shows nothing.
  const missing = useFacetUnwrap(missingAccount)
  return (
    <>
      {typeof missing === 'string' && signInBanners[missing]}
      <Mount when={hasBoth}>
        <Spacing size={2} />
      </Mount>
      <Mount when={hasPingWarning}>
        <Banner role="noticeTint">
          <Banner.Text>{t('.highPingWarning')}</Banner.Text>
        </Banner>
      </Mount>
      <Mount when={hasAny}>
        <AdaptiveSpacing />
      </Mount>
    </>
  )
}

/**
 * The keys also form the return type of useMissingAccount, so a new kind of account must have an
 * entry here before it can be returned. The entry "none" lets that key be looked up like the
 * others and renders nothing.
 */
const signInBanners = {
  halvern: <NotLoggedInWarning location="servers" />,
  playstation: (
    <BannerGuestAccount isServerTab accountAndPlatform={AccountAndPlatform.PlatformPlaystation} />
  ),
  nintendo: (
    <BannerGuestAccount isServerTab accountAndPlatform={AccountAndPlatform.PlatformNintendo} />
  ),
  none: null,
}

/** The first account that the player needs for a server and isn't signed in to. */
const useMissingAccount = () =>
  useFacetMap(
    (mustSignIn, { isSignedInPlatformNetwork }, { platform }): keyof typeof signInBanners => {
      // Comes first, so a player who lacks both accounts is asked for this one, and for the
      // platform's network once the prompt no longer applies.
      if (mustSignIn) return 'halvern'
      if (isSignedInPlatformNetwork) return 'none'
      if (isPlaystationPlatform(platform)) return 'playstation'
      // On platforms other than PlayStation and Nintendo the answer is "none", even if the player
      // isn't signed in to a platform network.
      return isNintendoPlatform(platform) ? 'nintendo' : 'none'
    },
    [],
    [
      useShouldShowLoginPrompt(SignInPromptLocation.SERVERS),
      useSharedFacet(userAccountFacet),
      useSharedFacet(deviceInformationFacet),
    ],
  )
