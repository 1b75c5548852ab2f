import { clsx } from 'clsx'
import { Image } from '@pallix/ui-primitive'
import styles from './IconPlayWhite.module.css'
import play from './images/play.png'

export const IconPlayWhite = ({ className }: { className?: string | null }) => (
  <Image className={clsx(styles.icon, className)} src={play} imageRendering="pixelated" />
)
