import {
  isNintendoPlatform,
  isPlaystationPlatform,
  type Platform,
} from '@pallix/device-information'
import type { UserAccountFacet } from '@vanilla/engine'

interface Player {
  account: UserAccountFacet
  platform: Platform
}

type Guests = readonly (readonly [string, (player: Player) => boolean])[]

/** Players of a console who have not signed in to its network. */
export const platformGuests = [
  [
    'platform-guest-nintendo',
    ({ account, platform }) => !account.isSignedInPlatformNetwork && isNintendoPlatform(platform),
  ],
  [
    'platform-guest-playstation',
    ({ account, platform }) =>
      !account.isSignedInPlatformNetwork && isPlaystationPlatform(platform),
  ],
] as const satisfies Guests

/** Those who lack the account with which they play with people on other devices. */
export const halvernGuests = [
  [
    'hva-guest-nintendo',
    ({ account, platform }) =>
      !account.isLoggedInWithHalvernAccount && isNintendoPlatform(platform),
  ],
  [
    'hva-guest-playstation',
    ({ account, platform }) =>
      !account.isLoggedInWithHalvernAccount && isPlaystationPlatform(platform),
  ],
] as const satisfies Guests
