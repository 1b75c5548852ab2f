import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, useNarrateText } from '@pallix/narrator'
import { Typography } from '@pallix/ui'
import { IconArrowDownWhite, IconArrowUpWhite } from '@pallix/ui-icons'
import { Pressable } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import {
  createStaticFacet,
  Mount,
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { useExpandable } from '@vanilla/ui'
import { noop } from 'es-toolkit'
import type { ReactNode } from 'react'
import styles from './Accordion.module.css'

export interface AccordionProps {
  label: string
  /** How many things there are inside. */
  count?: Facet<number>
  children?: ReactNode
  expandedDefaultState?: boolean
  /** False keeps it as it is: the header is only a title then. */
  collapsible?: boolean
  /** The header's name for focus. */
  gamepadAlias?: string
  /** Said last, while it is closed. */
  narrationHint?: FacetProp<string>
  /** Says the hint while it is open too. */
  alwaysShowHint?: boolean
  /** Said when it opens. */
  onExpandNarrationHint?: string
  /** Called when it has been opened or closed. */
  onChange?: (isExpanded: boolean) => void
}

const unknown = createStaticFacet(undefined)

/** A section that opens and closes. */
export function Accordion({
  label,
  count,
  children,
  expandedDefaultState = false,
  collapsible = true,
  gamepadAlias,
  narrationHint = '',
  alwaysShowHint = false,
  onExpandNarrationHint = '',
  onChange,
}: AccordionProps) {
  const { t } = useLocalization('Accordion')
  const { narrateText } = useNarrateText()
  const [isExpanded, setIsExpanded] = useFacetState(expandedDefaultState)
  const [style, contentRef, endOpening] = useExpandable(isExpanded)
  const isCollapsed = useFacetMap((isExpanded) => !isExpanded, [], [isExpanded])

  const toggle = useFacetCallback(
    (isExpanded) => () => {
      narrateText(
        isExpanded
          ? t('.stateCollapsed')
          : [t('.stateExpanded'), onExpandNarrationHint].join(NARRATION_SEPARATOR),
      )
      setIsExpanded(!isExpanded)
      onChange?.(!isExpanded)
    },
    [t, narrateText, onExpandNarrationHint, setIsExpanded, onChange],
    [isExpanded],
  )
  const narration = useFacetMap(
    (isExpanded, count, hint) =>
      [
        count === undefined
          ? label
          : t('.narrationCountLabel', [label, count > 100 ? '100+' : String(count)]),
        t('.narrationComponentType'),
        t(isExpanded ? '.stateExpanded' : '.stateCollapsed'),
        isExpanded && !alwaysShowHint ? '' : hint,
      ].join(NARRATION_SEPARATOR),
    [t, label, alwaysShowHint],
    [isExpanded, count ?? unknown, useFacetWrap(narrationHint)],
  )
  return (
    <>
      {/* The header stands above its place, and must not reach into what is before it. */}
      <Spacing size={1} />
      <Pressable
        variant="neutral80"
        isElevated
        reflection="bevel"
        gamepadAlias={gamepadAlias}
        onClick={collapsible ? toggle : noop}
        onDown={() => {
          // While it opens, the next section is still nearer than what is inside this one.
          endOpening()
          return false
        }}
        inputLegend={useFacetMap(
          (isExpanded) => collapsible && t(isExpanded ? '.closeInputLegend' : '.openInputLegend'),
          [t, collapsible],
          [isExpanded],
        )}
        narrationText={narration}
      >
        <div className={styles.header}>
          <Typography type="body">{label}</Typography>
          <Spacing size={2} />
          <Typography type="body">
            {useFacetMap(
              (count) => (count === undefined ? '' : `(${count})`),
              [],
              [count ?? unknown],
            )}
          </Typography>
          {collapsible && (
            <div className={styles.arrow}>
              <Mount when={isExpanded}>
                <IconArrowUpWhite />
              </Mount>
              <Mount when={isCollapsed}>
                <IconArrowDownWhite />
              </Mount>
            </div>
          )}
        </div>
      </Pressable>
      <FocusGroup disabled={isCollapsed}>
        <fast-div className={styles.body} style={style}>
          <div ref={contentRef}>{children}</div>
        </fast-div>
      </FocusGroup>
    </>
  )
}
