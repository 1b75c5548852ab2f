/*
 * Shows a list of statistics in which the viewer's values stand beside another player's, with both
 * players in the list's header. The route is handed two profiles and one statistics entry as
 * facets, and reshapes them into the items that the shared list components expect. Profiles and
 * statistics load apart from each other: the header waits for both profiles, while the list has
 * its own loading state.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { FlatList, Grid, InputLegend } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { createStaticFacet, Mount, useFacetMap, useFacetMemo, type Facet } from '@pallix/vessa'
import {
  ProfileEntryPoint,
  type PlayerProfile,
  type PlayerProfileEntry,
  type PlayerStatistic,
  type PlayerStatisticsFacet,
} from '@vanilla/engine'
import { VanillaScreenLayout } from '@vanilla/ui'
import { PlayerListItem, type PlayerItem } from '../../components/PlayerListItem'
import { useLoadedData } from '../../hooks'
import { StatListItem, type StatItem } from './StatListItem'
import styles from './CompareStatsRoute.module.css'

const STATS_LIST = 'compare-stats-list'
/**
 * Also the alias to which the screen layout delegates, so it has to match the first player's item
 * in the header.
 */
const STATS_PLAYER_ITEM_0 = 'compare-stats-player-item-0'
const STATS_PLAYER_ITEM_1 = 'compare-stats-player-item-1'

/**
 * Both player items ask for the length of their list as a facet. It is fixed, because there are
 * always these two.
 */
const playerCount = createStaticFacet(2)

export interface CompareStatsRouteProps {
  /** The viewer's own. */
  currentProfileFacet: Facet<PlayerProfileEntry>
  /**
   * Those of the player whom the viewer is compared with.
   */
  loadedProfileFacet: Facet<PlayerProfileEntry>
  statisticsFacet: Facet<PlayerStatisticsFacet>
}

/** The viewer's figures beside those of another player. */
export function CompareStatsRoute({
  currentProfileFacet,
  loadedProfileFacet,
  statisticsFacet,
}: CompareStatsRouteProps) {
  const { t } = useLocalization('CompareStatsRoute')
  const statistics = useLoadedData(statisticsFacet)
  // `Array.from` copies and converts in one go, and gives the list a real array whatever kind of
  // sequence the statistics come in.
  const items = useFacetMemo((statistics) => Array.from(statistics, toStatItem), [], [statistics])
  // Read from the entry itself, because the `loaded` flag sits beside the data and not in it.
  const isLoading = useFacetMap(({ loaded }) => !loaded, [], [statisticsFacet])
  return (
    <VanillaScreenLayout
      title={t('.header')}
      screenAnalyticsId="CompareStats"
      gamepadAlias="compare-stats-route"
      delegateByAlias={STATS_PLAYER_ITEM_0}
    >
      {() => (
        <Grid narrowBreakpointWidth={102}>
          <Grid.Row fullHeight>
            <Grid.Column wideSize={1} narrowSize={0} />
            <Grid.Column wideSize={10} narrowSize={8}>
              <FlatList
                gamepadAlias={STATS_LIST}
                data={items}
                loading={isLoading}
                header={<Players current={currentProfileFacet} loaded={loadedProfileFacet} />}
                footer={
                  <>
                    <InputLegend.Space />
                    <Spacing size={2} />
                  </>
                }
                renderItem={({ itemFacet, index, listLengthFacet }) => (
                  <StatListItem item={itemFacet} index={index} listLength={listLengthFacet} />
                )}
              />
            </Grid.Column>
          </Grid.Row>
        </Grid>
      )}
    </VanillaScreenLayout>
  )
}

/**
 * Both are still entries with a `loaded` flag, and not yet bare profiles.
 */
interface PlayersProps {
  current: Facet<PlayerProfileEntry>
  loaded: Facet<PlayerProfileEntry>
}

/** Each player above their own figures. */
function Players({ current, loaded }: PlayersProps) {
  const { t } = useLocalization('CompareStatsRoute')
  // One profile alone isn't shown: the header appears when the second has come, so the two always
  // stand side by side.
  const areLoaded = useFacetMap((a, b) => a.loaded && b.loaded, [], [current, loaded])
  // The hooks written inside the elements below belong to this component and not to what `Mount`
  // shows. They run at each render, loaded or not, so their order stays the same.
  return (
    <Mount when={areLoaded}>
      <NarrationContext text={joinNarration(t('.playerItemsNarration'), t('.playerItemsListRole'))}>
        <Spacing size={2} />
        <div className={styles.players}>
          <div className={styles.player}>
            <PlayerListItem
              item={useFacetMap(
                (profile) => profileDataToPlayerItem(profile, true),
                [],
                [useLoadedData(current)],
              )}
              index={0}
              listLength={playerCount}
              disabled
              gamepadAlias={STATS_PLAYER_ITEM_0}
              profileEntryPoint={ProfileEntryPoint.Profile_CompareStatsCurrent}
            />
          </div>
          <Spacing size={2} />
          <div className={styles.player}>
            <PlayerListItem
              item={useFacetMap(
                (profile) => profileDataToPlayerItem(profile, false),
                [],
                [useLoadedData(loaded)],
              )}
              index={1}
              listLength={playerCount}
              disabled
              gamepadAlias={STATS_PLAYER_ITEM_1}
              profileEntryPoint={ProfileEntryPoint.Profile_CompareStatsLoaded}
            />
          </div>
        </div>
        <Spacing size={2} />
      </NarrationContext>
    </Mount>
  )
}

/**
 * Renames the fields of a profile for the list item. `isViewer` has to come from the caller, since
 * this function doesn't compare the profile with the account.
 */
const profileDataToPlayerItem = (
  { profilePic, displayName, isOnline, zuid }: PlayerProfile,
  isViewer: boolean,
): PlayerItem => ({
  gamerIcon: profilePic,
  gamerTag: displayName,
  isOnline,
  zuid,
  variant: isViewer ? 'self' : 'player',
})

/**
 * The game's names are seen from the viewer: `currentUser…` is the viewer's value and the plain
 * one the other player's. A viewer with 12 against 7 gives `data.value` 12 and `compareData.value`
 * 7. Swapping the two would credit each player with the other's figures.
 */
const toStatItem = (statistic: PlayerStatistic): StatItem => ({
  label: statistic.label,
  icon: statistic.icon,
  data: {
    value: statistic.currentUserValueRaw,
    display: statistic.currentUserValueDisplay,
    narration: statistic.currentUserValueNarration,
  },
  compareData: {
    value: statistic.valueRaw,
    display: statistic.valueDisplay,
    narration: statistic.valueNarration,
  },
})
