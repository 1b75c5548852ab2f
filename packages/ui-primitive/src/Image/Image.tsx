/*
 * Draws a picture as an image element with its own size, or as the background of a box when it has
 * to cover one or keep a proportion. Image makes that choice and passes covering pictures through
 * CoveringImage to BackgroundImage.
 */
import { usePropMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import { BackgroundImage } from './BackgroundImage'
import styles from './Image.module.css'
import type { ImageProps } from './props'

export const AspectRatio = {
  '16:9': { width: 16, height: 9 },
  '10:3': { width: 10, height: 3 },
  '1:1': { width: 1, height: 1 },
}

export function Image({ aspectRatio, cover, ...props }: ImageProps) {
  const fillsItsBox = cover === true || aspectRatio !== undefined
  // The class is only for the plain image element; a covering picture gets imageRendering as a
  // style through its remaining props.
  const className = usePropMap(
    (className, rendering) =>
      clsx(className, rendering === 'pixelated' && !fillsItsBox && styles.pixelated),
    [fillsItsBox],
    [props.className, props.imageRendering],
  )
  if (fillsItsBox) {
    return <CoveringImage {...props} className={className} aspectRatio={aspectRatio} />
  }
  const { src, imageRendering, width, height } = props
  return <fast-img className={className} src={src} style={{ width, height, imageRendering }} />
}

function CoveringImage({ aspectRatio, className, ...props }: ImageProps) {
  const classes = usePropMap(clsx, [], [aspectRatio && styles.respectingAspectRatio, className])
  // Percentage padding is measured against width, so 10:3 gives 30% and the height follows.
  const paddingTop = aspectRatio && `${(aspectRatio.height / aspectRatio.width) * 100}%`
  return <BackgroundImage {...props} className={classes} paddingTop={paddingTop} />
}
