/*
 * Shows one picture out of a list and picks again whenever its box changes width. The container's
 * measured width, rounded to whole pixels, goes into a facet that findWidest maps together with
 * the list. The chosen picture then sets both the source and the pixel width of the Image inside.
 */
import { useCallback, useRef } from 'react'
import { useOnComponentResize } from '@pallix/scaling'
import {
  useFacetMap,
  useFacetState,
  useFacetWrap,
  With,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { Image } from './Image'
import type { ImageProps } from './props'
import styles from './Image.module.css'

export interface ResponsiveImage {
  src: string
  /** The width at which the picture is shown, in pixels. */
  maxWidth: number
}

export interface ImageResponsiveProps extends Pick<ImageProps, 'cover' | 'className' | 'height'> {
  images: FacetProp<readonly ResponsiveImage[]>
}

/** The widest of several pictures that fits; none while there is no room for any. */
export function ImageResponsive({ images, ...props }: ImageResponsiveProps) {
  const container = useRef<HTMLDivElement>(null)
  const [width, setWidth] = useFacetState(0)
  useOnComponentResize(
    container,
    useCallback((rectangle) => setWidth(Math.round(rectangle.width)), [setWidth]),
  )
  const chosen = useFacetMap(findWidest, [], [useFacetWrap(images), width])
  return (
    <div ref={container} className={styles.inPixels}>
      <With data={chosen}>{(image) => <ChosenImage {...props} image={image} />}</With>
    </div>
  )
}

/**
 * With maxWidth 320, 640 and 1280 and a width of 700, the filter keeps 320 and 640 and the result
 * is 640. An empty list gives undefined. The sort works on the filtered copy, so the caller's list
 * keeps its order.
 */
function findWidest(images: readonly ResponsiveImage[], width: number) {
  const fitting = images.filter(({ maxWidth }) => maxWidth <= width)
  const [widest]: (ResponsiveImage | undefined)[] = fitting.sort((a, b) => b.maxWidth - a.maxWidth)
  return widest
}

function ChosenImage({
  image,
  ...props
}: Omit<ImageResponsiveProps, 'images'> & { image: Facet<ResponsiveImage> }) {
  return (
    <Image
      {...props}
      src={useFacetMap(({ src }) => src, [], [image])}
      width={useFacetMap(({ maxWidth }) => `${maxWidth}px`, [], [image])}
      imageRendering="pixelated"
    />
  )
}
