import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Spritesheet.module.css'

export interface SpritesheetProps {
  /** A strip of frames side by side, with one empty frame after the last. */
  src: string
  /** How many frames there are, without the empty one. */
  frames: number
  /** Size of the whole strip; 1 is ten pixels of the drawing. */
  width: number
  height: number
  /** Milliseconds for all frames. */
  duration?: number
  /** How often it runs; anything but a number is for ever. */
  repeat?: number | string | boolean
  animationDirection?: string
  paused?: FacetProp<boolean | undefined>
  /** Hides it; it begins anew when it comes back. */
  disabled?: FacetProp<boolean | undefined>
  className?: FacetProp<string | undefined>
  imageRendering?: string
}

/**
 * Plays the frames of a strip. A stepped animation shows its last position only once it has ended,
 * which is why the strip ends in an empty frame: a picture that has run its times is gone.
 */
export function Spritesheet({
  src,
  frames,
  width,
  height,
  duration = 500,
  repeat,
  animationDirection = 'normal',
  paused = false,
  disabled = false,
  className,
  imageRendering,
}: SpritesheetProps) {
  return (
    <fast-div
      className={usePropMap(clsx, [], [styles.sprite, className])}
      style={{
        display: usePropMap((disabled) => (disabled === true ? 'none' : 'flex'), [], [disabled]),
        // The style sheet makes one em a pixel of the drawing.
        width: `${(width * 10) / (frames + 1)}em`,
        height: `${height * 10}em`,
        backgroundImage: `url(${src})`,
        backgroundSize: `${width * 10}em ${height * 10}em`,
        imageRendering,
        animationTimingFunction: `steps(${frames})`,
        animationDuration: `${duration}ms`,
        animationIterationCount: typeof repeat === 'number' ? String(repeat) : 'infinite',
        animationDirection,
        animationPlayState: usePropMap(
          (paused) => (paused === true ? 'paused' : 'running'),
          [],
          [paused],
        ),
      }}
    />
  )
}
