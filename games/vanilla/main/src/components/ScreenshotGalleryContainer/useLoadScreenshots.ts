import { useFacetEffect, useSharedFacet } from '@pallix/vessa'
import { screenshotGalleryListFacet } from '@vanilla/engine'
import { useRef } from 'react'

/** Has the game load the player's screenshots, once for each visit to the screen. */
export function useLoadScreenshots() {
  const hasAsked = useRef(false)
  useFacetEffect(
    (gallery) => {
      if (hasAsked.current) return
      hasAsked.current = true
      gallery.loadScreenshots()
    },
    [],
    [useSharedFacet(screenshotGalleryListFacet)],
  )
}
