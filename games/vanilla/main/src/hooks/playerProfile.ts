import { Platform } from '@pallix/device-information'
import { deviceInformationFacet } from '@pallix/engine'
import { useRouteQuery, useRouterAPI } from '@pallix/router'
import { NO_VALUE, useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  buildSettingsFacet,
  playerLinkedPlatformProfileFacet,
  playerProfileFacet,
  RelationToCurrentUser,
  userAccountFacet,
  type Loadable,
  type PlayerProfileEntry,
} from '@vanilla/engine'

/** What has loaded. It has no value before, and whoever shows it keeps the last one while it loads again. */
export const useLoadedData = <T>(record: Facet<Loadable<T>>): Facet<T> =>
  useFacetMap((record) => (record.loaded ? record.data : NO_VALUE), [], [record])

/**
 * The profile that a screen shows: the player's own when neither id names anybody else. Somebody who
 * was asked for earlier can still arrive, and does not count.
 */
export function usePlayerProfileFacet(
  zuid: Facet<string>,
  platformId: Facet<string>,
): Facet<PlayerProfileEntry> {
  return useFacetMap(
    ({ currentPlayerProfile, loadedPlayerProfile }, zuid, platformId) => {
      if (zuid === '' && platformId === '') return currentPlayerProfile
      const { loaded, error, data } = loadedPlayerProfile
      const isSomebodyElse = loaded && zuid !== '' && data.zuid !== zuid
      return isSomebodyElse ? { loaded: false, error } : loadedPlayerProfile
    },
    [],
    [useSharedFacet(playerProfileFacet), zuid, platformId],
  )
}

export const useCurrentPlayerProfileFacet = (): Facet<PlayerProfileEntry> =>
  useFacetMap(
    ({ currentPlayerProfile }) => currentPlayerProfile,
    [],
    [useSharedFacet(playerProfileFacet)],
  )

export const isSelfProfile = ({ loaded, data }: PlayerProfileEntry): boolean =>
  loaded && data.relation === RelationToCurrentUser.Self

/** Whether it is an account of a console's own network. */
export const isPlatformProfile = ({ loaded, data }: PlayerProfileEntry): boolean =>
  loaded && data.uuid !== ''

export const useIsSelfProfile = (profile: Facet<PlayerProfileEntry>): Facet<boolean> =>
  useFacetMap(isSelfProfile, [], [profile])

/**
 * Whether the player with this id has linked the account of a console. Where none could be asked
 * for, the game still holds that of the player shown before.
 */
export const useHasLinkedPlatformProfile = (zuid: Facet<string>): Facet<boolean> =>
  useFacetMap(
    ({ loaded }, { isLoggedInWithHalvernAccount }, zuid) =>
      loaded && isLoggedInWithHalvernAccount && zuid !== '',
    [],
    [useSharedFacet(playerLinkedPlatformProfileFacet), useSharedFacet(userAccountFacet), zuid],
  )

/** Where it is true, profiles offer no achievements. */
export const useIsAchievementsDisabled = (): Facet<boolean> =>
  useFacetMap(
    ({ platform }, { isPreviewBuild }) =>
      platform === Platform.PS4 || platform === Platform.PS5 || isPreviewBuild,
    [],
    [useSharedFacet(deviceInformationFacet), useSharedFacet(buildSettingsFacet)],
  )

/** Opens another part of the same player's profile. */
export function useProfileRouteOnClick(newRoute: string) {
  const { push } = useRouterAPI()
  return useFacetCallback(
    (query) => () => {
      const search = query.toString()
      push(`/profile/${newRoute}${search && `?${search}`}`)
    },
    [push, newRoute],
    [useRouteQuery()],
  )
}
