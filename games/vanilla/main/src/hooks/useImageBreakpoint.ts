import { useIsWindowNarrow, useIsWindowNarrowFacet } from '@pallix/scaling'
import type { Facet } from '@pallix/vessa'

export interface ImagePlace {
  /** Columns that the picture's panel takes in a wide and in a narrow window. */
  wide: number
  narrow: number
  /** The picture's own width in pixels. */
  width: number
}

/** True while the window is so narrow that a picture is drawn at half its size. */
export const useImageBreakpointFacet = (place: ImagePlace): Facet<boolean> =>
  useIsWindowNarrowFacet(getBreakpoint(place))

/** @deprecated Renders the component again at every change: prefer `useImageBreakpointFacet`. */
export const useImageBreakpoint = (place: ImagePlace): boolean =>
  useIsWindowNarrow(getBreakpoint(place))

/** In rem. Only one sort of picture has been measured. */
function getBreakpoint({ wide, narrow, width }: ImagePlace): number {
  if (wide === 8 && (narrow === 5 || narrow === 6) && width >= 220 && width <= 260) return 102
  console.warn(`No breakpoint for a picture ${width} wide in ${wide} or ${narrow} columns`)
  return 70
}
