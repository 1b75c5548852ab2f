/*
 * Draws a world's picture and the marks that lie over it, from props that may be plain values or
 * facets. The picture is always there, whereas the marks are mounted only once one of them is
 * true.
 */
import { AspectRatio, Image } from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import type { ReactNode } from 'react'
import cloudSyncDefault from '../images/worlds/cloud-sync-default.png'
import hardcoreHeart from '../images/worlds/hardcore-heart.png'
import worldPreviewDefault from '../images/worlds/world-preview-default.png'
import { CloudSyncIcon } from './CloudSyncIcon'
import styles from './WorldItem.module.css'
import type { WorldItemProps } from './worldItem'

/** What a world looks like. */
export function WorldPicture({
  imageSrc,
  requiresCloudSync = false,
}: Pick<WorldItemProps, 'imageSrc' | 'requiresCloudSync'>) {
  // The cloud picture goes before the world's own. `||` rather than `??` lets an empty path fall
  // back to the default, too.
  const src = usePropMap(
    (imageSrc, requiresCloudSync) =>
      requiresCloudSync ? cloudSyncDefault : imageSrc || worldPreviewDefault,
    [],
    [imageSrc, requiresCloudSync],
  )
  return <Image src={src} aspectRatio={AspectRatio['16:9']} />
}

interface WorldMarksProps extends Pick<WorldItemProps, 'requiresCloudSync' | 'isHardcore'> {
  /** What else lies over the picture while `hasMore`. */
  children?: ReactNode
  /**
   * Decides alone whether the children show: without it they are left out, even beside other
   * marks.
   */
  hasMore?: FacetProp<boolean>
}

/** What there is to know of a world, over its picture. Of most worlds that is nothing at all. */
export function WorldMarks({
  requiresCloudSync = false,
  isHardcore = false,
  hasMore = false,
  children,
}: WorldMarksProps) {
  // One answer for all marks, so that a world without any mounts none of the inner parts. A new
  // mark must join this list, or it stays hidden when it is the only one.
  const hasAny = usePropMap(
    (...marks: boolean[]) => marks.includes(true),
    [],
    [requiresCloudSync, isHardcore, hasMore],
  )
  return (
    <Mount when={hasAny}>
      <Mount when={isHardcore}>
        <div className={styles.hardcoreFrame} />
        <Image src={hardcoreHeart} className={styles.heart} imageRendering="pixelated" />
      </Mount>
      <Mount when={requiresCloudSync}>
        <CloudSyncIcon />
      </Mount>
      <Mount when={hasMore}>{children}</Mount>
    </Mount>
  )
}
