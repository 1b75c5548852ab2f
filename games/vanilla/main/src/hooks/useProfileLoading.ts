import { useRef } from 'react'
import { deviceInformationFacet } from '@pallix/engine'
import { useRouteIsActive, useRoutePathname, useRouteQuery } from '@pallix/router'
import {
  batch,
  NO_VALUE,
  sendAgain,
  shallowObjectEqualityCheck,
  useFacetCallback,
  useFacetLayoutEffect,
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
 *
 * The ids are those that the game was asked for last. Before that there are none, as its records
 * still speak of whoever was shown before.
 */
export function useProfileLoading() {
  const query = useRouteQuery()
  const account = useSharedFacet(userAccountFacet)
  const target = useFacetMap(getTarget, [], [query, account])
  const [visited, setVisited] = useFacetState<ProfileTarget>(NO_VALUE, shallowObjectEqualityCheck)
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
    (target, { isLoggedInWithHalvernAccount }, profileRecord, ...detailRecords) =>
      () => {
        const { zuid, platformId } = target
        profileRecord.loadProfile(zuid, platformId)
        if (zuid !== '' && isLoggedInWithHalvernAccount) {
          for (const detail of detailRecords) detail.load(zuid)
        }
        batch(() => {
          // That they load now, the records say at once, but the game sends them only later.
          sendAgain([profile, ...details])
          setVisited(target)
        })
      },
    [setVisited, profile, ...details],
    [target, account, profile, ...details],
  )

  // Until all of them have answered, the visit stays pending.
  const canLoad = useFacetMap(() => true, [], [profile, ...details])
  const previous = useRef({ wasActive: false, query: '', isSignedIn: false, isOnline: false })
  useFacetLayoutEffect(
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
  return {
    zuid: useFacetMap(({ zuid }) => zuid, [], [visited]),
    platformId: useFacetMap(({ platformId }) => platformId, [], [visited]),
    ...{ loadFacets, telemetryState, setTelemetryState },
  }
}

/** Whose profile it is. An id that is not known is empty. */
interface ProfileTarget {
  zuid: string
  platformId: string
}

function getTarget(query: URLSearchParams, account: UserAccountFacet): ProfileTarget {
  const zuid = query.get('zuid')
  const platformId = query.get('platformId')
  if (platformId === null) return { zuid: zuid ?? account.currentZuid, platformId: '' }
  // Beside a console's id, the network's can only be looked up by somebody who is signed in.
  return { zuid: account.isLoggedInWithHalvernAccount ? (zuid ?? '') : '', platformId }
}
