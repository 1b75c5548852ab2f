/*
 * Renders the column beside the posts: a button that leads to the route for a new story, and below
 * it a short list of the players seen most recently. The two parts are independent. The button
 * needs the loaded posts and the route's vantalId, while the list derives its rows, its loading
 * state and its very presence from the shared players. Both sit in one landmark, which delegates
 * its focus to the button.
 */
import { slice } from '@pallix/gameface-hacks'
import { KeyedRows, Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useIsWindowNarrowFacet, useWindowBreakpoint } from '@pallix/scaling'
import { Button, ListHeader } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  sessionsFacet,
  setVantalStoriesPostsAsViewed,
  sortVantalPlayerByMostRecent,
  vantalStoriesPlayersFacet,
  vantalStoriesPostsFacet,
} from '@vanilla/engine'
import { useRef } from 'react'
import { memberKey, VantalPlayerListItem } from '../../../components/VantalPlayerListItem'
import { vantalsNewStoryPath } from '../../../helper/paths'
import type { StoriesParams } from '../tabs'
import styles from './FeedTab.module.css'

const ADD_STORY = 'add-story-button'

/** The way to a story of one's own, and who has played lately. */
export function FeedSideColumn() {
  const { t } = useLocalization('VantalsStories.feed')
  const { push } = useRouterAPI()
  // Only the button's line break follows this breakpoint. The list of players measures the window
  // against NARROW instead, so the two can change at different widths.
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const ref = useRef<HTMLDivElement>(null)
  // Marks the loaded posts as viewed before the route changes, in the same order as when the
  // comments of a post are opened.
  const compose = useFacetCallback(
    ({ stories }, { vantalId }) =>
      () => {
        setVantalStoriesPostsAsViewed(stories)
        push(vantalsNewStoryPath(vantalId))
      },
    [push],
    [useSharedFacet(vantalStoriesPostsFacet), useRouteParams<StoriesParams>()],
  )
  return (
    <div ref={ref} className={styles.column}>
      <Landmark containerRef={ref} delegateFocusByAlias={ADD_STORY}>
        <Spacing size={1} />
        <Button
          variant="hero"
          gamepadAlias={ADD_STORY}
          linebreak={isNarrow}
          inputLegend={t('.addStory')}
          onClick={compose}
        >
          {t('.addStory')}
        </Button>
        <Spacing size={2} />
        <RecentlyPlayed />
      </Landmark>
    </div>
  )
}

/** In rem: up to this width there is room for few players. */
const NARROW = 102.3

function RecentlyPlayed() {
  const { t } = useLocalization('VantalsStories.feed')
  const membersFacet = useSharedFacet(vantalStoriesPlayersFacet)
  // Players with a lastSeenTime of 0 go before the sorting, so that they can't take one of the few
  // places. The cut has to come last: of nine players with a time the seven most recent remain, or
  // two in a narrow window.
  const players = useFacetMap(
    ({ players }, isNarrow) =>
      sortVantalPlayerByMostRecent(
        slice(players).filter(({ lastSeenTime }) => lastSeenTime !== 0),
      ).slice(0, isNarrow ? 2 : 7),
    [],
    [membersFacet, useIsWindowNarrowFacet(NARROW)],
  )
  // Looks at the profiles of the listed players only, so somebody who fell to the cut can't keep
  // the list loading. The requests for members and sessions count whoever is listed.
  const isLoading = useFacetMap(
    (players, { fetchMembersStatus }, { fetchSessionStatus }) =>
      [
        fetchMembersStatus,
        fetchSessionStatus,
        ...players.map(({ fetchProfileStatus }) => fetchProfileStatus),
      ].includes(FetchStatus.InProgress),
    [],
    [players, membersFacet, useSharedFacet(sessionsFacet)],
  )
  const count = useFacetMap(({ length }) => length, [], [players])
  // With nobody to list, the heading and the loading state are gone too, as both are inside this
  // mount.
  return (
    <Mount when={useFacetMap((count) => count > 0, [], [count])}>
      <NarrationContext
        text={joinNarration(t('.recentlyPlayed'), t('.recentlyPlayedComponentRole'))}
      >
        <ScrollView delegateFocusFromMemory loading={isLoading}>
          <ListHeader role="primary" label={t('.recentlyPlayed')} />
          <KeyedRows array={players} keyOf={memberKey}>
            {(player, index) => (
              <VantalPlayerListItem
                vantalPlayer={player}
                index={index}
                isSimpleLayout
                totalPlayers={count}
              />
            )}
          </KeyedRows>
        </ScrollView>
      </NarrationContext>
    </Mount>
  )
}
