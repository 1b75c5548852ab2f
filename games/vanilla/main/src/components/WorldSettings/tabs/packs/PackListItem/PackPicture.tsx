import { useSemanticColors } from '@pallix/semantic-tokens'
import { Image } from '@pallix/ui-primitive'
import type { Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './PackListItem.module.css'

export interface PackPictureProps {
  src: Facet<string>
  isDisabled?: boolean
}

export function PackPicture({ src, isDisabled = false }: PackPictureProps) {
  const { border } = useSemanticColors('neutral')
  return (
    <Image
      cover
      src={src}
      className={clsx(styles.picture, border.base, isDisabled && styles.disabledPicture)}
    />
  )
}
