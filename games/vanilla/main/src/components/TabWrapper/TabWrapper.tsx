import { DeferredMountProvider } from '@pallix/deferred-mount'
import { OverrideRouteIsActive, useRouteParams } from '@pallix/router'
import { RouteInstantTransition } from '@pallix/ui'
import { useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import { useMemo, type ComponentType } from 'react'
import { useIsTabActive } from '../../hooks'

export interface TabWrapperProps {
  /** Draws the tab. Another component begins anew. */
  component: ComponentType
  /** The tab's name in the path; without one the tab is that of the path which names none. */
  tab?: string
}

/**
 * One tab of a screen whose path names the tab. It is made when the player first opens it, a few
 * controls in each frame, and from then on only hidden. A tab that is a row of the page's grid has
 * `RowWrapper`, which makes it in one go.
 */
export function TabWrapper({ component: Content, tab }: TabWrapperProps) {
  const isVisible = useFacetMap(
    (params) => params.tab === tab,
    [tab],
    [useRouteParams<{ tab?: string }>()],
  )
  const isActive = useIsTabActive(isVisible)
  const ContentWhileActive = useMemo(
    () => () => (
      <OverrideRouteIsActive value={isActive}>
        <Content />
      </OverrideRouteIsActive>
    ),
    [Content, isActive],
  )
  return (
    <DeferredMountProvider>
      <RouteInstantTransition
        visible={useFacetUnwrap(isVisible) === true}
        unmountOnExit={false}
        contentComponent={ContentWhileActive}
      />
    </DeferredMountProvider>
  )
}
