import { usePropMap, type ElementProps, type FacetProp, type StyleProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './ResponsivePixelArt.module.css'
import { usePixelSizes, type PixelSize } from './usePixelSizes'

type ImageElementProps = Omit<ElementProps<HTMLImageElement>, 'className' | 'style' | 'ref'>

export interface ResponsivePixelArtProps
  extends ImageElementProps, Omit<PixelSize, 'minBorderWidth'> {
  src: FacetProp<string | null | undefined>
  /** Leaves room for a frame that lies over the picture. */
  minBorderWidth?: number
  className?: FacetProp<string | null | undefined>
  /** For the box that the picture fits into. */
  style?: StyleProp
}

/** A picture as large as its place allows, with all its pixels equal and sharp. */
export function ResponsivePixelArt({
  minWidth,
  minHeight,
  minBorderWidth = 0,
  className,
  style,
  ...props
}: ResponsivePixelArtProps) {
  const { box, width, height, borderWidth } = usePixelSizes({ minWidth, minHeight, minBorderWidth })
  const border = minBorderWidth
    ? { borderStyle: 'solid', borderColor: 'transparent', borderWidth }
    : undefined
  return (
    <fast-div
      ref={box}
      className={usePropMap(clsx, [], [styles.container, className])}
      style={style}
    >
      <fast-img {...props} style={{ imageRendering: 'pixelated', width, height, ...border }} />
    </fast-div>
  )
}
