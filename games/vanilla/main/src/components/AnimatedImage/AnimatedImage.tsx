import { animationFacet } from '@pallix/engine'
import { Image, type ImageProps } from '@pallix/ui-primitive'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'

export interface AnimatedImageProps extends Pick<ImageProps, 'className'> {
  gifSrc: string
  /** Shown to players who want their screens to keep still. */
  imageSrc: string
}

/** A picture that moves only while screens may. */
export function AnimatedImage({ gifSrc, imageSrc, className }: AnimatedImageProps) {
  const src = useFacetMap(
    (shouldAnimate) => (shouldAnimate ? gifSrc : imageSrc),
    [gifSrc, imageSrc],
    [useShouldAnimate()],
  )
  return <Image className={className} src={src} imageRendering="pixelated" />
}

export const useShouldAnimate = (): Facet<boolean> =>
  useFacetMap(
    ({ screenAnimationEnabled }) => screenAnimationEnabled,
    [],
    [useSharedFacet(animationFacet)],
  )
