/*
 * Shows the variants of a button in rows, each with its input states, disabled, with an icon and
 * flat, and then labels that are short of room. The buttons that carry `press` share one counter,
 * shown at the top.
 */
import { Button, Typography, type ButtonVariant } from '@pallix/ui'
import { IconPlus } from '@pallix/ui-icons'
import { InputStateOverride } from '@pallix/ui-primitive'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * `satisfies` checks the names against `ButtonVariant`. Each name is also the label and the test
 * id of its row's first button.
 */
const variants = ['primary', 'secondary', 'destructive', 'hero'] satisfies ButtonVariant[]
/**
 * Forced on the buttons by `InputStateOverride`, so that states which need a pointer or the focus
 * can be seen side by side. Press counts as hovered too.
 */
const states = {
  Hover: { hovered: true, pressState: '', focused: false },
  Press: { hovered: true, pressState: 'pressed', focused: false },
  Focus: { hovered: false, pressState: '', focused: true },
}

export default function Buttons() {
  const [count, setCount] = useFacetState(0)
  // The disabled buttons get this handler as well, so a press that came through would show in the
  // count.
  const press = () => setCount((count) => count + 1)
  return (
    <Ground>
      <Typography type="body">
        {useFacetMap((count) => `Pressed ${count} times`, [], [count])}
      </Typography>
      {variants.map((variant) => (
        <div key={variant} className={styles.row}>
          <Button variant={variant} onClick={press} data-testid={variant} inputLegend="Select">
            {variant}
          </Button>
          {Object.entries(states).map(([name, state]) => (
            <InputStateOverride key={name} value={state}>
              <Button variant={variant}>{name}</Button>
            </InputStateOverride>
          ))}
          <Button variant={variant} onClick={press} disabled>
            Disabled
          </Button>
          <Button variant={variant} Icon={IconPlus} onClick={press}>
            With icon
          </Button>
          <Button variant={variant} Icon={IconPlus} narrationPrefix="Add" onClick={press} />
          <Button variant={variant} isElevated={false} onClick={press}>
            Flat
          </Button>
        </div>
      ))}
      <div className={styles.narrow}>
        <Button>A label that is much too long for its button</Button>
        <Button linebreak variant="primary">
          A label with no room on a single line
        </Button>
        <div className={styles.row}>
          <Button horizontal>No</Button>
          <Button horizontal variant="primary">
            Yes, go on
          </Button>
        </div>
      </div>
    </Ground>
  )
}
