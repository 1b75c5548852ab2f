/*
 * Decides what an online tab of the play screen shows. The hook gathers device, account, sign-in,
 * developer and world list facts into one set of circumstances, and an ordered table of named
 * conditions is searched for the first that holds. The order of that table is the order of
 * precedence: a player who is both offline and banned is told of being offline. The names in the
 * table also make up the type of the result.
 */
import type { Platform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { some } from '@pallix/gameface-hacks'
import { createStaticFacet, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  DenyReason,
  developerOptionsFacet,
  FeatureFlag,
  thirdPartyWorldListFacet,
  useFeatureFlag,
  userAccountFacet,
  VantalsCompatibility,
  vantalsListSharedFacet,
  type UserAccountFacet,
} from '@vanilla/engine'
import { SignInPromptLocation, useShouldShowLoginPrompt } from '@vanilla/ui'
import { halvernGuests, platformGuests } from '../../helper/guests'

/**
 * What the conditions may look at, gathered anew whenever one of the facets changes.
 */
interface Circumstances {
  isOnline: boolean
  platform: Platform
  account: UserAccountFacet
  mustSignIn: boolean
  isPreproduction: boolean
  compatibility: VantalsCompatibility
  /** Where there is nothing to list. */
  isEmpty: boolean
}

/**
 * Makes a condition for one deny reason. Several reasons can be present at once, and then the
 * order of the table decides which is told.
 */
const isDenied =
  (reason: DenyReason) =>
  ({ account }: Circumstances) =>
    some(account.userPermissions.multiplayer.denyReasons, (denied) => denied === reason)

/** What an online tab can show, the first that holds. */
const states = [
  ['offline', ({ isOnline }) => !isOnline],
  [
    'vantals-preprod-no-access',
    ({ isPreproduction, compatibility }) =>
      isPreproduction && compatibility === VantalsCompatibility.UserNotAllowed,
  ],
  ...platformGuests,
  ...halvernGuests,
  ['not-signed-in', ({ mustSignIn }) => mustSignIn],
  ['banned', ({ account }) => account.isBanned],
  ['parental-online-safety', isDenied(DenyReason.ZentroLive_Parental)],
  ['online-safety', isDenied(DenyReason.ZentroLive)],
  ['no-content', ({ isEmpty }) => isEmpty],
  ['content', () => true],
] as const satisfies readonly (readonly [string, (circumstances: Circumstances) => boolean])[]

/**
 * Taken from the first entry of each row, so a row added to the table widens this type by itself.
 */
export type PlayScreenState = (typeof states)[number][0]

/**
 * Used in place of the real compatibility while the Vantals flag is off, so that the preproduction
 * check can't hold.
 */
const compatible = createStaticFacet(VantalsCompatibility.Compatible)

/** What one of the online tabs shows now: its content, or what keeps the player from it. */
export function useGetPlayScreenState(location: SignInPromptLocation): Facet<PlayScreenState> {
  const hasVantals = useFeatureFlag(FeatureFlag.HasVantalsEnabled)
  // Mapped whether or not the flag is on, since hooks have to run in the same order at each
  // render. The choice is made below.
  const compatibility = useFacetMap(
    ({ compatibility }) => compatibility,
    [],
    [useSharedFacet(vantalsListSharedFacet)],
  )
  return useFacetMap(
    (
      { isOnline, platform },
      account,
      mustSignIn,
      { isVantalsPreproductionEnvironment: isPreproduction },
      { thirdPartyWorlds },
      compatibility,
    ) => {
      // Only the servers tab can be empty. A missing list counts as an empty one: null and [] both
      // give true there, [{}] gives false.
      const isEmpty = location === SignInPromptLocation.SERVERS && !thirdPartyWorlds?.length
      const circumstances = {
        ...{ isOnline, platform, account, mustSignIn },
        ...{ isPreproduction, compatibility, isEmpty },
      }
      // The last row always holds; the fallback is there because `find` may return undefined as
      // far as its type goes.
      return states.find(([, holds]) => holds(circumstances))?.[0] ?? 'content'
    },
    [location],
    [
      useSharedFacet(deviceInformationFacet),
      useSharedFacet(userAccountFacet),
      useShouldShowLoginPrompt(location),
      useSharedFacet(developerOptionsFacet),
      useSharedFacet(thirdPartyWorldListFacet),
      // The list of a service that is switched off may never come.
      hasVantals ? compatibility : compatible,
    ],
  )
}
