import { useSemanticColors } from '@pallix/semantic-tokens'
import { AspectRatio, Image } from '@pallix/ui-primitive'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './TemplateItem.module.css'

export interface ThumbnailProps {
  thumbnailPath: FacetProp<string>
  /** A card ends with its picture; in a list row the picture has a border of its own. */
  isCard?: boolean
}

export function Thumbnail({ thumbnailPath, isCard = true }: ThumbnailProps) {
  const { border } = useSemanticColors('neutral')
  const picture = <Image src={thumbnailPath} aspectRatio={AspectRatio['16:9']} />
  return isCard ? picture : <div className={clsx(styles.framed, border.base)}>{picture}</div>
}
