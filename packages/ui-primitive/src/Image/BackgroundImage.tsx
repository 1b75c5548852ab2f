import { usePropMap } from '@pallix/vessa'
import { clsx } from 'clsx'
import styles from './Image.module.css'
import type { ImageProps } from './props'

export interface BackgroundImageProps extends Omit<ImageProps, 'aspectRatio' | 'cover'> {
  /** Gives a box without height one that follows its width. */
  paddingTop?: string
}

/** A picture that fills its box. */
export function BackgroundImage({ className, src, ...style }: BackgroundImageProps) {
  return (
    <fast-div
      className={usePropMap(clsx, [], [styles.cover, className])}
      style={{ ...style, backgroundImage: usePropMap(toBackground, [], [src]) }}
    />
  )
}

/** Players name their worlds as they like, and the names end up in addresses. */
const toBackground = (src: string | undefined) =>
  src ? `url(${src.replace(/[\s"'()\\]/g, '\\$&')})` : 'none'
