/*
 * Shows switches with titles and bare ones below them, in their variants: with a description,
 * disabled, with words for on and off, in other colours. A shared object gives them the same facet
 * and the same setter, so pressing one that is enabled updates the rest.
 */
import { Switch } from '@pallix/ui'
import { BaseSwitch, ScrollView } from '@pallix/ui-internal'
import { useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/** All switches share one value: the thumb of the pressed one moves, the others just follow. */
export default function Switches() {
  const [isOn, setIsOn] = useFacetState(true)
  // Spread into the switches below except “Locked by the game”, which has a fixed false and no
  // onChange, so it stays off whatever the others do.
  const common = { value: isOn, onChange: setIsOn }
  return (
    <Ground>
      <ScrollView>
        <div className={styles.narrow}>
          <Switch {...common} title="Daylight cycle" data-testid="daylight" />
          <Switch
            {...common}
            title="Friendly fire"
            description="Players can hurt each other."
            onNarrationText="Take care"
          />
          <Switch
            {...common}
            title="Cheats"
            description="Only the owner can change this."
            disabledNarrationSuffix="Ask the owner"
            disabled
          />
          <Switch value={false} title="Locked by the game" />
          <Switch {...common} title="With words" showOnOffText />
          <Switch {...common} title="Other colours" onRole="destructive" thumbRole="neutral" />
        </div>
        <div className={styles.row}>
          <BaseSwitch {...common} />
          <BaseSwitch {...common} showOnOffText />
          <BaseSwitch {...common} disabled />
        </div>
      </ScrollView>
    </Ground>
  )
}
