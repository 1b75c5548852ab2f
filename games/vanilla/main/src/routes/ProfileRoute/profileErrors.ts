import { deviceInformationFacet } from '@pallix/engine'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  DenyReason,
  playerPrivacyFacet,
  ProfileError,
  userAccountFacet,
  type PlayerPrivacyFacet,
  type PlayerProfile,
  type PlayerProfileEntry,
  type UserAccountFacet,
} from '@vanilla/engine'
import { isPlatformProfile, isSelfProfile } from '../../hooks'

/** Why there is nothing to show of a player at all. The first reason that holds counts. */
export function useRouteError(profile: Facet<PlayerProfileEntry>): Facet<ProfileError> {
  return useFacetMap(
    ({ isOnline }, { isLoggedInWithHalvernAccount }, profile) => {
      if (!isOnline) return ProfileError.NoInternet
      if (!isLoggedInWithHalvernAccount && !isSelfProfile(profile) && !isPlatformProfile(profile)) {
        return ProfileError.NotLoggedInWithHVA
      }
      return profile.error === ProfileError.UserNotFound ? profile.error : ProfileError.None
    },
    [],
    [useSharedFacet(deviceInformationFacet), useSharedFacet(userAccountFacet), profile],
  )
}

/** Why there is nothing to show but the player's card. */
function getContentError(
  profile: PlayerProfileEntry,
  privacy: PlayerPrivacyFacet,
  { isLoggedInWithHalvernAccount, userPermissions, currentZuid }: UserAccountFacet,
  zuid = '',
): ProfileError {
  // While it loads, only the id that was asked for tells whose it is.
  const isSelf = profile.loaded ? isSelfProfile(profile) : zuid === currentZuid
  const isPlatform = isPlatformProfile(profile)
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
}

export const useContentError = (
  profile: Facet<PlayerProfileEntry>,
  zuid: Facet<string>,
): Facet<ProfileError> =>
  useFacetMap(
    getContentError,
    [],
    [profile, useSharedFacet(playerPrivacyFacet), useSharedFacet(userAccountFacet), zuid],
  )

/**
 * The player, once all of them is there to be seen. Reports ask for it when they are made: what a facet
 * has worked out from the same news may come a moment later.
 */
export function getShownPlayer(
  ...records: Parameters<typeof getContentError>
): PlayerProfile | undefined {
  const [profile, privacy] = records
  const isShown = privacy.loaded && getContentError(...records) === ProfileError.None
  return profile.loaded && isShown ? profile.data : undefined
}

/** Whether it is still to be found out if the player lets others see the profile. */
export function useIsPrivacyLoading(
  profile: Facet<PlayerProfileEntry>,
  zuid: Facet<string>,
): Facet<boolean> {
  return useFacetMap(
    ({ isLoggedInWithHalvernAccount }, privacy, profile, zuid) =>
      zuid !== '' &&
      isLoggedInWithHalvernAccount &&
      !isSelfProfile(profile) &&
      !isPlatformProfile(profile) &&
      !privacy.loaded,
    [],
    [useSharedFacet(userAccountFacet), useSharedFacet(playerPrivacyFacet), profile, zuid],
  )
}
