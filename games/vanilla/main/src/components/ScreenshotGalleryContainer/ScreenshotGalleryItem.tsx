/*
 * Draws one screenshot as a card with its time, a heart if it is showcased and a tag if it is
 * featured, and speaks all of this as one narration. Everything shown is mapped from the
 * screenshot facet, so a card follows along when its facet receives another screenshot. The row
 * and column serve only to work out the spoken position.
 */
import { FocusGroup } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Card, Tag, Typography } from '@pallix/ui'
import { IconHeartWhite } from '@pallix/ui-icons'
import { AspectRatio, Image } from '@pallix/ui-primitive'
import { Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { GalleryScreenshot } from '@vanilla/engine'
import { clsx } from 'clsx'
import styles from './ScreenshotGallery.module.css'

/**
 * Cards register under this alias and the container moves focus to it after a change of page, so
 * both have to build it here. It rests on the id, not on the place in the grid.
 */
export const getScreenshotAlias = ({ id }: GalleryScreenshot) => `screenshot-${id}`

export interface ScreenshotGalleryItemProps {
  screenshot: Facet<GalleryScreenshot>
  /** How many there are on the page. */
  length: Facet<number>
  rowIndex: number
  columnIndex: number
  numberOfColumns: number
  onScreenshotClicked: (screenshot: GalleryScreenshot) => void
}

export function ScreenshotGalleryItem({
  screenshot,
  length,
  rowIndex,
  columnIndex,
  numberOfColumns,
  onScreenshotClicked,
}: ScreenshotGalleryItemProps) {
  const { t } = useLocalization('ScreenshotGalleryItem')
  const { t: narrate } = useLocalization('ScreenshotGalleryItem.narration')
  const { background } = useSemanticColors('neutral')
  const { dimmer } = useSemanticVariants()
  // Rows and columns count from 0, the position from 1: row 2 and column 3 with 6 columns give 2 *
  // 6 + 3 + 1 = 16. It is the place on the page, not in the whole gallery, and so matches length.
  const position = rowIndex * numberOfColumns + columnIndex + 1
  const narration = useFacetMap(
    ({ timeLabel, featured, showcased }, length) =>
      joinNarration(
        timeLabel,
        narrate('.cardRole'),
        featured && narrate('.featured'),
        showcased && t('.showcased'),
        narrate('.enumeration', [String(position), String(length)]),
      ),
    [t, narrate, position],
    [screenshot, length],
  )
  // The narration above already has the time, so the card's information is left out of it. A press
  // reads the screenshot from the facet, and so reports the one that the card shows now.
  return (
    <FocusGroup>
      <Card
        gamepadAlias={useFacetMap(getScreenshotAlias, [], [screenshot])}
        inputLegend={t('.screenshotInputLegend')}
        narrationTextOverride={narration}
        onClick={useFacetCallback(
          (screenshot) => () => onScreenshotClicked(screenshot),
          [onScreenshotClicked],
          [screenshot],
        )}
      >
        <div>
          <Image
            src={useFacetMap(({ image }) => image, [], [screenshot])}
            aspectRatio={AspectRatio['16:9']}
          />
          <Mount when={useFacetMap(({ showcased }) => showcased, [], [screenshot])}>
            <div className={clsx(styles.heart, background.base)}>
              <IconHeartWhite />
            </div>
          </Mount>
          <Mount when={useFacetMap(({ featured }) => featured, [], [screenshot])}>
            <div className={styles.tag}>
              <Tag role="primaryTint">{t('.featured')}</Tag>
            </div>
          </Mount>
        </div>
        <Card.Information narrationText={false}>
          <Typography type="body" variant={dimmer}>
            {useFacetMap(({ timeLabel }) => timeLabel, [], [screenshot])}
          </Typography>
        </Card.Information>
      </Card>
    </FocusGroup>
  )
}
