/*
 * Draws one tab and keeps the gamepad focus together with the selection. `Tab` compares its value
 * with the selected one and hands the outcome to `Face` as a plain boolean, while label, icons and
 * badge stay facets. A press only calls `requestChange`; the look changes once `selectedValue`
 * does. The tabs of a bar share `selectedNodeId`, where a newly selected tab finds the node
 * selected before it and then leaves its own.
 */
import { useEffect, useRef, type MutableRefObject, type ReactNode } from 'react'
import { useFocusTreeAPI, useSetFocusedId } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useSemanticColors, useSemanticModifiers } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/typography'
import {
  EllipsisPrimitive,
  Focus,
  focusClass,
  InteractivePrimitive,
  Spacing,
} from '@pallix/ui-primitive'
import { useFacetCallback, useFacetMap, With, type Facet, type FacetProp } from '@pallix/vessa'
import { Unwrap } from '@pallix/vessa/Unwrap'
import { clsx } from 'clsx'
import { Badge } from '../Badge'
import { getFocusAlias } from './getFocusAlias'
import styles from './TabBar.module.css'

export interface TabBarItem {
  /** Tells the tab from the others, and is part of its focus alias. */
  value: string
  label: string
  /** Spoken last. */
  hint?: string
  /** Drawn before the label. */
  icons?: { selected: ReactNode; unselected: ReactNode }
  /** A number of news; 0 shows too. */
  badge?: number | null
}

interface TabProps {
  tab: Facet<TabBarItem>
  /**
   * Counts from 0; the narration adds 1.
   */
  index: number
  count: Facet<number>
  selectedValue: Facet<string>
  /** The node of the tab that is selected, or was until now. */
  selectedNodeId: MutableRefObject<number | undefined>
  aliasNamespace: string
  hoverSound?: FacetProp<string | undefined>
  requestChange: (value: string, usingGamepadShortcut: boolean) => void
}

/** One tab. It renders again only when it becomes the selected one, or no longer is. */
export function Tab(props: TabProps) {
  // Values must differ within a bar, or several tabs would count as selected and write to the same
  // `selectedNodeId`.
  const isSelected = useFacetMap(
    (tab, selectedValue) => tab.value === selectedValue,
    [],
    [props.tab, props.selectedValue],
  )
  return (
    <Unwrap data={isSelected}>{(isSelected) => <Face {...props} isSelected={isSelected} />}</Unwrap>
  )
}

function Face({
  tab,
  index,
  count,
  selectedNodeId,
  aliasNamespace,
  hoverSound,
  requestChange,
  isSelected,
}: Omit<TabProps, 'selectedValue'> & { isSelected: boolean }) {
  const { t } = useLocalization('TabBar')
  const { background, border, icon } = useSemanticColors('neutral')
  const { pressed } = useSemanticModifiers()
  // Decides both the class that makes room and whether the badge is drawn, so the two agree. Null
  // and undefined mean no badge, while 0 is a number like others.
  const badge = useFacetMap(({ badge }) => badge, [], [tab])

  // The false says that the tab itself was pressed, for which `requestChange` also speaks. The
  // selected tab keeps this handler: pressing it is confirmed aloud, but asks for nothing.
  const onClick = useFacetCallback(
    ({ value }) =>
      () =>
        requestChange(value, false),
    [requestChange],
    [tab],
  )
  // Whoever is on the selected tab, or comes back to it, goes with the selection.
  const api = useFocusTreeAPI()
  const setFocusedId = useSetFocusedId()
  const nodeId = useRef<number>()
  // If the selection goes from node 3 to node 5, the tab of node 5 reads 3, stores 5 and takes
  // over the focus if node 3 has it. The tab of node 3 stops at the first line, as it is no longer
  // selected.
  useEffect(() => {
    if (!isSelected || nodeId.current === undefined) return
    // Must be read before the next line overwrites it. A tab that loses the selection doesn't
    // clear it, so the id is still there for its successor, even if no tab was selected in
    // between.
    const lastId = selectedNodeId.current
    selectedNodeId.current = nodeId.current
    // The first tab to be selected in a bar has no predecessor, and so no focus to take over.
    if (lastId === undefined) return
    // The player has chosen it, so nothing that was awaited takes the focus from it. What is only
    // remembered passes on after that.
    if (api.current.isFocused(lastId)) setFocusedId(nodeId.current)
    api.current.passOnFocus(lastId, nodeId.current)
  }, [api, setFocusedId, isSelected, selectedNodeId])

  // The second of three tabs, with index 1, passes "2" and "3" to the text about its place. A
  // missing hint is left out.
  const narrationText = useFacetMap(
    ({ label, hint }, count) =>
      joinNarration(
        label,
        t('.narrationComponentType'),
        t('.selectedTab', [String(index + 1), String(count)]),
        t(isSelected ? '.selected' : '.notSelected'),
        hint,
      ),
    [t, index, isSelected],
    [tab, count],
  )
  // The alias follows the tab's value, not its place, so it still fits after tabs are reordered.
  // The selected tab gets no legend for opening, since a press would change nothing.
  return (
    <InteractivePrimitive
      nodeIdRef={nodeId}
      className={clsx(
        styles.tab,
        background.interactive,
        border.base,
        isSelected && [styles.selected, pressed],
      )}
      classNameFocused={clsx(focusClass, styles.focused)}
      gamepadIndex={index}
      gamepadAlias={useFacetMap(
        ({ value }) => getFocusAlias(aliasNamespace, value),
        [aliasNamespace],
        [tab],
      )}
      inputLegend={!isSelected && t('.open')}
      narrationText={narrationText}
      soundEffectHovered={hoverSound}
      onClick={onClick}
    >
      <fast-div
        className={useFacetMap(
          (badge) => clsx(styles.content, (badge ?? null) !== null && styles.besideBadge),
          [],
          [badge],
        )}
      >
        <With data={useFacetMap(({ icons }) => icons, [], [tab])}>
          {(icons) => (
            <>
              <Unwrap data={icons}>
                {({ selected, unselected }) => (isSelected ? selected : unselected)}
              </Unwrap>
              <Spacing size={2} />
            </>
          )}
        </With>
        <Typography type="body" role="neutral" interactive={!isSelected} className={styles.label}>
          <EllipsisPrimitive mayWrap>
            {useFacetMap(({ label }) => label, [], [tab])}
          </EllipsisPrimitive>
        </Typography>
      </fast-div>
      <With data={badge}>
        {(count) => (
          <div className={styles.badge}>
            <Badge>{count}</Badge>
          </div>
        )}
      </With>
      {isSelected && <div className={clsx(styles.indicator, icon.base)} />}
      <Focus role="neutral" />
    </InteractivePrimitive>
  )
}
