/*
 * Picks the account notice for the current player from two sources, the account state and the
 * platform. `getMissingAccount` reduces them to a console case or undefined, and the banner maps
 * each outcome to a component.
 */
import {
  isNintendoPlatform,
  isPlaystationPlatform,
  type Platform,
} from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { NO_VALUE, useFacetMap, useFacetUnwrap, useSharedFacet } from '@pallix/vessa'
import { userAccountFacet, type UserAccountFacet } from '@vanilla/engine'
import { AccountAndPlatform, BannerGuestAccount } from '../../../components/BannerGuestAccount'
import { NotLoggedInWarning } from '../../../components/NotLoggedInWarning'

/** Asks for the account that the player still needs, above what the service offers. */
export function VantalsBanner() {
  const missing = useFacetUnwrap(
    useFacetMap(
      getMissingAccount,
      [],
      [useSharedFacet(userAccountFacet), useSharedFacet(deviceInformationFacet)],
    ),
  )
  // `NO_VALUE` and undefined mean different things: the first says that the facets have not
  // delivered yet and renders nothing, the second is a result and leads to `NotLoggedInWarning`.
  if (missing === NO_VALUE) return null
  if (missing === undefined) return <NotLoggedInWarning location="vantals" />
  return <BannerGuestAccount accountAndPlatform={missing} />
}

/** Only a console's players may lack its own account; everybody else signs in to ours. */
function getMissingAccount(
  { isSignedInPlatformNetwork, isLoggedInWithHalvernAccount }: UserAccountFacet,
  { platform }: { platform: Platform },
) {
  // Being signed in to the platform's network settles it before the platform is looked at.
  // Otherwise a Nintendo player with a Halvern account gets `PlatformNintendo`, and one without it
  // `GuestNintendo`; PlayStation follows the same pattern.
  if (isSignedInPlatformNetwork) return undefined
  if (isNintendoPlatform(platform))
    return isLoggedInWithHalvernAccount
      ? AccountAndPlatform.PlatformNintendo
      : AccountAndPlatform.GuestNintendo
  if (isPlaystationPlatform(platform))
    return isLoggedInWithHalvernAccount
      ? AccountAndPlatform.PlatformPlaystation
      : AccountAndPlatform.GuestPlaystation
  return undefined
}
