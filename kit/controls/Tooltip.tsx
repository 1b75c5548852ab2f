/*
 * Draws one trigger with a tooltip for each placement, and a plain button after them as another
 * place for the focus to go.
 */
import { Button, Tooltip, Typography } from '@pallix/ui'
import { focusClass, Focus } from '@pallix/ui-primitive'
import { Ground } from '../Ground'
import styles from './controls.module.css'

/**
 * Each key serves as placement, test id and part of the trigger's text. `Object.entries` widens
 * the keys to `string`, hence the cast back where they are used.
 */
const tips = {
  top: 'Opens the world without changing it',
  right: 'Beside it',
  bottom: 'Below it',
  left: 'On the left if there is room, else on the right',
} as const

export default function Tooltips() {
  return (
    <Ground>
      <div className={styles.narrow}>
        {Object.entries(tips).map(([placement, text]) => (
          <Tooltip.Provider key={placement} placement={placement as keyof typeof tips}>
            <Tooltip.Trigger classNameFocused={focusClass} data-testid={placement}>
              <Focus />
              <Typography type="body">Tip at {placement}</Typography>
            </Tooltip.Trigger>
            <Tooltip.Content>{text}</Tooltip.Content>
          </Tooltip.Provider>
        ))}
      </div>
      <Button>Something else</Button>
    </Ground>
  )
}
