/*
 * Reacts to a successful settings post while the route is active and shows the dialog that fits
 * the result. The effect clears the post status and calls decide, which reports telemetry and
 * stores an outcome. The mounted dialog is then derived from that outcome, the route's activity
 * and the current permissions, so a change in permissions can swap the dialog without another
 * save.
 */
import { useRouteIsActive, useRouteParams, useRouterAPI } from '@pallix/router'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import {
  optInState,
  PostStatus,
  privacyAndOnlineSafetyFacet,
  vantalActionsFacet,
  vantalStoriesSettingsFacet,
} from '@vanilla/engine'
import { PrivacyAndOnlineSafetyModal } from '../../components/PrivacyAndOnlineSafetyModal'
import { VantalsStoryOwnerOptInNoticeModal, type OptInAction } from '../../components/StoriesOptIn'
import { vantalsStoriesPath } from '../../helper/paths'
import { useIsVantalOwner } from '../../hooks'
import type { OptInParams } from './LearnMore'
import { VantalsStoryOptInModal } from './VantalsStoryOptInModal'

export interface OptInOutcomeProps {
  report: (action: OptInAction) => void
}

/** Once the choice is saved: leads to the stories, or says what still stands in the way. */
export function OptInOutcome({ report }: OptInOutcomeProps) {
  const { goBack, replace } = useRouterAPI()
  const isActive = useRouteIsActive()
  const settings = useSharedFacet(vantalStoriesSettingsFacet)
  const [outcome, setOutcome] = useFacetState<'owner notice' | 'opted in' | undefined>(undefined)
  const hasPermissions = useFacetMap(
    ({ getClubCheckResult, getMultiplayerCheckResult }) =>
      getClubCheckResult && getMultiplayerCheckResult,
    [],
    [useSharedFacet(privacyAndOnlineSafetyFacet)],
  )

  const decide = useFacetCallback(
    ({ playerOptIn, vantalOptIn }, isOwner, hasPermissions) =>
      () => {
        // A post that succeeds with any other player choice reports nothing and opens no dialog.
        if (playerOptIn !== optInState.OptedIn) return
        // An owner passes whatever vantalOptIn holds. For anyone else both must be OptedIn: a
        // player who opted in while vantalOptIn has another value gets the owner notice.
        if (!isOwner && vantalOptIn !== optInState.OptedIn) {
          report('OptIn_WaitingOnOwner')
          setOutcome('owner notice')
        } else {
          report(hasPermissions ? 'OptIn_Success' : 'OptIn_BadAccountSettings')
          // Stored even when permissions are missing; modal tells the two cases apart later.
          setOutcome('opted in')
        }
      },
    [report, setOutcome],
    [settings, useIsVantalOwner(), hasPermissions],
  )
  useFacetEffect(
    (isActive, { currentPostState }, actions) => {
      if (!isActive || currentPostState !== PostStatus.Success) return
      // The effect runs again when its facets change, so a Success left standing would have the
      // same save reported twice.
      actions.clearSettingsStatus()
      decide()
    },
    [decide],
    [isActive, settings, useSharedFacet(vantalActionsFacet)],
  )

  const openStories = useFacetCallback(
    ({ vantalId }) =>
      () => {
        setOutcome(undefined)
        replace(vantalsStoriesPath('feed', vantalId))
      },
    [setOutcome, replace],
    [useRouteParams<OptInParams>()],
  )
  const modal = useFacetMap(
    (isActive, outcome, hasPermissions) => {
      if (!isActive) return undefined
      // With 'opted in' stored, a failing club or multiplayer check gives 'permissions', and once
      // both pass the same outcome gives the welcome dialog.
      return outcome === 'opted in' && !hasPermissions ? 'permissions' : outcome
    },
    [],
    [isActive, outcome, hasPermissions],
  )
  // Closing the owner notice leaves the route, while closing the permissions dialog only resets
  // the outcome and uncovers the screen.
  return (
    <>
      <Mount when={modal} condition="owner notice">
        <VantalsStoryOwnerOptInNoticeModal.Component onNoticeClosed={goBack} />
      </Mount>
      <Mount when={modal} condition="permissions">
        <PrivacyAndOnlineSafetyModal closeCallback={() => setOutcome(undefined)} />
      </Mount>
      <Mount when={modal} condition="opted in">
        <VantalsStoryOptInModal.Component onOptInCompleted={openStories} />
      </Mount>
    </>
  )
}
