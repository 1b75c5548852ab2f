import { useEffect, useState } from 'react'
import { onWindowResize } from './onWindowResize'
import { useSizeInPixels } from './useSizeInPixels'

/** Rem. A window below it is that of a phone held upright. */
export const NARROW_WIDTH = 70

export type WindowBreakpoint = 'narrow' | 'tablet' | 'desktop'

/** The window's width class; widths in rem. The first render always sees "desktop". */
export function useWindowBreakpoint(
  narrowBreakpointWidth = NARROW_WIDTH,
  tabletBreakpointWidth = 128,
): WindowBreakpoint {
  const [breakpoint, setBreakpoint] = useState<WindowBreakpoint>('desktop')
  const narrowWidth = useSizeInPixels(narrowBreakpointWidth)
  const tabletWidth = useSizeInPixels(tabletBreakpointWidth)

  useEffect(() => {
    const evaluate = () => {
      const width = window.innerWidth
      setBreakpoint(width < narrowWidth ? 'narrow' : width < tabletWidth ? 'tablet' : 'desktop')
    }
    evaluate()
    return onWindowResize(evaluate)
  }, [narrowWidth, tabletWidth])

  return breakpoint
}
