/*
 * Lets the player pick one of the game's screenshots and hands the choice back through a shared
 * record. The gallery component does the showing; this route loads the screenshots, supplies the
 * lists and says what a click does.
 */
import { useLocalization } from '@pallix/localization'
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useSharedFacet } from '@pallix/vessa'
import { vantalPersistentDataFacet, type GalleryScreenshot } from '@vanilla/engine'
import { useRef } from 'react'
import {
  ScreenshotGalleryContainer,
  useGalleryScreenshotLists,
  useLoadScreenshots,
} from '../../components/ScreenshotGalleryContainer'

/** Where the player chooses the picture of a new story. */
export function VantalsStoriesScreenshotGalleryRoute() {
  const { t } = useLocalization('VantalsStoriesScreenshotGalleryRoute')
  const { goBack } = useRouterAPI()
  useLoadScreenshots()
  // The path of the picture is written before going back, so the screen that comes up next finds
  // it in the record. Nothing is passed through the router.
  const choose = useFacetCallback(
    (story) => (screenshot: GalleryScreenshot) => {
      story.storyScreenshotSelectionFilePath = screenshot.filePath
      goBack()
    },
    [goBack],
    [useSharedFacet(vantalPersistentDataFacet)],
  )
  return (
    <ScreenshotGalleryContainer
      headerText={t('.header')}
      screenshotLists={useGalleryScreenshotLists()}
      onScreenshotClicked={choose}
      scrollViewRef={useRef<HTMLElement>(null)}
    />
  )
}
