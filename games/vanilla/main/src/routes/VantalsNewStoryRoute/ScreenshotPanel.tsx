import { find } from '@pallix/gameface-hacks'
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Button, Typography } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { AspectRatio, Image, Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import {
  FeatureFlag,
  localScreenshotsFacet,
  screenshotGalleryListFacet,
  useFeatureFlag,
  vantalPersistentDataFacet,
} from '@vanilla/engine'
import { clsx } from 'clsx'
import { useLoadScreenshots } from '../../components/ScreenshotGalleryContainer'
import { vantalsNewStoryPicturePath } from '../../helper/paths'
import addImage from '../../images/vantalsStories/add_image.png'
import addImageDisabled from '../../images/vantalsStories/add_image_disabled.png'
import { useEnumeration } from './useEnumeration'
import styles from './VantalsNewStoryRoute.module.css'

export interface ScreenshotPanelProps {
  /** The player may share pictures. */
  isAllowed: Facet<boolean>
}

/** The picture that goes with the story. */
export function ScreenshotPanel({ isAllowed }: ScreenshotPanelProps) {
  const { t } = useLocalization('VantalsNewStoryRoute')
  const hasGallery = useFeatureFlag(FeatureFlag.ScreenshotsGallery)
  const { push } = useRouterAPI()
  const hasPicture = useFacetMap(
    (story) => story.storyScreenshotSelectionFilePath !== '',
    [],
    [useSharedFacet(vantalPersistentDataFacet)],
  )
  const choose = useFacetCallback(
    ({ vantalId }) =>
      () =>
        push(
          vantalsNewStoryPicturePath(hasGallery ? 'screenshot-gallery' : 'image-select', vantalId),
        ),
    [push, hasGallery],
    [useRouteParams<{ vantalId?: string }>()],
  )
  const isForbidden = useFacetMap((isAllowed) => !isAllowed, [], [isAllowed])
  return (
    <Panel>
      {hasGallery && <GalleryLoading />}
      <Typography type="body">{t('.selectScreenshot')}</Typography>
      <Spacing size={2} />
      <Mount when={hasPicture} condition={false}>
        <FocusGroup>
          <AddButton isForbidden={isForbidden} onClick={choose} />
        </FocusGroup>
      </Mount>
      <Mount when={hasPicture}>
        <ChosenPicture hasGallery={hasGallery} />
        <Spacing size={2} />
        <FocusGroup>
          <PictureButtons isForbidden={isForbidden} onChange={choose} />
        </FocusGroup>
      </Mount>
    </Panel>
  )
}

/** A game that has just started doesn't know yet the picture that was chosen before. */
function GalleryLoading() {
  useLoadScreenshots()
  return null
}

function ChosenPicture({ hasGallery }: { hasGallery: boolean }) {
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
  const screenshots: Facet<readonly { filePath: string; image: string }[]> = hasGallery
    ? gallery
    : local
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

interface AddButtonProps {
  isForbidden: Facet<boolean>
  onClick: () => void
}

function AddButton({ isForbidden, onClick }: AddButtonProps) {
  const { t } = useLocalization('VantalsNewStoryRoute')
  return (
    <Button
      imgSrc={useFacetMap(
        (isForbidden) => (isForbidden ? addImageDisabled : addImage),
        [],
        [isForbidden],
      )}
      inputLegend={t('.addScreenshot')}
      narrationSuffix={useEnumeration('add')}
      disabled={isForbidden}
      onClick={onClick}
    >
      {t('.addScreenshot')}
    </Button>
  )
}

interface PictureButtonsProps {
  isForbidden: Facet<boolean>
  onChange: () => void
}

function PictureButtons({ isForbidden, onChange }: PictureButtonsProps) {
  const { t } = useLocalization('VantalsNewStoryRoute')
  const remove = useFacetCallback(
    (story) => () => {
      story.storyScreenshotSelectionFilePath = ''
    },
    [],
    [useSharedFacet(vantalPersistentDataFacet)],
  )
  return (
    <div className={styles.buttons}>
      <Button
        horizontal
        inputLegend={t('.changeScreenshotImage')}
        narrationPrefix={t('.changeScreenshotImage')}
        narrationSuffix={useEnumeration('change')}
        disabled={isForbidden}
        onClick={onChange}
      >
        {t('.change')}
      </Button>
      <Spacing size={2} />
      <Button
        horizontal
        inputLegend={t('.removeScreenshotImage')}
        narrationPrefix={t('.removeScreenshotImage')}
        narrationSuffix={useEnumeration('remove')}
        onClick={remove}
      >
        {t('.remove')}
      </Button>
    </div>
  )
}
