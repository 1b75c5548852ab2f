/*
 * Shows one set of options in three radio groups, one normal, one with an option disabled and one
 * disabled as a whole, driven by a single React state, so a choice in one shows in the others.
 */
import { RadioGroup } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { useState } from 'react'
import { Ground } from '../Ground'
import styles from './controls.module.css'

const schemes = [
  { value: 'touch', label: 'Touch', description: 'Tap what you want to use.' },
  {
    value: 'classic',
    label: 'Classic',
    description: 'Buttons for every direction, and a crosshair in the middle',
    readDescription: true,
  },
  { value: 'crosshair', label: 'Joystick and crosshair' },
]

export default function RadioGroups() {
  // The start value must match the value of one of the schemes, and it is not the one that the
  // second group disables.
  const [scheme, setScheme] = useState('classic')
  const common = { options: schemes, value: scheme, onChange: setScheme }
  return (
    <Ground>
      <ScrollView>
        <div className={styles.narrow}>
          <RadioGroup {...common} title="Controls" />
          <RadioGroup {...common} title="One is not there" disabledValues={['touch']} />
          <RadioGroup {...common} title="Disabled" disabled />
        </div>
      </ScrollView>
    </Ground>
  )
}
