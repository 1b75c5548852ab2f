import type { FacetProp } from '@pallix/vessa'

export interface ImageProps {
  className?: FacetProp<string | undefined>
  src: FacetProp<string | undefined>
  /** "pixelated" keeps the pixels of small pictures sharp, and all of one size. */
  imageRendering?: FacetProp<string | undefined>
  /** A size as the style takes it, with its unit. */
  width?: FacetProp<string | undefined>
  height?: FacetProp<string | undefined>
  /** Fills the width, in this proportion. */
  aspectRatio?: { width: number; height: number }
  /** Fills the whole box and cuts off what does not fit. */
  cover?: boolean
}
