import type { TranslateKey } from '@pallix/localization'
import { NO_VALUE, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { userAccountFacet, type PlayerProfileEntry } from '@vanilla/engine'
import { isSelfProfile } from '../../hooks'

export interface ProfileOwner {
  profileFacet: Facet<PlayerProfileEntry>
  /** Who was asked for; nobody, where it is the viewer. */
  zuid: Facet<string>
  platformId: Facet<string>
}

/**
 * Says whose screen it is. What is somebody else's has no title until their name is known, and keeps
 * that while it is loaded again: nobody is to see or hear that it is their own.
 */
export const useOwnerTitle = (
  t: TranslateKey,
  { profileFacet, zuid, platformId }: ProfileOwner,
): Facet<string> =>
  useFacetMap(
    (profile, zuid, platformId, { currentZuid }) => {
      const isOwn = profile.loaded
        ? isSelfProfile(profile)
        : platformId === '' && (zuid === '' || zuid === currentZuid)
      if (isOwn) return t('.headerSelf')
      return profile.loaded ? t('.headerOther', [profile.data.displayName]) : NO_VALUE
    },
    [t],
    [profileFacet, zuid, platformId, useSharedFacet(userAccountFacet)],
  )
