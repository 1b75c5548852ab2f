import { AspectRatio, Image } from '@pallix/ui-primitive'
import { Mount, usePropMap } from '@pallix/vessa'
import type { ReactNode } from 'react'
import cloudSyncDefault from '../images/worlds/cloud-sync-default.png'
import hardcoreHeart from '../images/worlds/hardcore-heart.png'
import worldPreviewDefault from '../images/worlds/world-preview-default.png'
import { CloudSyncIcon } from './CloudSyncIcon'
import styles from './WorldItem.module.css'
import type { WorldItemProps } from './worldItem'

interface WorldPictureProps extends Pick<
  WorldItemProps,
  'imageSrc' | 'requiresCloudSync' | 'isHardcore'
> {
  /** What else lies over the picture. */
  children?: ReactNode
}

/** What a world looks like, with its marks. */
export function WorldPicture({
  imageSrc,
  requiresCloudSync = false,
  isHardcore = false,
  children,
}: WorldPictureProps) {
  const src = usePropMap(
    (imageSrc, requiresCloudSync) =>
      requiresCloudSync ? cloudSyncDefault : imageSrc || worldPreviewDefault,
    [],
    [imageSrc, requiresCloudSync],
  )
  return (
    <>
      <Image src={src} aspectRatio={AspectRatio['16:9']} />
      <Mount when={isHardcore}>
        <div className={styles.hardcoreFrame} />
        <Image src={hardcoreHeart} className={styles.heart} imageRendering="pixelated" />
      </Mount>
      <Mount when={requiresCloudSync}>
        <CloudSyncIcon />
      </Mount>
      {children}
    </>
  )
}
