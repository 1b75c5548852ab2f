import { Reflection } from '@pallix/ui-primitive'
import styles from './NavigationBarLayout.module.css'

/** A groove between two buttons of the bar. */
export function Divider() {
  return (
    <div className={styles.divider}>
      <Reflection effect="bevel" reversed top={false} bottom={false} right={false} />
      <Reflection effect="specular" reversed top={false} bottom={false} left={false} />
    </div>
  )
}
