import {
  isNintendoPlatform,
  isPlaystationPlatform,
  type Platform,
} from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { userAccountFacet, type UserAccountFacet } from '@vanilla/engine'

/** What the player must be signed in for. */
export enum SignInPromptLocation {
  SERVERS = 'SERVERS',
  VANTALS = 'VANTALS',
  FRIENDS = 'FRIENDS',
  TEMPLATES = 'TEMPLATES',
}

/** True while the player must sign in before a place can show its content. */
export function useShouldShowLoginPrompt(location: SignInPromptLocation): Facet<boolean> {
  return useFacetMap(
    (account, { platform }) => mustSignIn(location, account, platform),
    [location],
    [useSharedFacet(userAccountFacet), useSharedFacet(deviceInformationFacet)],
  )
}

function mustSignIn(location: SignInPromptLocation, account: UserAccountFacet, platform: Platform) {
  const hasOwnNetwork = isPlaystationPlatform(platform) || isNintendoPlatform(platform)
  if (hasOwnNetwork) {
    // There, players see the console's own friends without another account.
    if (location === SignInPromptLocation.FRIENDS) return false
    if (location === SignInPromptLocation.VANTALS && !account.isSignedInPlatformNetwork) return true
  }
  return !account.isLoggedInWithHalvernAccount
}
