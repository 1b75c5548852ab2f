/*
 * Lays out a message in two parts, the side menu and a scrolling body, for wide and narrow
 * windows. The caller supplies the body as a component, and the remaining props pass unchanged to
 * the side menu. One width decides both the grid's columns and the spacing and frame chosen here,
 * so the two switch together.
 */
import { useWindowBreakpoint } from '@pallix/scaling'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Grid } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { useFacetMap, type Facet } from '@pallix/vessa'
import type { InboxMessage } from '@vanilla/engine'
import { clsx } from 'clsx'
import type { ComponentType } from 'react'
import { InboxMessageSideMenu, type InboxMessageSideMenuProps } from './InboxMessageSideMenu'
import styles from './InboxMessageDetailsRoute.module.css'

/**
 * The side menu's fullHeight and spacingAroundSideMenu are left out because GridDisplay derives
 * them from the window width.
 */
export interface GridDisplayProps extends Pick<
  InboxMessageSideMenuProps,
  'message' | 'children' | 'title' | 'imageIndex' | 'imageDefault'
> {
  /** Draws the body. */
  content: ComponentType<{ message: Facet<InboxMessage> }>
}

/** In rem: below it, the message fills the window from edge to edge. */
const NARROW_WIDTH = 102

/** A message: at the side what it is and what can be done, beside it what it says. */
export function GridDisplay({ content: Content, ...props }: GridDisplayProps) {
  // Must use the same width as narrowBreakpointWidth on the grid. The columns then add up to 1 + 3
  // + 7 + 1 = 12 when wide and 0 + 3 + 5 + 0 = 8 when narrow, where the outer margins vanish.
  const isNarrow = useWindowBreakpoint(NARROW_WIDTH) === 'narrow'
  const { background, border } = useSemanticColors('neutral')
  // In a narrow window this is false, which React draws as nothing. The same value goes around the
  // side menu and above and below the body.
  const space = !isNarrow && <Spacing size={2} />
  return (
    <Grid noGutters={isNarrow} narrowBreakpointWidth={NARROW_WIDTH}>
      <Grid.Row fullHeight>
        <Grid.Column wideSize={1} narrowSize={0} />
        <Grid.Column wideSize={3} narrowSize={3}>
          <InboxMessageSideMenu {...props} fullHeight={isNarrow} spacingAroundSideMenu={space} />
        </Grid.Column>
        <Grid.Column wideSize={7} narrowSize={5}>
          <ScrollView
            floating={isNarrow}
            delegateFocusFromMemory
            emptyFocusableNarrationText={useFacetMap(({ content }) => content, [], [props.message])}
          >
            {space}
            <div
              className={clsx(
                styles.body,
                background.base,
                !isNarrow && [styles.framedBody, border.base],
              )}
            >
              <Content message={props.message} />
            </div>
            {space}
          </ScrollView>
        </Grid.Column>
        <Grid.Column wideSize={1} narrowSize={0} />
      </Grid.Row>
    </Grid>
  )
}
