import { useIsLocaleRtl } from '@pallix/localization'
import { useSemanticColors, type Role } from '@pallix/semantic-tokens'
import { Map, useFacetMap, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { NarratedPanel } from '@vanilla/ui'
import { clsx } from 'clsx'
import { getDaysAgo, type TimelineBlock, type TimelinePage } from './days'
import { getDarkenLevel } from './headers'
import { TOTAL_BLOCK_IN_ONE_SEGMENT } from './lanes'
import styles from './Timeline.module.css'

export interface LaneProps {
  page: Facet<TimelinePage>
  /** Every second lane is, so that the eye keeps to its line. Today's column stays light. */
  isDarker?: boolean
  blocks: Facet<readonly TimelineBlock[]>
  /** Colours come again after the last one. */
  blockColor: number
  /** What is said of each day. */
  narrationText: Facet<readonly string[]>
}

/** Days beside each other, and over them blocks for the time that somebody has played. */
export function Lane({ page, isDarker = false, blocks, blockColor, narrationText }: LaneProps) {
  const count = useFacetUnwrap(useFacetMap(({ daysPerPage }) => daysPerPage, [], [page]))
  return (
    <div className={styles.segments}>
      {Array.from({ length: typeof count === 'number' ? count : 0 }, (_, column) => (
        <LaneSegment
          key={column}
          column={column}
          page={page}
          isDarker={isDarker}
          narrationText={narrationText}
        />
      ))}
      <Map array={blocks}>
        {(block) => <LaneBlock blockData={block} page={page} color={blockColor} />}
      </Map>
    </div>
  )
}

interface LaneSegmentProps extends Pick<LaneProps, 'page' | 'isDarker' | 'narrationText'> {
  column: number
}

function LaneSegment({ column, page, isDarker, narrationText }: LaneSegmentProps) {
  const { neutral, neutral80 } = useSemanticColors()
  return (
    <NarratedPanel
      className={useFacetMap(
        (page) => {
          const level = getDarkenLevel(getDaysAgo(page, column))
          const grounds = [
            neutral.background.base,
            isDarker ? neutral80.shadow.base : neutral80.background.base,
            neutral80.shadow.base,
          ]
          return clsx(styles.segment, neutral.border.base, grounds[level])
        },
        [column, isDarker, neutral, neutral80],
        [page],
      )}
      narrationText={useFacetMap((texts) => texts[column] ?? '', [column], [narrationText])}
    />
  )
}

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
  page: Facet<TimelinePage>
  color: number
}

function LaneBlock({ blockData, page, color }: LaneBlockProps) {
  const colors = useSemanticColors()
  const isRtl = useIsLocaleRtl()
  const toShare = (minutes: number, { daysPerPage }: TimelinePage) =>
    `${(minutes / (daysPerPage * TOTAL_BLOCK_IN_ONE_SEGMENT)) * 100}%`
  const start = useFacetMap(({ start }, page) => toShare(start, page), [], [blockData, page])
  return (
    <fast-div
      className={clsx(
        styles.block,
        colors.neutral.border.base,
        colors[DATA_VISUAL_ROLES[color % DATA_VISUAL_ROLES.length]].background.base,
      )}
      style={{
        [isRtl ? 'right' : 'left']: start,
        width: useFacetMap(({ size }, page) => toShare(size, page), [], [blockData, page]),
      }}
    />
  )
}
