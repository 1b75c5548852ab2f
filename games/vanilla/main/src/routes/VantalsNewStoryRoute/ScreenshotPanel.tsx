/*
 * Offers a single add button while the story has no picture, and otherwise the picture with
 * buttons to change or remove it. Which half is mounted follows from the path in the shared
 * persistent data, so the panel keeps no state of its own. Adding and changing both push the route
 * of a picker, and a feature flag decides which one. The handler in useScreenshots writes the
 * chosen path into the same data, which is how a choice comes back to this panel.
 */
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { useRouteParams, useRouterAPI } from '@pallix/router'
import { Button, Typography } from '@pallix/ui'
import { Panel } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { FeatureFlag, useFeatureFlag, vantalPersistentDataFacet } from '@vanilla/engine'
import { useLoadScreenshots } from '../../components/ScreenshotGalleryContainer'
import { vantalsNewStoryPicturePath } from '../../helper/paths'
import addImage from '../../images/vantalsStories/add_image.png'
import addImageDisabled from '../../images/vantalsStories/add_image_disabled.png'
import { ChosenPicture } from './ChosenPicture'
import { useEnumeration } from './useEnumeration'
import styles from './VantalsNewStoryRoute.module.css'

export interface ScreenshotPanelProps {
  /** The player may not share pictures. */
  isForbidden: Facet<boolean>
}

/** The picture that goes with the story. */
export function ScreenshotPanel({ isForbidden }: ScreenshotPanelProps) {
  const { t } = useLocalization('VantalsNewStoryRoute')
  const hasGallery = useFeatureFlag(FeatureFlag.ScreenshotsGallery)
  const { push } = useRouterAPI()
  // Both mounts below test this one facet with opposite conditions, so the add button and the
  // picture are not shown together.
  const hasPicture = useFacetMap(
    (story) => story.storyScreenshotSelectionFilePath !== '',
    [],
    [useSharedFacet(vantalPersistentDataFacet)],
  )
  // Serves adding as well as changing. The vantalId of the current route is passed on, so the
  // picker opens for the same one; with the flag on, the path is built from 'screenshot-gallery',
  // otherwise from 'image-select'.
  const choose = useFacetCallback(
    ({ vantalId }) =>
      () =>
        push(
          vantalsNewStoryPicturePath(hasGallery ? 'screenshot-gallery' : 'image-select', vantalId),
        ),
    [push, hasGallery],
    [useRouteParams<{ vantalId?: string }>()],
  )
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
          <PictureButtons onChange={choose} />
        </FocusGroup>
      </Mount>
    </Panel>
  )
}

/** A game that has just started doesn't know yet the picture that was chosen before. */
function GalleryLoading() {
  // The hook sits in a component of its own because hooks can't be called conditionally, while a
  // component can be left out when the flag is off.
  useLoadScreenshots()
  return null
}

interface AddButtonProps {
  isForbidden: Facet<boolean>
  onClick: () => void
}

/**
 * When pictures are forbidden the button stays in its place, disabled and with another image, so
 * the layout is the same in both cases.
 */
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

function PictureButtons({ onChange }: { onChange: () => void }) {
  const { t } = useLocalization('VantalsNewStoryRoute')
  // Clears the path and nothing else: the screenshot file isn't deleted. The panel then swaps back
  // to the add button, which takes the place of the two buttons here.
  const remove = useFacetCallback(
    (story) => () => {
      story.storyScreenshotSelectionFilePath = ''
    },
    [],
    [useSharedFacet(vantalPersistentDataFacet)],
  )
  // The labels on these buttons are shorter keys than those for the legend and the narration,
  // which name the image as well, since a listener doesn't see the picture above.
  return (
    <div className={styles.pictureButtons}>
      <Button
        horizontal
        inputLegend={t('.changeScreenshotImage')}
        narrationPrefix={t('.changeScreenshotImage')}
        narrationSuffix={useEnumeration('change')}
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
