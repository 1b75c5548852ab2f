/*
 * Shows a picture with a title and a text beside it, inside one primitive that takes focus and
 * speaks them together. The title and text feed both the narration and the visible typography, so
 * what is heard follows what is seen. The place in the list goes into the narration alone and is
 * never drawn.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { Typography } from '@pallix/ui'
import { ResponsivePixelArt } from '@pallix/ui-internal'
import { Focus, focusClass, InteractivePrimitive, Reflection, Spacing } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './PromoListItem.module.css'

export interface PromoListItemProps {
  title: FacetProp<string>
  text: FacetProp<string>
  image: FacetProp<string>
  /** The place among its neighbours, from 0, and their number; spoken only when both are given. */
  index?: number
  maxIndex?: number
}

/** Praises one thing, with a picture beside it. It takes focus only to be heard. */
export function PromoListItem({
  title,
  text,
  image,
  index = -1,
  maxIndex = -1,
}: PromoListItemProps) {
  const { t } = useLocalization('PromoListItem')
  const { background, border } = useSemanticColors('neutral')
  const { dimmer } = useSemanticVariants()
  // Zero is a real index, so the test is against the default of -1 and not for truthiness. With
  // index 0 and maxIndex 3 the enumeration receives 1 and 3; with only one of them given there is
  // none.
  const isCounted = index !== -1 && maxIndex !== -1
  const narration = usePropMap(
    (title, text) =>
      joinNarration(
        title,
        t('.role'),
        isCounted && t('.enumeration', [String(index + 1), String(maxIndex)]),
        text,
      ),
    [t, isCounted, index, maxIndex],
    [title, text],
  )
  // No press handler is passed, which is why the input legend is off and the reflection is not
  // interactive.
  return (
    <InteractivePrimitive
      className={clsx(styles.item, border.base)}
      classNameFocused={focusClass}
      gamepadIndex={0}
      inputLegend={false}
      narrationText={narration}
    >
      <Focus role="neutral" />
      <div className={clsx(styles.row, background.base)}>
        <Reflection effect="specular" role="neutral" interactive={false} />
        <div className={styles.picture}>
          <ResponsivePixelArt src={image} minWidth={128} minHeight={72} />
        </div>
        <Spacing size={2} />
        <div className={styles.text}>
          <Typography type="header5B">{title}</Typography>
          <Spacing size={1} />
          <Typography type="captionLong" variant={dimmer}>
            {text}
          </Typography>
        </div>
      </div>
    </InteractivePrimitive>
  )
}
