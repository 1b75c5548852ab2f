import type { FacetProp } from '@pallix/vessa'
import { usePixelSizes, type PixelSize } from './usePixelSizes'

export interface ResponsiveFrameProps extends PixelSize {
  containerClassName: FacetProp<string>
  /** Gives the border its look. */
  frameClassName: FacetProp<string>
}

/** A border that lies exactly around a `ResponsivePixelArt` of the same size and place. */
export function ResponsiveFrame({
  containerClassName,
  frameClassName,
  ...size
}: ResponsiveFrameProps) {
  const { box, width, height, borderWidth } = usePixelSizes(size)
  return (
    <fast-div ref={box} className={containerClassName}>
      <fast-div className={frameClassName} style={{ width, height, borderWidth }} />
    </fast-div>
  )
}
