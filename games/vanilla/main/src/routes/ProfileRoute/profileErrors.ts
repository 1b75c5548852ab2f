import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  DenyReason,
  playerPrivacyFacet,
  ProfileError,
  userAccountFacet,
  type PlayerProfileEntry,
} from '@vanilla/engine'
import { useIsPlatformProfile, useIsSelfProfile } from '../../hooks'

/** Why there is nothing to show of a player at all. The first reason that holds counts. */
export function useRouteError(profile: Facet<PlayerProfileEntry>): Facet<ProfileError> {
  return useFacetMap(
    ({ isOnline }, { isLoggedInWithHalvernAccount }, isSelf, isPlatform, { error }) => {
      if (!isOnline) return ProfileError.NoInternet
      if (!isLoggedInWithHalvernAccount && !isSelf && !isPlatform) {
        return ProfileError.NotLoggedInWithHVA
      }
      return error === ProfileError.UserNotFound ? error : ProfileError.None
    },
    [],
    [
      useSharedFacet(deviceInformationFacet),
      useSharedFacet(userAccountFacet),
      useIsSelfProfile(profile),
      useIsPlatformProfile(profile),
      profile,
    ],
  )
}

/** Why there is nothing to show but the player's card. */
export function useContentError(profile: Facet<PlayerProfileEntry>): Facet<ProfileError> {
  return useFacetMap(
    ({ isLoggedInWithHalvernAccount, userPermissions }, privacy, isSelf, isPlatform) => {
      if (isLoggedInWithHalvernAccount && !isSelf && isPlatform) {
        return ProfileError.LoggedInWithHVAButPlatformProfile
      }
      if (!isLoggedInWithHalvernAccount && (isSelf || isPlatform)) {
        return ProfileError.NotLoggedInWithHVA
      }
      if (privacy.loaded && !privacy.data.viewTargetProfile) {
        return ProfileError.NotAllowedToViewProfilesAdult
      }
      const { allowed, denyReasons } = userPermissions.viewProfiles
      if (allowed || isSelf) return ProfileError.None
      return Array.from(denyReasons).includes(DenyReason.ZentroLive_Parental)
        ? ProfileError.NotAllowedToViewProfilesChild
        : ProfileError.NotAllowedToViewProfilesAdult
    },
    [],
    [
      useSharedFacet(userAccountFacet),
      useSharedFacet(playerPrivacyFacet),
      useIsSelfProfile(profile),
      useIsPlatformProfile(profile),
    ],
  )
}

/** Whether it is still to be found out if the player lets others see the profile. */
export function useIsPrivacyLoading(
  profile: Facet<PlayerProfileEntry>,
  zuid: Facet<string>,
): Facet<boolean> {
  return useFacetMap(
    ({ isLoggedInWithHalvernAccount }, privacy, isSelf, isPlatform, zuid) =>
      zuid !== '' && isLoggedInWithHalvernAccount && !isSelf && !isPlatform && !privacy.loaded,
    [],
    [
      useSharedFacet(userAccountFacet),
      useSharedFacet(playerPrivacyFacet),
      useIsSelfProfile(profile),
      useIsPlatformProfile(profile),
      zuid,
    ],
  )
}
