/*
 * Lays out a profile: the card on one side, and on the other the tabs or an error message. The
 * error comes from useContentError, and two opposite Mounts on hasError let only one of the two
 * show. In a narrow window the card's column stays empty and the card moves in with the tabs or
 * the error. Two hooks run alongside: one reports the profile when it can be seen and lowers a
 * flag in the shared telemetryState, the other puts the focus on the card upon entry.
 */
import { useCallback, useContext, useEffect } from 'react'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import {
  stateContext,
  useRouteIsActive,
  useRouteParams,
  useRouteQuery,
  useRouterAPI,
} from '@pallix/router'
import { useWindowBreakpoint } from '@pallix/scaling'
import { Grid, TabBar } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useSharedFacet,
  type Facet,
  type FacetSetter,
} from '@pallix/vessa'
import {
  playerPrivacyFacet,
  ProfileError,
  userAccountFacet,
  type PlayerProfileEntry,
} from '@vanilla/engine'
import { useFireEventProfileLoaded } from '@vanilla/ui'
import { TabWrapper } from '../../components/TabWrapper'
import { useHasLinkedPlatformProfile, useLoadedData, type ProfileTelemetryState } from '../../hooks'
import { PLAYER_CARD_ACTION_BUTTON, PLAYER_CARD_SCROLL_VIEW, PROFILE_TABS } from './aliases'
import { PlayerCard } from './PlayerCard'
import { getShownPlayer, useContentError, useIsPrivacyLoading } from './profileErrors'
import { ProfileErrorMessage } from './ProfileErrorMessage'
import { LinkedPlatformProfileItem, NarrowPlayerCard, OverviewTab, StatsTab } from './tabs'

export interface ProfileContentProps {
  /** The profile that shows. */
  profileFacet: Facet<PlayerProfileEntry>
  /** Whose profile the path asks for; empty when no network id is known. */
  zuid: Facet<string>
  /**
   * Its shouldFireProfileLoaded arms the report that the profile was loaded. It is lowered here
   * after the report, so whoever owns the state has to raise it for the next visit.
   */
  telemetryState: Facet<ProfileTelemetryState>
  setTelemetryState: FacetSetter<ProfileTelemetryState>
}

/** The player's card beside the tabs, or beside the reason why there are none. */
export function ProfileContent(props: ProfileContentProps) {
  const { profileFacet, zuid } = props
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const error = useContentError(profileFacet, zuid)
  // Stays true when one error follows another, so CardError remains mounted and only its message
  // changes.
  const hasError = useFacetMap((error) => error !== ProfileError.None, [], [error])
  useReportProfileLoaded(props)
  useFocusCardOnEntry()
  return (
    <Grid narrowBreakpointWidth={70}>
      <Spacing size={2} />
      <Grid.Row fullHeight>
        <Grid.Column wideSize={4} narrowSize={0}>
          {/* In a narrow window each tab begins with the card, and names in it may only exist once. */}
          {!isNarrow && <CardColumn profileFacet={profileFacet} />}
        </Grid.Column>
        <Grid.Column wideSize={8} narrowSize={8}>
          <Mount when={hasError}>
            <CardError profileFacet={profileFacet} zuid={zuid} error={error} isNarrow={isNarrow} />
          </Mount>
          <Mount when={hasError} condition={false}>
            <Tabs {...props} />
          </Mount>
        </Grid.Column>
      </Grid.Row>
    </Grid>
  )
}

/**
 * The screen directs its focus to the alias of this scroll view, which passes it on to the card's
 * action button. Both aliases have to stay in step with the places that use them.
 */
function CardColumn({ profileFacet }: Pick<ProfileContentProps, 'profileFacet'>) {
  return (
    <ScrollView
      gamepadAlias={PLAYER_CARD_SCROLL_VIEW}
      delegateFocusByAlias={PLAYER_CARD_ACTION_BUTTON}
      delegateFocusFromMemory
      loading={useFacetMap(({ loaded }) => !loaded, [], [profileFacet])}
    >
      <PlayerCard playerFacet={useLoadedData(profileFacet)} />
    </ScrollView>
  )
}

interface CardErrorProps extends Pick<ProfileContentProps, 'profileFacet' | 'zuid'> {
  error: Facet<ProfileError>
  isNarrow: boolean
}

/**
 * Takes the place of the tabs, and so has to bring the card along itself when the window is narrow
 * and the column beside it is empty.
 */
function CardError({ profileFacet, zuid, error, isNarrow }: CardErrorProps) {
  return (
    <ScrollView>
      {isNarrow && <NarrowPlayerCard profileFacet={profileFacet} />}
      <Mount when={useHasLinkedPlatformProfile(zuid)}>
        <LinkedPlatformProfileItem />
      </Mount>
      <ProfileErrorMessage errorMessage={error} zuid={zuid} onRetryLoad={noRetry} />
    </ScrollView>
  )
}

/**
 * Fills a required prop. Only the message for UserNotFound has a retry button, so doing nothing is
 * enough as long as that error is shown by the screen, which has a real handler, and not here.
 * Being one constant, it also lets the message keep its memoized buttons between renders.
 */
const noRetry = () => {}

function Tabs({ profileFacet, zuid, telemetryState, setTelemetryState }: ProfileContentProps) {
  // One facet for two uses: the tab bar is not mounted while it is true, and the overview takes it
  // as its loading state.
  const isPrivacyLoading = useIsPrivacyLoading(profileFacet, zuid)
  // The wrappers take components without props, and begin anew with another one.
  const Overview = useCallback(
    () => (
      <OverviewTab
        profileFacet={profileFacet}
        zuid={zuid}
        telemetryState={telemetryState}
        setTelemetryState={setTelemetryState}
        loading={isPrivacyLoading}
      />
    ),
    [profileFacet, zuid, telemetryState, setTelemetryState, isPrivacyLoading],
  )
  // The dependency is the facet and not its value. New data in the same facet updates the tab in
  // place; only another facet object makes a new component and mounts the tab afresh.
  const Stats = useCallback(() => <StatsTab profileFacet={profileFacet} />, [profileFacet])
  return (
    <>
      <Mount when={isPrivacyLoading} condition={false}>
        <ProfileTabBar />
      </Mount>
      <TabWrapper tab="overview" component={Overview} />
      <TabWrapper tab="stats" component={Stats} />
    </>
  )
}

function ProfileTabBar() {
  const { t } = useLocalization('ProfileRoute')
  const { replace } = useRouterAPI()
  const setFocusedId = useSetFocusedId()
  const changeTab = useFacetCallback(
    (query) => (tab: string) => {
      // The alias is built from the same PROFILE_TABS that the TabBar below has as its namespace.
      // With two different ones the focus would be sent to a name that no tab has.
      setFocusedId(TabBar.getFocusAlias(PROFILE_TABS, tab))
      const search = query.toString()
      // The path is written anew, so the query has to be carried over by hand: stats with a query
      // of a=1 gives /profile/stats?a=1, and without a query there is no question mark either. It
      // replaces the current entry, so changing tabs does not lengthen the history.
      replace(`/profile/${tab}${search && `?${search}`}`)
    },
    [setFocusedId, replace],
    [useRouteQuery()],
  )
  return (
    <TabBar
      tabs={[
        { value: 'overview', label: t('.overviewTabButtonLabel') },
        { value: 'stats', label: t('.statsTabButtonLabel') },
      ]}
      value={useFacetMap(({ tab = '' }) => tab, [], [useRouteParams<{ tab?: string }>()])}
      onChange={changeTab}
      gamepadAliasNamespace={PROFILE_TABS}
      isActive={useRouteIsActive()}
      narrationTitle={t('.narration.title')}
    />
  )
}

/** Once for each visit, as soon as everything is there to be seen. */
function useReportProfileLoaded({
  profileFacet,
  telemetryState,
  setTelemetryState,
}: ProfileContentProps) {
  const report = useFireEventProfileLoaded()
  useFacetEffect(
    ({ shouldFireProfileLoaded }, profile, privacy, account) => {
      // While there is no player to show, nothing is reported and the flag stays up, so a later
      // change of the profile, the privacy or the account gets another try.
      const player = getShownPlayer(profile, privacy, account)
      if (!shouldFireProfileLoaded || !player) return
      report(player.zuid, player.relation)
      // This is what keeps the report from repeating: later runs of the effect stop at the check
      // above. The update starts from the latest state, so its other fields are kept.
      setTelemetryState((state) => ({ ...state, shouldFireProfileLoaded: false }))
    },
    [report, setTelemetryState],
    [
      telemetryState,
      profileFacet,
      useSharedFacet(playerPrivacyFacet),
      useSharedFacet(userAccountFacet),
    ],
  )
}

/** Who comes back finds the focus where they left it. */
function useFocusCardOnEntry() {
  const setFocusedId = useSetFocusedId()
  const focusCard = useFacetCallback(
    ({ action }) =>
      () => {
        // POP stands for going back or forward in the history. Any other action, such as a push,
        // moves the focus to the card.
        if (action !== 'POP') setFocusedId(PLAYER_CARD_ACTION_BUTTON)
      },
    [setFocusedId],
    [useContext(stateContext)],
  )
  useEffect(() => {
    const frame = requestAnimationFrame(focusCard)
    // Leaving before the next frame calls the focus off, so it is not sent to a card that is gone.
    return () => cancelAnimationFrame(frame)
  }, [focusCard])
}
