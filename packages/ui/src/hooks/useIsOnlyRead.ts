import { useNarrationEnabled } from '@pallix/narrator'
import { usePropMap, type FacetProp } from '@pallix/vessa'

/**
 * Whether the panel of a setting is to take the focus by itself: nothing on a disabled one can, but
 * whoever has the screen read aloud must be able to reach it, to hear what it is.
 */
export function useIsOnlyRead(isDisabled: FacetProp<boolean | undefined>): FacetProp<boolean> {
  const isNarrationEnabled = useNarrationEnabled()
  return usePropMap(
    (isDisabled) => isDisabled === true && isNarrationEnabled,
    [isNarrationEnabled],
    [isDisabled],
  )
}
