/*
 * Draws one row of the timeline: the player's tag on the left, their blocks over the days of the
 * page on the right. A single facet of player data is split into small mapped facets, one for each
 * prop that the tag and the lane take, while the darken levels are handed on as they come. The
 * row's number is worked out here from its position and the lanes above, and sets both the shade
 * and the colour of the blocks.
 */
import { FocusGroup } from '@pallix/gamepad-visual'
import { useRouterAPI } from '@pallix/router'
import {
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useFacetUnwrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { useRef } from 'react'
import { composeProfileRoute } from '../../../helper/paths'
import type { DarkenLevel } from './headers'
import { Lane } from './Lane'
import type { TimelinePlayerData } from './lanes'
import { PlayerTag } from './PlayerTag'
import styles from './Timeline.module.css'

export interface PlayerTimelineLaneProps {
  playerData: Facet<TimelinePlayerData>
  darkenLevels: Facet<readonly DarkenLevel[]>
  /** In its list, from the top. */
  position: FacetProp<number>
  /** Those that stand before the list. */
  lanesAbove?: number
}

/** A member, whose profile opens with a press, and what they played. */
export function PlayerTimelineLane({
  playerData,
  darkenLevels,
  position,
  lanesAbove = 0,
}: PlayerTimelineLaneProps) {
  const { push } = useRouterAPI()
  // The group and the row share this ref, so the area that the group is given is the whole row,
  // names and days alike.
  const ref = useRef<HTMLDivElement>(null)
  const place = useFacetUnwrap(position)
  // Until the position has a value the row counts as the first of its list. With 1 lane above and
  // position 2 the line is 3, which is odd and so darker; counting the lanes above keeps the
  // stripes alternating where the list begins.
  const line = lanesAbove + (place === NO_VALUE ? 0 : place)
  return (
    <FocusGroup areaRef={ref}>
      <div ref={ref} className={styles.lane}>
        <div className={styles.names}>
          <PlayerTag
            gamerIcon={useFacetMap(({ gamerIcon }) => gamerIcon, [], [playerData])}
            gamerTag={useFacetMap(({ gamerTag }) => gamerTag, [], [playerData])}
            onlineStatus={useFacetMap(
              ({ gamerOnline }) => (gamerOnline ? 'online' : 'offline'),
              [],
              [playerData],
            )}
            grayscaleAvatar={useFacetMap(({ gamerOptedIn }) => !gamerOptedIn, [], [playerData])}
            onClick={useFacetCallback(
              ({ gamerZuid }) =>
                () =>
                  push(composeProfileRoute(gamerZuid)),
              [push],
              [playerData],
            )}
          />
        </div>
        <div className={styles.days}>
          <Lane
            darkenLevels={darkenLevels}
            isDarker={line % 2 === 1}
            blocks={useFacetMap(({ blocks }) => blocks, [], [playerData])}
            blockColor={line}
            narrationText={useFacetMap(({ narrationText }) => narrationText, [], [playerData])}
          />
        </div>
      </div>
    </FocusGroup>
  )
}
