/*
 * Shows one list of players as a collapsible section that starts with five rows and grows by five
 * on request. The full list stays in players, while shownCount decides how much of it is sliced
 * into rows. ListButtons raises that count through a callback and moves the focus afterwards,
 * relying on row names from getPlayerGuid that the rows also use as gamepad aliases. Going back to
 * the top moves focus to the header and leaves the count as it is.
 */
import { useCallback, useRef, type RefObject } from 'react'
import { useIsLastInputPointer } from '@pallix/device-information'
import { KeyedRows, useSetFocusedId } from '@pallix/gamepad-visual'
import { slice } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticVariants } from '@pallix/semantic-tokens'
import { Button, PanelButton, Typography } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetMemo,
  useFacetState,
  type Facet,
} from '@pallix/vessa'
import type { SocialListPlayer } from '@vanilla/engine'
import { useButtonTelemetry } from '@vanilla/ui'
import { Accordion, type AccordionProps } from '../../components/Accordion'
import { AddFriendAccordionButton, getPlayerGuid } from './AddFriendAccordionButton'
import styles from './AddFriendRoute.module.css'
import { SCREEN_TELEMETRY_NAME, type PlayerList } from './playerLists'

/**
 * Serves as the initial number of rows, as the step for more, and as the limit above which the
 * buttons appear.
 */
const ITEMS_PER_LOAD = 5
/** Pixels above the header that stay out of sight when a list is scrolled back to its top. */
const SPACE_ABOVE_HEADER = 8

export interface AddFriendAccordionProps extends Pick<
  AccordionProps,
  'expandedDefaultState' | 'collapsible'
> {
  list: PlayerList
  players: Facet<ArrayLike<SocialListPlayer>>
  /** The element that scrolls the lists. */
  scrollViewRef: RefObject<HTMLElement>
  /**
   * Which list this is and how many lists there are, for the narration. It has nothing to do with
   * the number of players.
   */
  position: [place: number, count: number]
}

/** Players who can be added, a few at a time. */
export function AddFriendAccordion({
  list,
  players,
  scrollViewRef,
  position: [place, listCount],
  ...accordion
}: AddFriendAccordionProps) {
  const { accordionId, title, hint, emptyHint, hidesCount } = list
  const { t } = useLocalization('AddFriendAccordion')
  const { t: tNarration } = useLocalization('AddFriendAccordion.narration')
  const wrapperRef = useRef<HTMLDivElement>(null)
  const count = useFacetMap(({ length }) => length, [], [players])
  // Lives as long as this component, so a changed players list keeps the number of rows the player
  // has already asked for.
  const [shownCount, setShownCount] = useFacetState(ITEMS_PER_LOAD)
  // The players are typed as ArrayLike, which promises no slice method of its own, hence the
  // helper.
  const visiblePlayers = useFacetMemo(
    (players, shownCount) => slice(players, 0, shownCount),
    [],
    [players, shownCount],
  )
  // Uses the same name for a row's key as for its gamepad alias, so a row keeps its identity when
  // the list around it changes.
  const keyOf = useCallback(
    (player: SocialListPlayer) => getPlayerGuid(player, accordionId),
    [accordionId],
  )
  // hidesCount affects the visible label alone: the narration hint still receives the number. With
  // no players, the hint is replaced by the message that nothing was found and the list's
  // emptyHint. The buttons need more than five players, so a list of exactly five has none, and a
  // list of six has both.
  return (
    <div id={accordionId} ref={wrapperRef}>
      <Spacing size={2} />
      <Accordion
        {...accordion}
        label={t(title)}
        count={hidesCount ? undefined : count}
        gamepadAlias={accordionId}
        alwaysShowHint
        onExpandNarrationHint={t('.genericOnExpandNarrationHint')}
        narrationHint={useFacetMap(
          (count) =>
            joinNarration(
              tNarration('.enumeration', [String(place), String(listCount)]),
              ...(count ? [t(hint, [String(count)])] : [t('.noSuggestionsFound'), t(emptyHint)]),
            ),
          [t, tNarration, hint, emptyHint, place, listCount],
          [count],
        )}
      >
        <Mount when={count} condition={0}>
          <AddFriendAccordionEmptyPanel title={title} />
        </Mount>
        <KeyedRows array={visiblePlayers} keyOf={keyOf}>
          {(player, index) => (
            <AddFriendAccordionButton
              player={player}
              index={index}
              list={list}
              visiblePlayers={visiblePlayers}
            />
          )}
        </KeyedRows>
        <Mount when={useFacetMap((count) => count > ITEMS_PER_LOAD, [], [count])}>
          <ListButtons
            list={list}
            players={players}
            shownCount={shownCount}
            onLoadMore={() => setShownCount((count) => count + ITEMS_PER_LOAD)}
            wrapperRef={wrapperRef}
            scrollViewRef={scrollViewRef}
          />
        </Mount>
      </Accordion>
    </div>
  )
}

interface ListButtonsProps extends Pick<
  AddFriendAccordionProps,
  'list' | 'players' | 'scrollViewRef'
> {
  /**
   * The number asked for, which can exceed the number of players: with seven of them it goes from
   * 5 to 10.
   */
  shownCount: Facet<number>
  onLoadMore: () => void
  wrapperRef: RefObject<HTMLElement>
}

/**
 * Stays mounted once everything is shown, because the way back to the top is still useful then.
 * The other button is merely disabled, as with seven players and a shownCount of 10.
 */
function ListButtons({
  list: { accordionId },
  players,
  shownCount,
  onLoadMore,
  wrapperRef,
  scrollViewRef,
}: ListButtonsProps) {
  const { t } = useLocalization('AddFriendAccordion')
  const { t: tNarration } = useLocalization('AddFriendAccordion.narration')
  const isNarrow = useWindowBreakpoint() === 'narrow'
  const setFocusedId = useSetFocusedId()
  const reportButton = useButtonTelemetry()

  // Works on the players and count from before the increase. With 5 rows shown, players[5] is the
  // sixth player and thus the first new row. The disabled state at length <= shownCount is what
  // keeps that index inside the list.
  const loadMore = useFacetCallback(
    (players, shownCount) => () => {
      onLoadMore()
      reportButton({ screen: SCREEN_TELEMETRY_NAME, button: 'LoadMoreResults' })
      // The rows mount in the next frame, and the one after it knows how far they reach.
      const firstNewRow = getPlayerGuid(players[shownCount], accordionId)
      // Focusing at once would aim at a row that isn't mounted yet. The name must be built with
      // this list's accordionId, because the same player may also have a row in another list.
      requestAnimationFrame(() => requestAnimationFrame(() => setFocusedId(firstNewRow)))
    },
    [onLoadMore, reportButton, accordionId, setFocusedId],
    [players, shownCount],
  )
  // Needs to know the last input device, since a pointer has to have the scrolling done by hand.
  const backToTop = useFacetCallback(
    (isPointer) => () => {
      // The accordion's header carries accordionId as its gamepad alias, so this selects the
      // header and not a row.
      setFocusedId(accordionId)
      // A pointer's focus scrolls nothing.
      if (isPointer && scrollViewRef.current && wrapperRef.current) {
        // A wrapper at an offset of 400 gives a scrollTop of 408, which hides the first 8 pixels
        // of the spacing above the header.
        scrollViewRef.current.scrollTop = wrapperRef.current.offsetTop + SPACE_ABOVE_HEADER
      }
      reportButton({ screen: SCREEN_TELEMETRY_NAME, button: 'BackToTop' })
    },
    [setFocusedId, accordionId, scrollViewRef, wrapperRef, reportButton],
    [useIsLastInputPointer()],
  )
  return (
    <div className={styles.buttons}>
      <Button
        horizontal
        linebreak={isNarrow}
        gamepadIndex={2}
        onClick={backToTop}
        inputLegend={t('.backToTop')}
        narrationSuffix={tNarration('.enumeration', ['1', '2'])}
      >
        {t('.backToTop')}
      </Button>
      <PanelButton.ButtonSpacing />
      <Button
        horizontal
        linebreak={isNarrow}
        gamepadIndex={3}
        gamepadAlias={`${accordionId}LoadMore`}
        onClick={loadMore}
        disabled={useFacetMap(
          ({ length }, shownCount) => length <= shownCount,
          [],
          [players, shownCount],
        )}
        inputLegend={t('.loadMoreResults')}
        narrationSuffix={tNarration('.enumeration', ['2', '2'])}
      >
        {t('.loadMoreResults')}
      </Button>
    </div>
  )
}

/**
 * Reuses the list's title under the general text, so that several empty lists can be told apart.
 */
function AddFriendAccordionEmptyPanel({ title }: { title: string }) {
  const { t } = useLocalization('AddFriendAccordionEmptyPanel')
  const { dimmer } = useSemanticVariants()
  return (
    <div className={styles.empty}>
      <Panel role="neutral80" compact border>
        <Spacing size={3} />
        <Typography type="body" align="center">
          {t('.noSuggestionsFound')}
        </Typography>
        <Typography type="captionShort" variant={dimmer} align="center">
          {t(title)}
        </Typography>
        <Spacing size={3} />
      </Panel>
    </div>
  )
}
