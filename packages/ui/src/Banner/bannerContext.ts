import { createContext } from 'react'

interface BannerContext {
  /** Said after every link of a banner that can be closed, which would not be noticed otherwise. */
  linkNarrationSuffix?: string
}

export const bannerContext = createContext<BannerContext>({})
