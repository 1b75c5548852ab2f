/*
 * Lays out text fields in two columns, in their variants. Each editable field has its own facet,
 * whose setter is passed as onChange, so what is typed comes back as the value. The description of
 * the first field is mapped from its facet and follows the typing. The number field checks its
 * text on blur and may replace it.
 */
import { TextField } from '@pallix/ui'
import { BaseTextField, PlaceholderIcon } from '@pallix/ui-internal'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

const { VALID, INVALID } = TextField.ValidationResult

export default function TextFields() {
  const [name, setName] = useFacetState('My World')
  const [players, setPlayers] = useFacetState('')
  const [story, setStory] = useFacetState('')
  // The reset button puts this back to its start value, and is disabled while the two are equal.
  const [seed, setSeed] = useFacetState('')
  const [search, setSearch] = useFacetState('')
  return (
    <Ground>
      <div className={styles.columns}>
        <div className={styles.column}>
          <TextField
            label="World name"
            description={useFacetMap((name) => `The owner has “${name}”.`, [], [name])}
            value={name}
            onChange={setName}
          />
          <TextField
            label="Players"
            description="A number up to 10"
            placeholder="1"
            isNumber
            value={players}
            onChange={setPlayers}
            onBlur={(text, setValue) => {
              // Number turns blank text into 0, which passes, and text that is not a number into
              // NaN, which fails the comparison. So 7 and 10 are kept, while 12 goes on to be
              // replaced.
              if (Number(text) <= 10) return VALID
              // The value is corrected before the result is returned, so the field is left with an
              // allowed number although the result is INVALID.
              setValue('10')
              return INVALID
            }}
          />
          <TextField
            label="Story"
            placeholder="What happened?"
            value={story}
            onChange={setStory}
            rows={3}
            maxLength={350}
          />
        </div>
        <div className={styles.column}>
          <TextField.WithButton
            label="Seed"
            placeholder="Leave blank for a random one"
            value={seed}
            onChange={setSeed}
            buttonText="Reset"
            buttonOnClick={() => setSeed('')}
            buttonDisabled={useFacetMap((seed) => seed === '', [], [seed])}
          />
          <TextField label="Disabled" value="Not to be changed" disabled />
          <BaseTextField
            value={search}
            onChange={setSearch}
            placeholder="Search"
            placeholderIcon={PlaceholderIcon.MagnifyingGlass}
            narrationText="Search"
            showClearOptionWhenValueExists
            onClear={() => setSearch('')}
            data-testid="search"
          />
        </div>
      </div>
    </Ground>
  )
}
