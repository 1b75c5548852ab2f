/*
 * Draws a side menu with the picture, sender, timestamp and text of one post. The picture's item
 * is mounted only while `image` is truthy, and within it `containerType` selects one of three
 * mounts: a plain 16:9 image, pixel art with a frame, or a bordered 16:9 image. The text item is
 * there either way, and the same sender, timestamp and content also go into the menu's narration.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { SideMenu, Typography } from '@pallix/ui'
import { ResponsiveFrame, ResponsivePixelArt } from '@pallix/ui-internal'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetWrap, usePropMap, type Facet, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './SideStoryPostContainer.module.css'

/**
 * Each value has its own mount in `SideStoryPostContainer`. A new one needs a mount too, or the
 * picture's item would hold nothing but its spacing.
 */
export enum SideStoryPostContainerType {
  STORY = 0,
  MEDIUM_EVENT = 1,
  LARGE_EVENT = 2,
}

export interface SideStoryPostContainerProps {
  sender: FacetProp<string>
  /** Ready to show. */
  timestamp: FacetProp<string>
  /** Empty for none. */
  image?: FacetProp<string | undefined>
  content: FacetProp<string>
  /** Decides how the picture is drawn. */
  containerType: Facet<SideStoryPostContainerType>
}

/** A post beside the screen that deals with it. */
export function SideStoryPostContainer({
  sender,
  timestamp,
  image = '',
  content,
  containerType,
}: SideStoryPostContainerProps) {
  const { t } = useLocalization('SideStoryPostContainer')
  const { dimmer } = useSemanticVariants()
  // The sender is spoken inside the hint, the timestamp and content follow as they are. The hooks
  // within the JSX run on each render, whichever picture is mounted, so they must not be moved
  // behind a condition.
  return (
    <SideMenu
      narrationPrefix={t('.name')}
      narrationRole={t('.role')}
      narrationSuffix={usePropMap(
        (sender, ...rest) => [t('.hint', [sender]), ...rest].join(NARRATION_SEPARATOR),
        [t],
        [sender, timestamp, content],
      )}
    >
      <Mount when={usePropMap((image) => Boolean(image), [], [image])}>
        <SideMenu.Item>
          <div className={styles.area}>
            <Mount when={containerType} condition={SideStoryPostContainerType.LARGE_EVENT}>
              <div className={styles.large}>
                <Image src={image} aspectRatio={AspectRatio['16:9']} imageRendering="pixelated" />
              </div>
            </Mount>
            <Mount when={containerType} condition={SideStoryPostContainerType.MEDIUM_EVENT}>
              <MediumEventPicture image={image} />
            </Mount>
            <Mount when={containerType} condition={SideStoryPostContainerType.STORY}>
              <div className={clsx(styles.bordered, useSemanticColors('neutral').border.base)}>
                <Image src={image} aspectRatio={AspectRatio['16:9']} />
              </div>
            </Mount>
          </div>
          <Spacing size={2} />
        </SideMenu.Item>
      </Mount>
      <SideMenu.Item>
        <Typography type="captionShort">{useFacetWrap(sender)}</Typography>
        <Typography type="captionShort" variant={dimmer}>
          {useFacetWrap(timestamp)}
        </Typography>
        <Spacing size={2} />
        <Typography type="captionLong" overflowWrap="break-word" whiteSpace="preWrap">
          {useFacetWrap(content)}
        </Typography>
      </SideMenu.Item>
    </SideMenu>
  )
}

/**
 * Given to both the art and its frame, so that a change reaches the two together. 64 by 36 is 16:9
 * (4 × 16 by 4 × 9), the ratio of the other pictures.
 */
const size = { minWidth: 64, minHeight: 36, minBorderWidth: 3 }

/**
 * `Required` takes away the optional mark, so the caller has to hand over an `image`.
 */
function MediumEventPicture({ image }: Required<Pick<SideStoryPostContainerProps, 'image'>>) {
  return (
    <div className={styles.art}>
      <ResponsivePixelArt src={image} className={styles.art} {...size} />
      <ResponsiveFrame
        containerClassName={styles.frameArea}
        frameClassName={styles.frame}
        {...size}
      />
    </div>
  )
}
