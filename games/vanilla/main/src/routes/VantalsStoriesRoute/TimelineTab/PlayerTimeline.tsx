/*
 * Builds the chart of who played when, from the game's sessions, players and server data. The open
 * page and today's date decide which days are shown; sessions are grouped by player, members are
 * chosen from them, and lanes and headers are derived last. Each step is a memoised facet, so a
 * change reruns only what depends on it. The layout has a head with dates and controls, a pinned
 * first lane in wide windows, and a scrolled list of the others.
 */
import { DeferredMount } from '@pallix/deferred-mount'
import { KeyedRows, Landmark } from '@pallix/gamepad-visual'
import { useNarrationEnabled } from '@pallix/narrator'
import { useIsWindowNarrow } from '@pallix/scaling'
import { InputLegend, Pagination } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  shallowArrayEqualityCheck,
  useFacetMap,
  useFacetMemo,
  useFacetState,
  useSharedFacet,
  With,
} from '@pallix/vessa'
import {
  sessionsFacet,
  useLocalization,
  vantalDataFacet,
  vantalStoriesPlayersFacet,
} from '@vanilla/engine'
import { clsx } from 'clsx'
import { useLayoutEffect, useRef } from 'react'
import { MaxMembersBanner } from '../../../components/StoriesMessages'
import { MAX_RENDERED_MEMBERS, useHasTooManyMembers } from '../memberLimit'
import { getCurrentDate, TOTAL_DAYS } from './days'
import { createDayDateHeader, createMonthYearHeader } from './headers'
import {
  createPlayData,
  getTimelineMembers,
  groupSessionsByPlayerZuid,
  type TimelinePlayerData,
} from './lanes'
import { PlayerTimelineLane } from './PlayerTimelineLane'
import styles from './Timeline.module.css'
import { TimelineInformationButton } from './TimelineInformationButton'
import { TwoRowSpreadSheetHeader } from './TwoRowSpreadSheetHeader'

/**
 * Days to a page; they also decide how many pages there are.
 */
const NARROW_SEGMENT_COUNT = 5
const WIDE_SEGMENT_COUNT = 7

/** A lane for each member with what they played in the last weeks, a few days to a page. */
export function PlayerTimeline() {
  const isNarrow = useIsWindowNarrow()
  const { page, setCurrentPage, totalPages } = usePages(
    isNarrow ? NARROW_SEGMENT_COUNT : WIDE_SEGMENT_COUNT,
  )
  const { monthYearHeader, dayDateHeader, darkenLevels, lanes } = useTimeline(page)
  // In a wide window the first lane, which is the player's own, stays in view.
  const pinnedCount = isNarrow ? 0 : 1
  // Undefined while there are no lanes.
  const firstLane = useFacetMap((lanes) => lanes[0], [], [lanes])
  // In a wide window this drops the lane that is already pinned, or it would appear twice; in a
  // narrow one slice(0) keeps them all. Positions in the scrolled list start at 0 again, so
  // pinnedCount goes along as lanesAbove to tell how many came before.
  const scrolledLanes = useFacetMemo((lanes) => lanes.slice(pinnedCount), [pinnedCount], [lanes])

  // Banner and controls are made once and placed by width: side by side in the bar when wide, or
  // the banner above and the controls over the names when narrow.
  const banner = (
    <Mount when={useHasTooManyMembers()}>
      <div className={styles.banner}>
        <MaxMembersBanner />
      </div>
      <Spacing size={isNarrow ? 2 : 4} />
    </Mount>
  )
  const controls = (
    <>
      <TimelineInformationButton />
      {!isNarrow && <Spacing size={4} />}
      <Pagination
        counterStyle="hide-counter"
        totalPages={totalPages}
        currentPage={useFacetMap(({ currentPage }) => currentPage, [], [page])}
        onChange={setCurrentPage}
      />
    </>
  )
  const isNarrationEnabled = useNarrationEnabled()
  const head = useRef<HTMLDivElement>(null)
  const pinned = useRef<HTMLDivElement>(null)
  return (
    <div className={clsx(styles.chart, isNarrow && styles.narrow)}>
      {/* Those who listen go through its cells one by one. */}
      <Landmark containerRef={head} focusControlDisabled={isNarrationEnabled}>
        <div ref={head} className={styles.head}>
          {isNarrow ? (
            banner
          ) : (
            <div className={styles.bar}>
              {banner}
              {controls}
            </div>
          )}
          <div className={styles.row}>
            <div className={styles.names}>{isNarrow && controls}</div>
            <div className={styles.days}>
              <TwoRowSpreadSheetHeader
                firstRowData={monthYearHeader}
                secondRowData={dayDateHeader}
              />
            </div>
          </div>
        </div>
      </Landmark>
      {!isNarrow && (
        <With data={firstLane}>
          {(lane) => (
            // As wide as the chart, or the way down from the arrows would lead past the name in it.
            <Landmark containerRef={pinned} focusControlDisabled={isNarrationEnabled}>
              <div ref={pinned} className={styles.pinned}>
                <PlayerTimelineLane playerData={lane} darkenLevels={darkenLevels} position={0} />
              </div>
            </Landmark>
          )}
        </With>
      )}
      <ScrollView floating focusControlDisabled={isNarrationEnabled}>
        <KeyedRows array={scrolledLanes} keyOf={laneKey}>
          {(lane, index) => (
            <DeferredMount>
              <PlayerTimelineLane
                playerData={lane}
                darkenLevels={darkenLevels}
                position={index}
                lanesAbove={pinnedCount}
              />
            </DeferredMount>
          )}
        </KeyedRows>
        <InputLegend.Space />
      </ScrollView>
    </div>
  )
}

/**
 * Keying by player ties a row to its member and not to its place, so it can follow them when the
 * order changes. Each id may therefore occur only once in the list.
 */
const laneKey = ({ gamerZuid }: TimelinePlayerData) => gamerZuid

/** The page that is open. It ends today at first, and stays a page that there is. */
function usePages(daysPerPage: number) {
  // Rounded up so that days left over get a page too: 30 days, say, would make 5 pages of 7 or 6
  // pages of 5.
  const totalPages = Math.ceil(TOTAL_DAYS / daysPerPage)
  const [currentPage, setCurrentPage] = useFacetState(totalPages)
  // Widening the window makes fewer pages. In the example above an open page 6 becomes 5, before
  // the browser paints. A narrower window leaves the number alone, though it then stands for other
  // days.
  useLayoutEffect(
    () => setCurrentPage((page) => Math.min(page, totalPages)),
    [totalPages, setCurrentPage],
  )
  // The three numbers travel as one value, so that headers and lanes work out their days from the
  // same page and page size.
  const page = useFacetMemo(
    (currentPage) => ({ currentPage, totalPages, daysPerPage }),
    [totalPages, daysPerPage],
    [currentPage],
  )
  return { page, setCurrentPage, totalPages }
}

/** What the chart shows of the game's data on a page. */
function useTimeline(page: ReturnType<typeof usePages>['page']) {
  const { t } = useLocalization('Timeline')
  const isNarrationEnabled = useNarrationEnabled()
  const sessionsData = useSharedFacet(sessionsFacet)
  // A new day begins with the next page or the next news.
  const today = useFacetMemo(() => getCurrentDate().getTime(), [], [page, sessionsData])
  // Grouped apart from the page, because both the choice of members and the lanes need it and
  // turning a page should not repeat it.
  const sessions = useFacetMemo(
    ({ sessions }) => groupSessionsByPlayerZuid(sessions),
    [],
    [sessionsData],
  )
  // Does not depend on the page either, so the same members stay in the chart while somebody leafs
  // through the days.
  const members = useFacetMemo(
    ({ players }, sessions, { userZuid }) =>
      getTimelineMembers(players, sessions, userZuid, MAX_RENDERED_MEMBERS),
    [],
    [useSharedFacet(vantalStoriesPlayersFacet), sessions, useSharedFacet(vantalDataFacet)],
  )
  // Serves twice: as the second row of the header and as the source of the darken levels, which
  // keeps the columns of the lanes in step with the dates above them.
  const dayDateHeader = useFacetMemo(
    (page, today) => createDayDateHeader(page, today, t),
    [t],
    [page, today],
  )
  // The hooks inside this object run in the same order on every render, so none of them may be
  // made conditional. Lanes get t only while narration is on and undefined otherwise, and
  // isNarrationEnabled is a dependency so that switching it makes them anew.
  return {
    monthYearHeader: useFacetMemo(
      (page, today) => createMonthYearHeader(page, today, t),
      [t],
      [page, today],
    ),
    dayDateHeader,
    // Most pages have the same, and hundreds of lanes need not hear of it then.
    darkenLevels: useFacetMemo(
      (days) => days.map(({ darkenLevel }) => darkenLevel),
      [],
      [dayDateHeader],
      shallowArrayEqualityCheck,
    ),
    lanes: useFacetMemo(
      (page, today, members, sessions) =>
        createPlayData(page, today, members, sessions, isNarrationEnabled ? t : undefined),
      [t, isNarrationEnabled],
      [page, today, members, sessions],
    ),
  }
}
