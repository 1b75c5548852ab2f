/*
 * Draws one row of the timeline: a background segment for each day, and over them the blocks of
 * play time. Segments find their narration by column, while blocks are placed by percentages of
 * the whole lane. Both therefore rely on the same number of days, which is the length of
 * darkenLevels.
 */
import { useIsLocaleRtl } from '@pallix/localization'
import { useSemanticColors, type Role } from '@pallix/semantic-tokens'
import { Map, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { NarratedPanel } from '@vanilla/ui'
import { clsx } from 'clsx'
import type { TimelineBlock } from './days'
import type { DarkenLevel } from './headers'
import { TOTAL_BLOCK_IN_ONE_SEGMENT } from './lanes'
import styles from './Timeline.module.css'

export interface LaneProps {
  /** One for each day. */
  darkenLevels: Facet<readonly DarkenLevel[]>
  /** Every second lane is, so that the eye keeps to its line. Today's column stays light. */
  isDarker?: boolean
  blocks: Facet<readonly TimelineBlock[]>
  /** Colours come again after the last one. */
  blockColor: number
  /** What is said of each day. */
  narrationText: Facet<readonly string[]>
}

/** Days beside each other, and over them blocks for the time that somebody has played. */
export function Lane({
  darkenLevels,
  isDarker = false,
  blocks,
  blockColor,
  narrationText,
}: LaneProps) {
  // Only the length is unwrapped, so new levels for the same number of days reach the segments
  // through their facets without rendering the lane again.
  const dayCount = useFacetUnwrap(useFacetMap((levels) => levels.length, [], [darkenLevels]))
  if (typeof dayCount !== 'number') return null
  return (
    <div className={styles.segments}>
      <Map array={darkenLevels}>
        {(level, column) => (
          <LaneSegment
            darkenLevel={level}
            isDarker={isDarker}
            column={column}
            narrationText={narrationText}
          />
        )}
      </Map>
      <Map array={blocks}>
        {(block) => <LaneBlock blockData={block} dayCount={dayCount} color={blockColor} />}
      </Map>
    </div>
  )
}

interface LaneSegmentProps extends Pick<LaneProps, 'isDarker' | 'narrationText'> {
  darkenLevel: Facet<DarkenLevel>
  column: number
}

function LaneSegment({ darkenLevel, isDarker, column, narrationText }: LaneSegmentProps) {
  const { neutral, neutral80 } = useSemanticColors()
  return (
    <NarratedPanel
      className={useFacetMap(
        (level) => {
          // The level is the index into this list, so the order matters. A darker lane changes
          // only the middle entry; columns of level 0 or 2 look alike in every lane.
          const grounds = [
            neutral.background.base,
            isDarker ? neutral80.shadow.base : neutral80.background.base,
            neutral80.shadow.base,
          ]
          return clsx(styles.segment, neutral.border.base, grounds[level])
        },
        [isDarker, neutral, neutral80],
        [darkenLevel],
      )}
      narrationText={useFacetMap((texts) => texts[column] ?? '', [column], [narrationText])}
    />
  )
}

/**
 * The remainder picks the entry: color 6 takes the last and color 7 starts again at 'dataViz01'.
 * The number must be whole and not negative, or there would be no entry to read a background from.
 */
const DATA_VISUAL_ROLES = [
  'dataViz01',
  'dataViz02',
  'dataViz03',
  'dataViz04',
  'dataViz05',
  'dataViz06',
  'dataViz07',
] as const satisfies readonly Role[]

interface LaneBlockProps {
  blockData: Facet<TimelineBlock>
  dayCount: number
  color: number
}

function LaneBlock({ blockData, dayCount, color }: LaneBlockProps) {
  const colors = useSemanticColors()
  const isRtl = useIsLocaleRtl()
  // Turns a length into a share of all days shown. On a page of 5 days, a block as long as one
  // segment gets 20%; on one of 7 days it gets about 14.3%. That is why dayCount is a dependency
  // of both maps below. In a right-to-left language the same share is measured from the right
  // edge.
  const toShare = (minutes: number) =>
    `${(minutes / (dayCount * TOTAL_BLOCK_IN_ONE_SEGMENT)) * 100}%`
  const start = useFacetMap(({ start }) => toShare(start), [dayCount], [blockData])
  return (
    <fast-div
      className={clsx(
        styles.block,
        colors.neutral.border.base,
        colors[DATA_VISUAL_ROLES[color % DATA_VISUAL_ROLES.length]].background.base,
      )}
      style={{
        [isRtl ? 'right' : 'left']: start,
        width: useFacetMap(({ size }) => toShare(size), [dayCount], [blockData]),
      }}
    />
  )
}
