/*
 * Lays out the overview tab of a profile: a header with the card and the summary rows, then short
 * lists of suggested and completed achievements. Where achievements are disabled, a plain scroll
 * view takes the place of the sectioned list; both carry the same focus name and get the same
 * header and footer, so the rest of the screen need not know which is there. Apart from the
 * layout, an effect reports the suggestions once the player may be shown, and clears a flag in the
 * telemetry state that it shares with its parent.
 */
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import {
  InputLegend,
  ListHeader,
  SectionList,
  type SectionListItem,
  type SectionListSection,
} from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  useFacetEffect,
  useFacetMap,
  useFacetMemo,
  useFacetUnwrap,
  useSharedFacet,
  type Facet,
  type FacetSetter,
} from '@pallix/vessa'
import {
  isPlayerAchievementsLoadedSelector,
  playerGroupedAchievementsSelector,
  playerPrivacyFacet,
  userAccountFacet,
  type Achievement,
  type PlayerProfileEntry,
} from '@vanilla/engine'
import { AchievementListItem, useFireEventProfileSuggestedAchievementsDisplayed } from '@vanilla/ui'
import {
  useIsAchievementsDisabled,
  useIsSelfProfile,
  useOpenAchievement,
  type ProfileTelemetryState,
} from '../../../hooks'
import { OVERVIEW_LIST } from '../aliases'
import { getShownPlayer } from '../profileErrors'
import { NarrowPlayerCard } from './NarrowPlayerCard'
import { OverviewWrapper } from './OverviewWrapper'

/** How many of each kind there is room for. */
const SHOWN_ACHIEVEMENTS = 3

export interface OverviewTabProps {
  profileFacet: Facet<PlayerProfileEntry>
  /** Whose profile the path asks for; empty when no network id is known. */
  zuid: Facet<string>
  /**
   * Owned by the parent, so the flags in it outlast this tab when it is unmounted.
   */
  telemetryState: Facet<ProfileTelemetryState>
  setTelemetryState: FacetSetter<ProfileTelemetryState>
  /** It is still to be found out whether the player lets others see the profile. */
  loading: Facet<boolean>
}

/** What the player has done lately, and the ways to everything else about them. */
export function OverviewTab(props: OverviewTabProps) {
  const { profileFacet, zuid, loading } = props
  const { t } = useLocalization('ProfileRoute')
  // A plain value is needed here, as it decides which of two components exists at all. The strict
  // comparisons with true and with false further down mean that neither is mounted while the value
  // is anything else.
  const hasNoAchievements = useFacetUnwrap(useIsAchievementsDisabled())
  // Called here and not inside the sectioned list, so the effect is set up whichever of the two
  // layouts shows.
  useReportSuggestions(props)
  // Built once and handed to either layout. It sits inside the scrolling content, so the card and
  // the rows scroll away together with the achievements.
  const header = (
    <>
      <Spacing size={2} />
      <NarrowPlayerCard profileFacet={profileFacet} tab="overview" />
      <RenderTrackingEvent type="contentful" renderingCompleted />
      <OverviewWrapper profileFacet={profileFacet} zuid={zuid} />
      <Spacing size={2} />
    </>
  )
  const footer = (
    <>
      <InputLegend.Space extraSpace={<Spacing size={1} />} />
      <Spacing size={1} />
    </>
  )
  return (
    <NarrationContext text={t('.tabNarration', [t('.overviewTabButtonLabel'), '1', '2'])}>
      {hasNoAchievements === true && (
        <ScrollView
          gamepadAlias={OVERVIEW_LIST}
          delegateFocusFromMemory
          loading={loading}
          renderTracker={trackContent}
        >
          {header}
          {footer}
        </ScrollView>
      )}
      {hasNoAchievements === false && (
        <AchievementSections {...props} header={header} footer={footer} />
      )}
    </NarrationContext>
  )
}

/**
 * Kept outside the components so that both layouts pass the same function, which also stays the
 * same from one render to the next.
 */
const trackContent = (isShown: boolean) => (
  <RenderTrackingEvent type="meaningful" renderingCompleted={isShown} />
)

interface AchievementSectionsProps extends Pick<OverviewTabProps, 'profileFacet' | 'loading'> {
  header: React.ReactNode
  footer: React.ReactNode
}

function AchievementSections({ profileFacet, loading, header, footer }: AchievementSectionsProps) {
  const { t } = useLocalization('ProfileRoute')
  // Five suggestions show the first three, and a single one shows just that one, as slice does not
  // mind a short list. Both sections are always present, even with no data, and the order that the
  // selector delivers is kept. The translator is a dependency because the titles are made in here.
  const sections = useFacetMemo(
    ({ suggested, completed }): SectionListSection<Achievement>[] => [
      {
        role: 'informativeTint',
        title: t('.suggestedAchievementsListLabel'),
        data: suggested.slice(0, SHOWN_ACHIEVEMENTS),
      },
      {
        role: 'successTint',
        title: t('.completedAchievementsListLabel'),
        data: completed.slice(0, SHOWN_ACHIEVEMENTS),
      },
    ],
    [t],
    [useSharedFacet(playerGroupedAchievementsSelector)],
  )
  // Either wait is enough to keep the spinner: achievements that have arrived stay hidden until it
  // is settled whether the profile may be seen.
  const isLoading = useFacetMap(
    (areLoaded, isPrivacyLoading) => !areLoaded || isPrivacyLoading,
    [],
    [useSharedFacet(isPlayerAchievementsLoadedSelector), loading],
  )
  // The details are those of the signed-in player's achievements.
  const isDisabled = useFacetMap((isSelf) => !isSelf, [], [useIsSelfProfile(profileFacet)])
  return (
    <SectionList
      gamepadAlias={OVERVIEW_LIST}
      data={sections}
      loading={isLoading}
      padSpinnerVertically
      renderTracker={trackContent}
      header={header}
      footer={footer}
      sectionSeparator={<Spacing size={2} />}
      renderSectionHeader={(title, role) => <ListHeader label={title} role={role} />}
      renderItem={({ itemFacet, index, listLengthFacet }) => (
        <AchievementListItemWrapper
          item={itemFacet}
          index={index}
          listLength={listLengthFacet}
          disabled={isDisabled}
        />
      )}
    />
  )
}

interface AchievementListItemWrapperProps {
  item: SectionListItem<Achievement>['itemFacet']
  index: number
  listLength: Facet<number>
  disabled: Facet<boolean>
}

/**
 * A component of its own because useOpenAchievement is a hook: called straight from the list's
 * renderItem callback, it would run a varying number of times and break the rules of hooks.
 */
function AchievementListItemWrapper(props: AchievementListItemWrapperProps) {
  return <AchievementListItem {...props} onClick={useOpenAchievement(props.item)} />
}

/** Once for each visit, when there is something to suggest. */
function useReportSuggestions({
  profileFacet,
  telemetryState,
  setTelemetryState,
}: OverviewTabProps) {
  const report = useFireEventProfileSuggestedAchievementsDisplayed()
  // Runs again whenever one of its six sources changes, so it does not matter which of them
  // arrives last.
  useFacetEffect(
    ({ shouldFireAchievementsDisplayed }, areLoaded, { suggested }, profile, privacy, account) => {
      // The optional id is left out here. It only serves to tell whose profile it is before that
      // has loaded, and an unloaded profile gives no player anyway.
      const player = getShownPlayer(profile, privacy, account)
      // Leaving early does not touch the flag, so a later run can still report once the missing
      // piece is there.
      if (!shouldFireAchievementsDisplayed || !areLoaded || !player) return
      // Cut to the same length as the list on screen, so the report names only suggestions that
      // there is room for.
      report(
        player.zuid,
        suggested.slice(0, SHOWN_ACHIEVEMENTS).map(({ id }) => id),
      )
      // Changing the state sets the effect off again, and the cleared flag then stops it at the
      // check above. The updater copies the rest of the state, so the other flags in it survive.
      setTelemetryState((state) => ({ ...state, shouldFireAchievementsDisplayed: false }))
    },
    [report, setTelemetryState],
    [
      telemetryState,
      useSharedFacet(isPlayerAchievementsLoadedSelector),
      useSharedFacet(playerGroupedAchievementsSelector),
      profileFacet,
      useSharedFacet(playerPrivacyFacet),
      useSharedFacet(userAccountFacet),
    ],
  )
}
