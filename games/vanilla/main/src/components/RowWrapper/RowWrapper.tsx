import { useMemo, useRef, type ComponentType } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { OverrideRouteIsActive, useRouteParams } from '@pallix/router'
import { DisplayedProvider } from '@pallix/scaling'
import { Grid, type NarrowSize, type WideSize } from '@pallix/ui'
import { Mount, useFacetMap, type Facet } from '@pallix/vessa'
import { useIsTabActive } from '../../hooks'
import styles from './RowWrapper.module.css'

export interface RowWrapperProps {
  /** The tab's content, which takes no props. */
  Component: ComponentType
  /** The tab's name in the path. */
  route: string
  /** Columns that the content takes, in the middle of its row. */
  wideSize: WideSize
  narrowSize: NarrowSize
}

/**
 * One tab of a screen, as a row of its grid. It is made when the player first opens it, and then only
 * hidden while another one shows: coming back to it is immediate, and finds everything as it was. A tab
 * that stands in a column, or takes more than a frame to make, has `TabWrapper`.
 */
export function RowWrapper({ route, ...props }: RowWrapperProps) {
  const isVisible = useFacetMap(
    ({ tab }) => tab === route,
    [route],
    [useRouteParams<{ tab?: string }>()],
  )
  const wasVisible = useRef(false)
  const wasEverVisible = useFacetMap(
    (isVisible) => (wasVisible.current = wasVisible.current || isVisible),
    [],
    [isVisible],
  )
  return (
    <Mount when={wasEverVisible}>
      <Tab {...props} isVisible={isVisible} />
    </Mount>
  )
}

interface TabProps extends Omit<RowWrapperProps, 'route'> {
  isVisible: Facet<boolean>
}

function Tab({ Component, wideSize, narrowSize, isVisible }: TabProps) {
  const rowRef = useRef<HTMLElement>(null)
  const isActive = useIsTabActive(isVisible)
  const content = useMemo(() => <Component />, [Component])
  const side = (
    <Grid.Column
      // Half of what is left over; both sizes are even.
      wideSize={((12 - wideSize) / 2) as WideSize}
      narrowSize={((8 - narrowSize) / 2) as NarrowSize}
    />
  )
  return (
    <OverrideRouteIsActive value={isActive}>
      <Landmark
        containerRef={rowRef}
        disabled={useFacetMap((isActive) => !isActive, [], [isActive])}
      >
        <Grid.Row
          fullHeight
          innerRef={rowRef}
          className={useFacetMap(
            (isVisible) => (isVisible ? undefined : styles.hidden),
            [],
            [isVisible],
          )}
        >
          {side}
          <Grid.Column wideSize={wideSize} narrowSize={narrowSize}>
            <DisplayedProvider value={isVisible}>{content}</DisplayedProvider>
          </Grid.Column>
          {side}
        </Grid.Row>
      </Landmark>
    </OverrideRouteIsActive>
  )
}
