import { useRef } from 'react'
import { deviceInformationFacet } from '@pallix/engine'
import { useRouteIsActive, useRoutePathname, useRouteQuery } from '@pallix/router'
import {
  shallowObjectEqualityCheck,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import {
  playerAchievementsFacet,
  playerFollowingListFacet,
  playerLinkedPlatformProfileFacet,
  playerPrivacyFacet,
  playerProfileFacet,
  playerStatisticsFacet,
  userAccountFacet,
  type UserAccountFacet,
} from '@vanilla/engine'

/** What is still to be reported about the profile that shows. Whoever reports it clears the flag. */
export interface ProfileTelemetryState {
  shouldFireProfileLoaded: boolean
  shouldFireAchievementsDisplayed: boolean
}

/**
 * For the profile's route: finds out whose profile the path asks for, and has the game load it each
 * time the player comes to it. Changing tabs is no new visit.
 */
export function useProfileLoading() {
  const query = useRouteQuery()
  const account = useSharedFacet(userAccountFacet)
  const zuid = useFacetMap(getTargetZuid, [], [query, account])
  const platformId = useFacetMap((query) => query.get('platformId') ?? '', [], [query])
  const [telemetryState, setTelemetryState] = useFacetState<ProfileTelemetryState>(
    { shouldFireProfileLoaded: false, shouldFireAchievementsDisplayed: false },
    shallowObjectEqualityCheck,
  )

  const profile = useSharedFacet(playerProfileFacet)
  const details = [
    useSharedFacet(playerStatisticsFacet),
    useSharedFacet(playerFollowingListFacet),
    useSharedFacet(playerAchievementsFacet),
    useSharedFacet(playerLinkedPlatformProfileFacet),
    useSharedFacet(playerPrivacyFacet),
  ] as const
  const loadFacets = useFacetCallback(
    (zuid, platformId, { isLoggedInWithHalvernAccount }, profile, ...details) =>
      () => {
        profile.loadProfile(zuid, platformId)
        if (zuid === '' || !isLoggedInWithHalvernAccount) return
        for (const detail of details) detail.load(zuid)
      },
    [],
    [zuid, platformId, account, profile, ...details],
  )

  // Until all of them have answered, the visit stays pending.
  const canLoad = useFacetMap(() => true, [], [profile, ...details])
  const previous = useRef({ wasActive: false, query: '', isSignedIn: false, isOnline: false })
  useFacetEffect(
    (_, pathname, isActive, query, { isLoggedInWithHalvernAccount }, { isOnline }) => {
      const last = previous.current
      const search = query.toString()
      const isSignedIn = isLoggedInWithHalvernAccount
      previous.current = { wasActive: isActive, query: search, isSignedIn, isOnline }

      // What could not be loaded before can be now.
      const hasMoreToLoad = (isSignedIn && !last.isSignedIn) || (isOnline && !last.isOnline)
      const isNew = !last.wasActive || last.query !== search || hasMoreToLoad
      // While the screen slides out, its route can still be active at a path that is not its own.
      if (!isActive || !isNew || !pathname.startsWith('/profile')) return
      loadFacets()
      setTelemetryState({ shouldFireProfileLoaded: true, shouldFireAchievementsDisplayed: true })
    },
    [loadFacets, setTelemetryState],
    [
      canLoad,
      useRoutePathname(),
      useRouteIsActive(),
      query,
      account,
      useSharedFacet(deviceInformationFacet),
    ],
  )
  return { zuid, platformId, loadFacets, telemetryState, setTelemetryState }
}

/** Empty when no network id is known. */
function getTargetZuid(query: URLSearchParams, account: UserAccountFacet): string {
  const zuid = query.get('zuid')
  if (!query.has('platformId')) return zuid ?? account.currentZuid
  // Beside a console's id, the network's can only be looked up by somebody who is signed in.
  return account.isLoggedInWithHalvernAccount ? (zuid ?? '') : ''
}
