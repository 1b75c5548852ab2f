import { useCallback, type RefObject } from 'react'
import { useOnComponentResize } from '@pallix/scaling'
import { useFacetState, type Facet } from '@pallix/vessa'

/** "spacious" as soon as the content takes more than one line. */
export type LayoutMode = 'default' | 'spacious'

export function useLayoutMode(element: RefObject<Element>, threshold: number): Facet<LayoutMode> {
  const [mode, setMode] = useFacetState<LayoutMode>('default')
  useOnComponentResize(
    element,
    useCallback(
      // At some scales the threshold is a hair below the whole pixels that it stands for.
      ({ height }) => setMode(Math.round(height) > Math.round(threshold) ? 'spacious' : 'default'),
      [setMode, threshold],
    ),
  )
  return mode
}
