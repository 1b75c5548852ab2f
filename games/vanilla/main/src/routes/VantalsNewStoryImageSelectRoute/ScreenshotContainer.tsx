/*
 * Draws one screenshot as a card with its picture, its time and, when the item asks for it, a
 * checkbox. It derives everything from the item's facet and keeps no state: a press reports the
 * file path upwards, and a changed mark comes back through the same facet.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { Card, Typography } from '@pallix/ui'
import { BaseCheckbox } from '@pallix/ui-internal'
import { AspectRatio, EllipsisPrimitive, Image } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { ScreenshotItem } from './useScreenshots'
import styles from './VantalsNewStoryImageSelectRoute.module.css'

export interface ScreenshotContainerProps {
  screenshot: Facet<ScreenshotItem>
  /** Among those that are shown, from 0. */
  index: Facet<number>
  total: Facet<number>
  /**
   * Gets the file path rather than the index, since an index may mean another file once the list
   * has changed.
   */
  onScreenshotClicked: (filePath: string) => void
}

export function ScreenshotContainer({
  screenshot,
  index,
  total,
  onScreenshotClicked,
}: ScreenshotContainerProps) {
  const { t } = useLocalization('VantalsNewStoryImageSelectRoute')
  const isSelected = useFacetMap(({ isSelected }) => isSelected, [], [screenshot])
  const time = useFacetMap(
    ({ localScreenshot }) => localScreenshot.printableModifiedTime,
    [],
    [screenshot],
  )
  // Joins the mark, the position and the time in that order. Positions count from 0 but are read
  // out from 1: index 0 with a total of 12 gives '1' and '12'. The mark is narrated here because
  // the checkbox has its own narration switched off.
  const narration = useFacetMap(
    (isSelected, index, total, time) =>
      joinNarration(
        t(isSelected ? '.isSelected' : '.notSelected'),
        t('.screenshotEnumeration', [String(index + 1), String(total)]),
        t('.screenshotTaken', [time]),
      ),
    [t],
    [isSelected, index, total, time],
  )
  // The whole card takes the press, and the path is read from the item it shows at that moment.
  // The checkbox only displays isSelected and has no handler for changes.
  return (
    <Card
      gamepadIndex={index}
      inputLegend={t('.selectImage')}
      narrationSuffix={narration}
      onClick={useFacetCallback(
        ({ localScreenshot }) =>
          () =>
            onScreenshotClicked(localScreenshot.filePath),
        [onScreenshotClicked],
        [screenshot],
      )}
    >
      <div>
        <Image
          src={useFacetMap(({ localScreenshot }) => localScreenshot.image, [], [screenshot])}
          aspectRatio={AspectRatio['16:9']}
        />
        <Mount when={useFacetMap(({ hasCheckbox }) => hasCheckbox, [], [screenshot])}>
          <div className={styles.checkbox}>
            <BaseCheckbox
              hideFocus
              value={isSelected}
              narrationText={false}
              gamepad={{ index: 0 }}
            />
          </div>
        </Mount>
      </div>
      <Card.Information narrationText={t('.screenshot')}>
        <Typography type="body">
          <EllipsisPrimitive>{time}</EllipsisPrimitive>
        </Typography>
      </Card.Information>
    </Card>
  )
}
