/*
 * Renders the three achievement lists, each inside a frame that gives it narration, a focus
 * landmark and a measurable container. useTabList measures that container and builds the props
 * that the lists share, and TabFrame attaches the ref it returns, so the two have to be used
 * together. AllTab shows one list in three sections, while the locked and completed tabs share
 * GridTab and differ in their data and empty message.
 */
import { Landmark } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { useOnComponentResize } from '@pallix/scaling'
import { GridListVirtualized, InputLegend, SectionListVirtualized } from '@pallix/ui'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, useFacetState, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  completedAchievementsSelector,
  groupedAchievementsSelector,
  isAchievementsLoadedSelector,
  lockedOrInProgressAchievementsSelector,
  type Achievement,
} from '@vanilla/engine'
import { useCallback, useRef, type ReactNode } from 'react'
import { GridListItemWrapper, SectionListItemWrapper } from './items'
import { NothingCompletedMessage, NothingLockedMessage } from './messages'

type AchievementsTab = 'all' | 'locked' | 'completed'

/**
 * The satisfies clause makes the compiler demand an alias for every tab while keeping the exact
 * keys for lookups.
 */
export const tabAliasLookup = {
  all: 'all-tab-wrapper',
  locked: 'locked-tab-wrapper',
  completed: 'completed-tab-wrapper',
} satisfies Record<AchievementsTab, string>

/** Of the four blocks that the screen speaks of, the summary is the first. */
const positions = { all: '2', locked: '3', completed: '4' } satisfies Record<
  AchievementsTab,
  string
>

/**
 * In rem, as both lists expect it. The container's height, by contrast, is passed in pixels.
 */
const ROW_HEIGHT = 7

/** What the three lists have in common, and the measured height that they need. */
function useTabList(tab: AchievementsTab) {
  // TabFrame puts this ref on the element around the list. Without that there would be nothing to
  // measure and the height would stay 0.
  const containerRef = useRef<HTMLDivElement>(null)
  // Starts at 0 and gets its first real value from the resize callback. Held as a facet, it
  // reaches the list as such rather than as a plain number.
  const [height, setHeight] = useFacetState(0)
  useOnComponentResize(
    containerRef,
    useCallback(({ height }: DOMRect) => setHeight(height), [setHeight]),
  )
  const isLoaded = useSharedFacet(isAchievementsLoadedSelector)
  // The gamepad alias has to match the one that TabFrame delegates focus to, for example
  // 'locked-tab-content' for the locked tab. Changing the pattern in one place cuts the focus
  // chain between landmark and list.
  const listProps = {
    gamepadAlias: `${tab}-tab-content`,
    containerSizePixels: height,
    loading: useFacetMap((isLoaded) => !isLoaded, [], [isLoaded]),
    padSpinnerVertically: true,
    renderTracker: trackContent,
    footer: (
      <>
        <InputLegend.Space extraSpace={<Spacing size={1} />} />
        <Spacing size={1} />
      </>
    ),
  }
  return { containerRef, listProps }
}

/**
 * Passed to the lists as their render tracker, so the meaningful event is complete when the list
 * reports its content as shown. TabFrame's contentful event, in contrast, is marked complete as
 * soon as the frame renders.
 */
const trackContent = (isContentShown: boolean) => (
  <RenderTrackingEvent type="meaningful" renderingCompleted={isContentShown} />
)

interface TabFrameProps extends Pick<ReturnType<typeof useTabList>, 'containerRef'> {
  tab: AchievementsTab
  children: ReactNode
}

/**
 * The narration gives the tab's label and its place: the locked tab passes '3' and '4', as the
 * third of four blocks. The landmark and the div take the same ref, so focus handling and
 * measuring refer to one element.
 */
function TabFrame({ tab, containerRef, children }: TabFrameProps) {
  const { t } = useLocalization('Achievements')
  return (
    <NarrationContext
      text={joinNarration(
        t('.narration.tab', [t(`.${tab}`), positions[tab], '4']),
        t('.narration.selected'),
      )}
    >
      <Landmark
        containerRef={containerRef}
        alias={tabAliasLookup[tab]}
        delegateFocusByAlias={`${tab}-tab-content`}
      >
        <div ref={containerRef} style={{ flex: '1 1 0' }}>
          {children}
        </div>
      </Landmark>
      <RenderTrackingEvent type="contentful" renderingCompleted />
    </NarrationContext>
  )
}

export function AllTab() {
  const { t } = useLocalization('Achievements')
  const { containerRef, listProps } = useTabList('all')
  // The sections keep this order whatever they hold, with achievements in progress first. The
  // translation function is a dependency, so the titles are rebuilt when it changes.
  const sections = useFacetMap(
    ({ inProgress, locked, completed }) => [
      { title: t('.inProgress'), role: 'informativeTint' as const, data: inProgress },
      { title: t('.locked'), role: 'secondary' as const, data: locked },
      { title: t('.completed'), role: 'successTint' as const, data: completed },
    ],
    [t],
    [useSharedFacet(groupedAchievementsSelector)],
  )
  return (
    <TabFrame tab="all" containerRef={containerRef}>
      <SectionListVirtualized
        {...listProps}
        data={sections}
        rowSizeInRem={ROW_HEIGHT}
        renderItem={(item) => <SectionListItemWrapper item={item} />}
      />
    </TabFrame>
  )
}

/**
 * Achievements in progress are listed here as well, since they are not completed yet. The empty
 * message therefore appears when neither kind is left.
 */
export const LockedTab = () => (
  <GridTab
    tab="locked"
    achievements={useSharedFacet(lockedOrInProgressAchievementsSelector)}
    emptyMessage={<NothingLockedMessage />}
  />
)

export const CompletedTab = () => (
  <GridTab
    tab="completed"
    achievements={useSharedFacet(completedAchievementsSelector)}
    emptyMessage={<NothingCompletedMessage />}
  />
)

interface GridTabProps {
  tab: AchievementsTab
  achievements: Facet<ArrayLike<Achievement>>
  emptyMessage: ReactNode
}

/**
 * One column turns the grid list into a plain list of rows. Unlike in AllTab, the index and length
 * come straight from the list, as there are no section headers to leave out.
 */
function GridTab({ tab, achievements, emptyMessage }: GridTabProps) {
  const { containerRef, listProps } = useTabList(tab)
  return (
    <TabFrame tab={tab} containerRef={containerRef}>
      <GridListVirtualized
        {...listProps}
        data={achievements}
        columnCount={1}
        rowSizeRem={ROW_HEIGHT}
        header={<Spacing size={2} />}
        headerSizeRem={0.8}
        emptyMessage={emptyMessage}
        renderItem={({ item, index, listLength }) => (
          <GridListItemWrapper item={item} index={index} listLength={listLength} />
        )}
      />
    </TabFrame>
  )
}
