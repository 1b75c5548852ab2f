/*
 * Shows dropdowns with a label and a bare one, in a narrow scrolling column. The two for the biome
 * share one facet, so choosing in either changes both. The speed has its own facet and starts
 * without a choice, and the disabled one has a fixed value and no handler.
 */
import { Dropdown } from '@pallix/ui'
import { BaseDropdown, ScrollView } from '@pallix/ui-internal'
import { IconClock } from '@pallix/ui-icons'
import { useFacetState } from '@pallix/vessa'
import { useRef } from 'react'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * The value is the position in the list: Plains is 0, Desert 1 and Forest 2, so the initial biome
 * below is Forest. Reordering the words changes what a stored number means.
 */
const biomes = 'Plains Desert Forest Taiga Swamp Jungle Savanna Badlands Ocean Mushrooms'
  .split(' ')
  .map((label, value) => ({ value, label }))

/**
 * Only the first option has a description and an icon; the others leave these out.
 */
const speeds = [
  { value: 'slow', label: 'Slow', description: 'One day takes an hour.', Icon: IconClock },
  { value: 'normal', label: 'Normal' },
  { value: 'fast', label: 'Fast, with a label that is much too long for the place it has here' },
]

export default function Dropdowns() {
  const [biome, setBiome] = useFacetState(2)
  // Undefined stands for no choice yet, which is the case the placeholder is there for. The type
  // argument is needed because the initial value alone says nothing about strings.
  const [speed, setSpeed] = useFacetState<string | undefined>(undefined)
  const wrapperRef = useRef<HTMLDivElement>(null)
  return (
    <Ground>
      <ScrollView>
        <div className={styles.narrow}>
          <Dropdown
            label="Biome"
            description="Where the world begins."
            options={biomes}
            value={biome}
            onChange={setBiome}
            gamepadAlias="biome"
          />
          <Dropdown
            label="Disabled"
            options={speeds}
            value="slow"
            disabledNarrationSuffix="Ask the owner"
            disabled
          />
          <div className={styles.row}>
            <BaseDropdown
              options={biomes}
              value={biome}
              onChange={setBiome}
              narrationText="Biome"
              matchButtonHeight
            />
          </div>
          <div ref={wrapperRef}>
            <Dropdown
              label="Speed"
              options={speeds}
              value={speed}
              onChange={setSpeed}
              placeholder="Choose"
              wrapperRef={wrapperRef}
              gamepadAlias="speed"
            />
          </div>
        </div>
      </ScrollView>
    </Ground>
  )
}
