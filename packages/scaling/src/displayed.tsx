import { useContext, type ReactNode } from 'react'
import {
  createFacetContext,
  useFacetMap,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'

const displayedContext = createFacetContext(true)

/** False while the enclosing screen or tab is covered by another one and has no boxes to measure. */
export const useIsDisplayed = (): Facet<boolean> => useContext(displayedContext)

export interface DisplayedProviderProps {
  value: FacetProp<boolean>
  children?: ReactNode
}

/** For whoever hides a whole screen or tab: what has to look at it in every frame rests meanwhile. */
export function DisplayedProvider({ value, children }: DisplayedProviderProps) {
  const isDisplayed = useFacetMap(
    (own, outer) => own && outer,
    [],
    [useFacetWrap(value), useIsDisplayed()],
  )
  return <displayedContext.Provider value={isDisplayed}>{children}</displayedContext.Provider>
}
