/*
 * Lists the player's statistics under a header that holds the player's card. The rows come from
 * the shared playerStatisticsFacet, while profileFacet feeds just the header, so the two can
 * finish loading at different times. toStatItem reshapes the engine's entries into what
 * StatListItem draws. The header adds a button for comparing when the profile is somebody else's.
 */
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { Button, FlatList, InputLegend } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetMemo, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  playerStatisticsFacet,
  type PlayerProfileEntry,
  type PlayerStatistic,
} from '@vanilla/engine'
import { useIsSelfProfile, useLoadedData, useProfileRouteOnClick } from '../../../hooks'
import { STATS_LIST } from '../aliases'
import { StatListItem, type StatItem } from '../StatListItem'
import { NarrowPlayerCard } from './NarrowPlayerCard'

interface StatsTabProps {
  profileFacet: Facet<PlayerProfileEntry>
}

/** How long and how well the player plays. */
export function StatsTab({ profileFacet }: StatsTabProps) {
  const { t } = useLocalization('ProfileRoute')
  const statistics = useSharedFacet(playerStatisticsFacet)
  // The gap above the list and the list's own loading state both hang on this one facet, so they
  // switch together.
  const isLoading = useFacetMap(({ loaded }) => !loaded, [], [statistics])
  return (
    <NarrationContext text={t('.tabNarration', [t('.statsTabButtonLabel'), '2', '2'])}>
      <Mount when={isLoading}>
        <Spacing size={2} />
      </Mount>
      <FlatList
        gamepadAlias={STATS_LIST}
        delegateFocusFromMemory
        data={useFacetMemo((data) => Array.from(data, toStatItem), [], [useLoadedData(statistics)])}
        loading={isLoading}
        padSpinnerVertically
        header={<Header profileFacet={profileFacet} />}
        footer={
          <>
            <InputLegend.Space extraSpace={<Spacing size={1} />} />
            <Spacing size={1} />
          </>
        }
        renderItem={({ itemFacet, index, listLengthFacet }) => (
          <StatListItem item={itemFacet} index={index} listLength={listLengthFacet} />
        )}
      />
    </NarrationContext>
  )
}

function Header({ profileFacet }: StatsTabProps) {
  const { t } = useLocalization('ProfileRoute')
  // A profile that is still loading yields false whatever isSelf says, so the button waits for the
  // profile instead of showing early.
  const isComparable = useFacetMap(
    ({ loaded }, isSelf) => loaded && !isSelf,
    [],
    [profileFacet, useIsSelfProfile(profileFacet)],
  )
  const compare = useProfileRouteOnClick('compare-stats')
  return (
    <>
      <Spacing size={2} />
      <NarrowPlayerCard profileFacet={profileFacet} tab="stats" />
      <Mount when={isComparable}>
        <Button
          gamepadAlias="profile-compare-stats"
          inputLegend={t('.compareStats')}
          onClick={compare}
        >
          {t('.compareStats')}
        </Button>
        <Spacing size={2} />
      </Mount>
    </>
  )
}

/**
 * The raw value, the text to show and the text to speak stay separate under data. StatsTab can use
 * this const from above because it reads it while rendering, after the module has been evaluated.
 */
const toStatItem = (statistic: PlayerStatistic): StatItem => ({
  label: statistic.label,
  icon: statistic.icon,
  data: {
    value: statistic.valueRaw,
    display: statistic.valueDisplay,
    narration: statistic.valueNarration,
  },
})
