import { createStaticFacet, type Facet } from '@pallix/vessa'
import { createContext, useContext } from 'react'

const ScreenAnimationContext = createContext<Facet<boolean>>(createStaticFacet(false))

/** Tells everything below whether the player wants screens to move. */
export const ScreenAnimationEnabledProvider = ScreenAnimationContext.Provider

export const useScreenAnimationEnabled = () => useContext(ScreenAnimationContext)
