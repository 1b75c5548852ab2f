import { useIsWindowNarrowFacet } from '@pallix/scaling'
import {
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { PlayScreenWorldLayoutMode, screenSpecificOptionsFacet } from '@vanilla/engine'

const { Default, Grid, List } = PlayScreenWorldLayoutMode

/** In rem. Narrower windows have no room for a grid of worlds, nor for the button that chooses it. */
export const NARROW_WIDTH = 102

/**
 * List or grid: the game keeps what the player has chosen. Whoever never chose gets what suits the
 * window, until they first choose.
 */
export function useWorldLayout(): { isListLayout: Facet<boolean>; toggleLayout: () => void } {
  const options = useSharedFacet(screenSpecificOptionsFacet)
  const [isUntouched, setIsUntouched] = useFacetState(true)
  const isListLayout = useFacetMap(
    ({ playScreenWorldLayoutMode: mode }, isNarrow, isUntouched) =>
      isUntouched && mode === Default ? isNarrow : mode === List,
    [],
    [options, useIsWindowNarrowFacet(NARROW_WIDTH), isUntouched],
  )
  const toggleLayout = useFacetCallback(
    (options, isList) => () => {
      setIsUntouched(false)
      options.playScreenWorldLayoutMode = isList ? Grid : List
    },
    [setIsUntouched],
    [options, isListLayout],
  )
  return { isListLayout, toggleLayout }
}
