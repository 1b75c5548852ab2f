/*
 * Layers a square pixelated image, an optional frame and a shine animation that runs while the
 * icon is selected. The variant picks both the size class and the matching sprite sheet.
 */
import { useSemanticColors } from '@pallix/semantic-tokens'
import { Spritesheet } from '@pallix/ui'
import { AspectRatio, Image, type ImageProps } from '@pallix/ui-primitive'
import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import shineLarge from '../../images/menu/shine-large.png'
import shineSmall from '../../images/menu/shine-small.png'
import styles from './IllustrativeMenuIcon.module.css'

export interface IllustrativeMenuIconProps {
  iconSrc: ImageProps['src']
  /** Becoming selected makes the icon shine once. */
  selected?: FacetProp<boolean | undefined>
  border?: boolean
  variant?: 'small' | 'large'
}

/**
 * The keys match the variants, and each entry is spread into the sprite sheet as its props. Both
 * sizes keep the width at nine times the height: 21.6 / 2.4 and 36 / 4.
 */
const shines = {
  small: { src: shineSmall, width: 21.6, height: 2.4 },
  large: { src: shineLarge, width: 36, height: 4 },
}

/** The square picture of a tab or an entry of a menu. */
export function IllustrativeMenuIcon({
  iconSrc,
  selected = false,
  border = false,
  variant = 'small',
}: IllustrativeMenuIconProps) {
  const { neutral } = useSemanticColors()
  // The shine is disabled unless selected is exactly true, so undefined counts as not selected.
  return (
    <div className={clsx(styles.icon, styles[variant])}>
      <Image src={iconSrc} aspectRatio={AspectRatio['1:1']} imageRendering="pixelated" />
      {border && <div className={clsx(styles.frame, neutral.border.base)} />}
      <Spritesheet
        {...shines[variant]}
        className={styles.shine}
        frames={8}
        duration={500}
        repeat={1}
        imageRendering="pixelated"
        disabled={usePropMap((isSelected) => isSelected !== true, [], [selected])}
      />
    </div>
  )
}
