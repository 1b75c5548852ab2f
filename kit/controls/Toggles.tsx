/*
 * Draws one set of three options in several surroundings: plain, disabled, with long labels and in
 * a narrow place. All the controls share one facet for the value, so a choice made in one moves
 * the selection in the others too.
 */
import { Toggles } from '@pallix/ui'
import { ScrollView } from '@pallix/ui-internal'
import { IconClock } from '@pallix/ui-icons'
import { useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * Description and narration suffix are each given for a single option, so labels with and without
 * them stand side by side.
 */
const difficulties = [
  { value: 0, label: 'Peaceful', description: 'Nothing attacks you.' },
  { value: 1, label: 'Easy' },
  { value: 2, label: 'Normal', narrationSuffix: 'Take care' },
]
const icons = { selected: <IconClock />, unselected: <IconClock />, disabled: <IconClock /> }

export default function TogglesKit() {
  // Starts on the option whose `value` is 1, Easy.
  const [difficulty, setDifficulty] = useFacetState(1)
  // Spread before the other props, so a later `options` replaces these while value and handler
  // stay shared. The mapped options keep their `value`, which is why the selection still fits
  // them.
  const common = { options: difficulties, value: difficulty, onChange: setDifficulty }
  return (
    <Ground>
      <ScrollView>
        {/* Loses width faster than the window, so that a smaller one shows the other form. */}
        <fast-div style={{ width: 'calc(100vw - 600px)' }}>
          <Toggles {...common} title="Difficulty" description="How hard the nights are." />
        </fast-div>
        <Toggles {...common} title="Disabled" disabledNarrationSuffix="Ask the owner" disabled />
        <Toggles
          {...common}
          title="Long labels"
          options={difficulties.map((option) => ({
            ...option,
            icons,
            label: `${option.label}, in a world for many players at once`,
          }))}
        />
        <Toggles
          {...common}
          title="Long labels on two lines"
          wrapToggleText
          options={difficulties.map((option) => ({
            ...option,
            label: `${option.label}, in a world for many players at once`,
          }))}
        />
        <div className={styles.narrow}>
          <Toggles {...common} title="In a narrow place" />
        </div>
      </ScrollView>
    </Ground>
  )
}
