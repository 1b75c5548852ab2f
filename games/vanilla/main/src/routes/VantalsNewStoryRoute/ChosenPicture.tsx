/*
 * Looks up the story's stored path in one of two screenshot lists and shows the matching image in
 * a 16:9 frame. The parent's flag picks the list, and the rest works the same for both. Path and
 * list are both facets, so the picture follows a change in either.
 */
import { find } from '@pallix/gameface-hacks'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { AspectRatio, Image } from '@pallix/ui-primitive'
import { useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  localScreenshotsFacet,
  screenshotGalleryListFacet,
  vantalPersistentDataFacet,
} from '@vanilla/engine'
import { clsx } from 'clsx'
import styles from './VantalsNewStoryRoute.module.css'

/** The screenshot that goes with the story, from wherever the player has chosen it. */
export function ChosenPicture({ hasGallery }: { hasGallery: boolean }) {
  const { border } = useSemanticColors('neutral')
  const gallery = useFacetMap(
    ({ screenshots }) => screenshots,
    [],
    [useSharedFacet(screenshotGalleryListFacet)],
  )
  const local = useFacetMap(
    ({ localScreenshots }) => localScreenshots,
    [],
    [useSharedFacet(localScreenshotsFacet)],
  )
  // ArrayLike promises only a length and indexed entries, which is why the lookup below uses the
  // imported find and not a method of the list.
  const screenshots: Facet<ArrayLike<{ filePath: string; image: string }>> = hasGallery
    ? gallery
    : local
  // The path may match no entry of the list, and src still gets a string then.
  const image = useFacetMap(
    ({ storyScreenshotSelectionFilePath }, screenshots) =>
      find(screenshots, ({ filePath }) => filePath === storyScreenshotSelectionFilePath)?.image ??
      '',
    [],
    [useSharedFacet(vantalPersistentDataFacet), screenshots],
  )
  return (
    <div className={clsx(styles.picture, border.base)}>
      <Image src={image} aspectRatio={AspectRatio['16:9']} />
    </div>
  )
}
