/*
 * Draws a pack's picture to cover its frame, adding classes for the disabled and spare states.
 */
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Image } from '@pallix/ui-primitive'
import { usePropMap, type Facet, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './PackListItem.module.css'

export interface PackPictureProps {
  src: Facet<string>
  /**
   * A plain boolean, so it is listed among the dependencies of the class name; isSpare may be a
   * facet and can change the class without a render.
   */
  isDisabled?: boolean
  /** Leaves its room to the name on a phone held upright. */
  isSpare?: FacetProp<boolean>
}

export function PackPicture({ src, isDisabled = false, isSpare = false }: PackPictureProps) {
  const { border } = useSemanticColors('neutral')
  return (
    <Image
      cover
      src={src}
      className={usePropMap(
        (isSpare) =>
          clsx(
            styles.picture,
            border.base,
            isDisabled && styles.disabledPicture,
            isSpare && styles.sparePicture,
          ),
        [border, isDisabled],
        [isSpare],
      )}
    />
  )
}
