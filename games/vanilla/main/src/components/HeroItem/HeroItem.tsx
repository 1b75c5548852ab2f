/*
 * Draws an optional header above a focusable panel with a title, a text and an optional picture.
 * The texts may be plain strings or facets, and they are also joined with a translated role into
 * one narration for the whole panel. Header and picture are mounted only while their values are
 * not empty, so both can come and go without the component rendering again.
 */
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { useSemanticColors, useSemanticVariants } from '@pallix/semantic-tokens'
import { ListHeader, Typography } from '@pallix/ui'
import {
  AspectRatio,
  Focus,
  focusClass,
  Image,
  InteractivePrimitive,
  Spacing,
} from '@pallix/ui-primitive'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './HeroItem.module.css'

export interface HeroItemProps {
  header?: FacetProp<string>
  title: FacetProp<string>
  text: FacetProp<string>
  image?: FacetProp<string>
}

/** Presents one thing at length, with a large picture. It takes focus only to be heard. */
export function HeroItem({ header = '', title, text, image = '' }: HeroItemProps) {
  const { t } = useLocalization('HeroItem')
  const { neutral, neutral80 } = useSemanticColors()
  const { dimmer } = useSemanticVariants()
  // The parts are read in the order header, role, title, text. The header is drawn outside the
  // focusable panel, so it is heard only because it is included here.
  const narration = usePropMap(
    (header, title, text) => [header, t('.role'), title, text].join(NARRATION_SEPARATOR),
    [t],
    [header, title, text],
  )
  // Boolean turns an empty string into false, which is why the defaults of header and image are
  // empty strings: leaving a prop out mounts nothing for it.
  return (
    <>
      <Mount when={usePropMap(Boolean, [], [header])}>
        <ListHeader role="primary" label={header} />
      </Mount>
      <InteractivePrimitive
        className={clsx(styles.item, neutral.border.base, neutral80.shadow.base)}
        classNameFocused={focusClass}
        gamepadIndex={0}
        inputLegend={false}
        narrationText={narration}
      >
        <Focus role="neutral" />
        <div className={clsx(styles.text, neutral.background.base)}>
          <Typography type="header4A">{title}</Typography>
          <Spacing size={4} />
          <Typography type="captionLong" variant={dimmer}>
            {text}
          </Typography>
        </div>
        <Mount when={usePropMap(Boolean, [], [image])}>
          <div className={styles.picture}>
            <Image src={image} aspectRatio={AspectRatio['16:9']} />
          </div>
        </Mount>
      </InteractivePrimitive>
    </>
  )
}
