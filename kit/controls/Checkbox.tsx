/*
 * Shows checkboxes with a title and, below them, the bare box, each both enabled and disabled.
 * Those that spread the common props read and write one facet, so a change to one shows on all of
 * them. The others get neither a value nor a handler.
 */
import { Checkbox, Typography } from '@pallix/ui'
import { BaseCheckbox } from '@pallix/ui-internal'
import { useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

export default function Checkboxes() {
  const [isTicked, setIsTicked] = useFacetState(true)
  // Spread before the other props, so that an example can still replace one of these.
  const common = { value: isTicked, onChange: setIsTicked, gamepad: { index: 0 } }
  return (
    <Ground>
      <div className={styles.narrow}>
        <Checkbox
          {...common}
          title="Cheats"
          description="Achievements are off while they are on."
        />
        <Checkbox {...common} title="Small" small />
        <Checkbox {...common} title="Disabled" description="Nothing to choose here." disabled />
        <Checkbox gamepad={{ index: 0 }} title="Never ticked" wrapperRole="neutral80" />
      </div>
      <Typography type="body">The box alone</Typography>
      <div className={styles.row}>
        <BaseCheckbox {...common} onClick={setIsTicked} narrationText="Box" />
        <BaseCheckbox {...common} disabled />
        <BaseCheckbox gamepad={{ index: 0 }} />
        <BaseCheckbox gamepad={{ index: 0 }} disabled />
      </div>
    </Ground>
  )
}
