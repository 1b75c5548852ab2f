/*
 * Draws a row with an arrow at each end and a choice of parts between them. The page numbers are
 * made into facets and shared by the arrows, the list and the counter, so all of them read the
 * same state. A request for a page goes out through onChange and nothing is stored here: the row
 * moves on only when the owner changes currentPage.
 */
import { useRef } from 'react'
import { useIsPointerInputAvailable } from '@pallix/device-information'
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, NarrationContext } from '@pallix/narrator'
import type { InheritableRole } from '@pallix/semantic-tokens'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetMap, useFacetWrap, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { NextButton, PreviousButton } from './arrows'
import { Counter } from './Counter'
import styles from './Pagination.module.css'
import { PaginationIndices } from './PaginationIndices'

/**
 * The two counter styles show the same Counter, with and without its frame. The last style matches
 * none of the conditions in the row, which leaves just the arrows.
 */
export type PaginationCounterStyle =
  'indices-list' | 'index-counter' | 'index-counter-no-border' | 'hide-counter'

export interface PaginationProps {
  /** Called with the page that the player asks for. */
  onChange: (page: number) => void
  /**
   * Counts as 1 when left out, and a single page hides the row in every style but "hide-counter".
   */
  totalPages?: FacetProp<number>
  /** Counted from 1. */
  currentPage?: FacetProp<number>
  role?: InheritableRole
  /** What stands between the arrows: pages to choose from, a counter or nothing. */
  counterStyle?: FacetProp<PaginationCounterStyle>
  /** Takes the full width, with the arrows at its ends. */
  unlockMaxWidth?: FacetProp<boolean>
  /** What is said after the arrows' own words. */
  prevNarrationSuffix?: FacetProp<string>
  nextNarrationSuffix?: FacetProp<string>
}

/** Leads through the pages of something long. Its owner turns the page. */
export function Pagination({
  onChange,
  role = 'neutral',
  unlockMaxWidth = false,
  prevNarrationSuffix = '',
  nextNarrationSuffix = '',
  ...props
}: PaginationProps) {
  const { t } = useLocalization('Pagination')
  // Shared by the Landmark and the row element: the Landmark finds its container through it, so
  // both must keep the same ref.
  const row = useRef<HTMLDivElement>(null)
  // A plain number becomes a facet here, and a facet is accepted as well, so the parts below have
  // to handle only facets.
  const totalPages = useFacetWrap(props.totalPages ?? 1)
  const currentPage = useFacetWrap(props.currentPage ?? 1)
  const counterStyle = useFacetWrap(props.counterStyle ?? 'indices-list')
  const pages = { currentPage, totalPages, onChange }

  // One page with "indices-list" gives false and nothing is mounted, while one page with
  // "hide-counter" gives true. From two pages on the style no longer matters.
  const isDrawn = useFacetMap(
    (totalPages, counterStyle) => totalPages > 1 || counterStyle === 'hide-counter',
    [],
    [totalPages, counterStyle],
  )
  // The spoken hint depends on whether a pointer is available, and it changes with that while the
  // row is on the screen.
  const context = useFacetMap(
    (isPointer) =>
      [t('.context'), t(isPointer ? '.contextHintMouse' : '.contextHintGamepad')].join(
        NARRATION_SEPARATOR,
      ),
    [t],
    [useIsPointerInputAvailable()],
  )
  // The width may be a plain boolean or a facet; a facet changes the class without rendering the
  // row again.
  const className = usePropMap(
    (isFullWidth) => clsx(styles.row, isFullWidth && styles.fullWidth),
    [],
    [unlockMaxWidth],
  )

  return (
    <Mount when={isDrawn}>
      <NarrationContext text={context}>
        <Landmark containerRef={row}>
          <fast-div ref={row} className={className}>
            <PreviousButton {...pages} narrationSuffix={prevNarrationSuffix} />
            <Spacing size={4} />
            <Mount when={counterStyle} condition="indices-list">
              <PaginationIndices {...pages} role={role} />
            </Mount>
            <Mount when={counterStyle} condition="index-counter">
              <Counter {...pages} role={role} isFramed />
            </Mount>
            <Mount when={counterStyle} condition="index-counter-no-border">
              <Counter {...pages} role={role} />
            </Mount>
            <Spacing size={4} />
            <NextButton {...pages} narrationSuffix={nextNarrationSuffix} />
          </fast-div>
        </Landmark>
      </NarrationContext>
    </Mount>
  )
}
