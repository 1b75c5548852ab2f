import { DeferredMountProvider } from '@pallix/deferred-mount'
import { useRouteParams } from '@pallix/router'
import { RouteInstantTransition } from '@pallix/ui'
import { useFacetMap, useFacetUnwrap } from '@pallix/vessa'
import type { ComponentType } from 'react'

export interface TabWrapperProps {
  /** Draws the tab. Another component begins anew. */
  component: ComponentType
  /** The tab's name in the path; without one the tab is that of the path which names none. */
  tab?: string
}

/**
 * One tab of a screen whose path names the tab. It is made when the player first opens it, a few
 * controls in each frame, and from then on only hidden.
 */
export function TabWrapper({ component, tab }: TabWrapperProps) {
  const isVisible = useFacetUnwrap(
    useFacetMap((params) => params.tab === tab, [tab], [useRouteParams<{ tab?: string }>()]),
  )
  return (
    <DeferredMountProvider>
      <RouteInstantTransition
        visible={isVisible === true}
        unmountOnExit={false}
        contentComponent={component}
      />
    </DeferredMountProvider>
  )
}
