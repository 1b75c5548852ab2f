import { useWindowBreakpoint } from '@pallix/scaling'
import { ScrollViewContainer } from '@pallix/ui'
import type { ScrollViewProps } from '@pallix/ui-internal'
import { useScreenAnimationEnabled } from '@pallix/ui-primitive'
import { useFacetLayoutEffect, useFacetUnwrap, type Facet } from '@pallix/vessa'
import { useRef } from 'react'

export interface TabScrollViewProps extends Omit<
  ScrollViewProps,
  'innerRef' | 'floating' | 'defaultFocusedChildBehavior' | 'spinnerBackgroundColor'
> {
  /** Names what is shown: whatever comes next begins at its top. */
  shown: Facet<unknown>
}

/**
 * Scrolls what is chosen in the menu beside it, and covers it with a spinner until it has loaded and
 * been mounted.
 */
export function TabScrollView({ shown, ...props }: TabScrollViewProps) {
  const scrollRef = useRef<HTMLElement>(null)
  useFacetLayoutEffect(
    () => {
      if (scrollRef.current) scrollRef.current.scrollTop = 0
    },
    [],
    [shown],
  )
  const isAnimated = useFacetUnwrap(useScreenAnimationEnabled())
  return (
    <ScrollViewContainer
      {...props}
      innerRef={scrollRef}
      floating={useWindowBreakpoint() !== 'desktop'}
      defaultFocusedChildBehavior="remember"
      spinnerBackgroundColor={isAnimated === false ? '#48494A' : 'transparent'}
    />
  )
}
