/*
 * Draws the icon of an online player with one of two pictures, picked by a plain text at each
 * render.
 */
import { Image, useCombinedClassNames, type ImageIconProps } from '@pallix/ui-primitive'
import styles from './IconPlayerOnline.module.css'
import dimmer from './images/player-online-icon-dimmer.png'
import regular from './images/player-online-icon.png'

export interface IconPlayerOnlineProps extends ImageIconProps {
  /** "dimmer" goes with dimmed text; all others look the same. */
  variant?: string
}

export function IconPlayerOnline({ variant, className, ...props }: IconPlayerOnlineProps) {
  // The caller's props come first, so a src or imageRendering among them loses to the ones set
  // here.
  return (
    <Image
      {...props}
      className={useCombinedClassNames(styles.icon, className)}
      src={variant === 'dimmer' ? dimmer : regular}
      imageRendering="pixelated"
    />
  )
}
