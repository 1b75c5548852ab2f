/*
 * Lays out a gallery screen: a title bar, two dropdowns, and below them the grid or a message that
 * there is nothing. The owner's lists go into useGalleryView, which gives back the current page
 * and the one function that changes order, filter or page. useGalleryState sets the same lists
 * against the game's count to decide which parts are mounted. Choices from the dropdowns and the
 * page buttons return through that function, and the facets carry the result to the grid.
 */
import { Landmark, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { GlassPane, Grid, InputLegend, NavigationBarLayout, Typography } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  NO_VALUE,
  useFacetCallback,
  useFacetMap,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { screenshotGalleryListFacet, type GalleryScreenshot } from '@vanilla/engine'
import { useCallback, useRef, type ReactNode, type RefObject } from 'react'
import type { GalleryFilterTypes, GallerySortOrders, ScreenshotLists } from './arrange'
import { GalleryDropdown } from './GalleryDropdown'
import styles from './ScreenshotGallery.module.css'
import { ScreenshotGalleryError, ScreenshotGalleryErrorTypes } from './ScreenshotGalleryError'
import { ScreenshotGalleryGrid } from './ScreenshotGalleryGrid'
import { getScreenshotAlias } from './ScreenshotGalleryItem'
import { useCurrentFilterOptions, useSortOptions } from './options'
import { useGalleryView } from './useGalleryView'

/** As many as the game keeps. */
export const MAX_SCREENSHOTS_STORED = 1000

/** What takes focus first: the screenshots, or what stands in their place. */
const SCREENSHOTS_ALIAS = 'screenshot-gallery-content'

/**
 * Without the const assertion these would widen to plain numbers, which the columns' size types
 * are narrower than.
 */
const wholeWidth = { wideSize: 12, narrowSize: 8 } as const

export interface ScreenshotGalleryContainerProps {
  headerText: string
  /** Adds to the title how many screenshots there are, and how many there can be. */
  showHeaderNumbers?: boolean
  screenshotLists: Facet<ScreenshotLists>
  /**
   * The order and filter in force come along with the screenshot, since they are kept inside this
   * screen and the owner can't read them otherwise.
   */
  onScreenshotClicked: (
    screenshot: GalleryScreenshot,
    sortOrder: GallerySortOrders,
    filter: GalleryFilterTypes,
  ) => void
  /** Receives the element that scrolls. */
  scrollViewRef: RefObject<HTMLElement>
  /** Stand at the end of the row with the choices. */
  managementRowButtons?: ReactNode
}

/** A screen with the player's screenshots, page by page, which leaves to its owner what a press does. */
export function ScreenshotGalleryContainer({
  headerText,
  showHeaderNumbers = false,
  screenshotLists,
  onScreenshotClicked,
  scrollViewRef,
  managementRowButtons,
}: ScreenshotGalleryContainerProps) {
  const { t } = useLocalization('ScreenshotGalleryContainer')
  const { goBack } = useRouterAPI()
  const setFocusedId = useSetFocusedId()
  // Filled by the row of screenshots and read by the Landmark around it, so both must keep the
  // same ref.
  const screenshotsRef = useRef<HTMLElement>(null)
  const { sortOrder, filter, page, totalPages, pageData, changeView } =
    useGalleryView(screenshotLists)
  const state = useGalleryState(screenshotLists)
  // While loading, the list is still empty and the title would claim 0 screenshots, so the numbers
  // wait. A gallery that really is empty does show its 0.
  const title = useFacetMap(
    ({ allScreenshots }, state) =>
      showHeaderNumbers && state !== 'loading'
        ? t('.headerTextWithNumbers', [
            headerText,
            String(allScreenshots.length),
            String(MAX_SCREENSHOTS_STORED),
          ])
        : headerText,
    [t, headerText, showHeaderNumbers],
    [screenshotLists, state],
  )

  // Each change that the player makes passes through here, so a new page, order or filter is seen
  // from its top. The ref can be null, as when the grid is not mounted.
  const change = useCallback(
    (view: Parameters<typeof changeView>[0]) => {
      if (scrollViewRef.current) scrollViewRef.current.scrollTop = 0
      changeView(view)
    },
    [scrollViewRef, changeView],
  )
  const changePage = useCallback(
    (page: number) => {
      // Has to come before pageData is read below, or the focus would be sent to a card of the
      // page that was just left.
      change({ page })
      // The buttons for the pages are out of view now.
      const screenshots = pageData.get()
      // The first item exists here: the page buttons are mounted only for more than one page, and
      // the view is kept within the pages there are.
      if (screenshots !== NO_VALUE) setFocusedId(getScreenshotAlias(screenshots[0]))
    },
    [change, pageData, setFocusedId],
  )
  // Only the given fields are replaced, so the filter stays as it was while the page starts over.
  const changeSortOrder = useCallback(
    (sortOrder: GallerySortOrders) => change({ sortOrder, page: 1 }),
    [change],
  )
  // The reset is needed even though the view keeps its page in range: without it, page 2 of all
  // screenshots would turn into page 2 of the featured ones whenever there are that many.
  const changeFilter = useCallback(
    (filter: GalleryFilterTypes) => change({ filter, page: 1 }),
    [change],
  )
  // Adds the current order and filter to the screenshot that the pressed card hands over, so the
  // cards need to know neither.
  const clickScreenshot = useFacetCallback(
    (sortOrder, filter) => (screenshot: GalleryScreenshot) =>
      onScreenshotClicked(screenshot, sortOrder, filter),
    [onScreenshotClicked],
    [sortOrder, filter],
  )

  // The choices need a filled gallery and the message an empty one, while the grid is there for
  // both loading and filled. It therefore stays mounted when the screenshots arrive, and only its
  // loading flag changes.
  return (
    <GlassPane>
      <NavigationBarLayout
        onBackButton={goBack}
        center={<Typography type="header5A">{title}</Typography>}
        narrationText={title}
        gamepadAlias="screenshot-gallery"
        delegateByAlias={SCREENSHOTS_ALIAS}
        delegateFocusFromMemory
      >
        <Grid>
          <Grid.Row>
            <Grid.Column {...wholeWidth}>
              <Spacing size={3} />
              <Mount when={state} condition="filled">
                <div className={styles.choices}>
                  <div className={styles.dropdowns}>
                    <GalleryDropdown
                      options={useSortOptions()}
                      value={sortOrder}
                      onChange={changeSortOrder}
                    />
                    <Spacing size={2} />
                    <GalleryDropdown
                      options={useCurrentFilterOptions(screenshotLists)}
                      value={filter}
                      onChange={changeFilter}
                    />
                  </div>
                  <Spacing size={2} />
                  {managementRowButtons}
                </div>
              </Mount>
              <Spacing size={1} />
            </Grid.Column>
          </Grid.Row>
          <Landmark containerRef={screenshotsRef} alias={SCREENSHOTS_ALIAS}>
            <Grid.Row fullHeight innerRef={screenshotsRef}>
              <Grid.Column {...wholeWidth}>
                <Mount when={state} condition="empty">
                  <ScreenshotGalleryError errorType={ScreenshotGalleryErrorTypes.EmptyGallery} />
                </Mount>
                <Mount when={useFacetMap((state) => state !== 'empty', [], [state])}>
                  <ScreenshotGalleryGrid
                    displayData={pageData}
                    onScreenshotClicked={clickScreenshot}
                    innerRef={scrollViewRef}
                    loading={useFacetMap((state) => state === 'loading', [], [state])}
                    changePage={changePage}
                    totalPages={totalPages}
                    currentPage={page}
                    paginationEnabled={useFacetMap((total) => total > 1, [], [totalPages])}
                  />
                </Mount>
              </Grid.Column>
            </Grid.Row>
          </Landmark>
          <InputLegend.Space />
        </Grid>
      </NavigationBarLayout>
    </GlassPane>
  )
}

/** Screenshots that are stored but not there yet make no empty gallery. */
const useGalleryState = (screenshotLists: Facet<ScreenshotLists>) =>
  useFacetMap(
    ({ allScreenshots }, { count }) => {
      // The list is asked before the count, so screenshots provided by the owner fill the gallery
      // whatever the game has stored. With an empty list, a count of 12 means loading and a count
      // of 0 means empty.
      if (allScreenshots.length > 0) return 'filled'
      return count > 0 ? 'loading' : 'empty'
    },
    [],
    [screenshotLists, useSharedFacet(screenshotGalleryListFacet)],
  )
