/*
 * Draws the two header rows above the timeline, for instance months over days. Each row is a list
 * of segments, and both rows go through the same segment component, which turns a segment's data
 * into a width, a background, a narration and one or two lines of text. The rows know nothing of
 * each other: they line up only because their sizes are parts of the same full width.
 */
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { Map, Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { NarratedPanel } from '@vanilla/ui'
import { clsx } from 'clsx'
import type { HeaderSegmentData } from './headers'
import styles from './Timeline.module.css'

/**
 * The sizes within a row should add up to 1. On a page of five days, months of 0.2 and 0.8 stand
 * over five days of 0.2 each, so the border between the months falls on a border between days.
 */
export interface TwoRowSpreadSheetHeaderProps {
  firstRowData: Facet<readonly HeaderSegmentData[]>
  secondRowData: Facet<readonly HeaderSegmentData[]>
}

/** Two rows of titles over the columns of a chart, of which some may span several. */
export const TwoRowSpreadSheetHeader = ({
  firstRowData,
  secondRowData,
}: TwoRowSpreadSheetHeaderProps) => (
  <>
    {[firstRowData, secondRowData].map((data, index) => (
      <div key={index} className={styles.segments}>
        <Map array={data}>{(segment) => <HeaderSegment headerSegmentData={segment} />}</Map>
      </div>
    ))}
  </>
)

/**
 * The size becomes a percentage, so 0.2 gives 20%. The darken level is used as an index into three
 * backgrounds, which is why it may only be 0, 1 or 2 and why their order matters: 0 takes
 * `neutral60`, 1 `neutral` and 2 `neutral80`.
 */
function HeaderSegment({ headerSegmentData }: { headerSegmentData: Facet<HeaderSegmentData> }) {
  const { neutral, neutral60, neutral80 } = useSemanticColors()
  const { dimmer } = useSemanticVariants()
  // On a phone held upright a day is as wide as its name in small letters.
  const type = useWindowBreakpoint(45) === 'narrow' ? 'captionTiny' : 'body'
  // Mapped once and used twice: as the second line, and to leave out that line and the space above
  // it when the text is empty.
  const text2 = useFacetMap(({ text2 }) => text2, [], [headerSegmentData])
  return (
    <fast-div
      style={{ width: useFacetMap(({ size }) => `${size * 100}%`, [], [headerSegmentData]) }}
    >
      <NarratedPanel
        className={useFacetMap(
          ({ darkenLevel }) =>
            clsx(
              styles.title,
              neutral.border.base,
              [neutral60, neutral, neutral80][darkenLevel].background.base,
            ),
          [neutral, neutral60, neutral80],
          [headerSegmentData],
        )}
        narrationText={useFacetMap(({ narrationText }) => narrationText, [], [headerSegmentData])}
      >
        <Typography type={type} align="center">
          {useFacetMap(({ text1 }) => text1, [], [headerSegmentData])}
        </Typography>
        <Mount when={useFacetMap((text) => text !== '', [], [text2])}>
          <Spacing size={1} />
          <Typography type={type} align="center" variant={dimmer}>
            {text2}
          </Typography>
        </Mount>
      </NarratedPanel>
    </fast-div>
  )
}
