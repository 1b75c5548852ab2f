import type { ComponentProps } from 'react'
import { Image } from '../Image'
import { useCombinedClassNames } from './useCombinedClassNames'

/** An icon may be handed whatever its place hands to pictures; its own picture always stays. */
export type ImageIconProps = Partial<ComponentProps<typeof Image>>

/** An icon with the colours of its picture, in the size that its class gives it. */
export function createImageIcon(displayName: string, ownClassName: string, src: string) {
  function ImageIcon({ className, ...props }: ImageIconProps) {
    return (
      <Image
        {...props}
        className={useCombinedClassNames(ownClassName, className)}
        src={src}
        imageRendering="pixelated"
      />
    )
  }
  ImageIcon.displayName = displayName
  return ImageIcon
}
