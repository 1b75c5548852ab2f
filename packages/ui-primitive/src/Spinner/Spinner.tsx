import { Image } from '../Image'
import picture from './images/spinner.png'
import styles from './Spinner.module.css'

/** Shows that something is loading; the picture moves by itself. */
export function Spinner() {
  return <Image className={styles.spinner} src={picture} imageRendering="pixelated" />
}
