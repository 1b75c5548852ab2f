import {
  ButtonType,
  buttonToPress,
  useAvailableInputLegends,
  useButtonMap,
  useInputLegendCallback,
  useKeyboardGamepadMap,
} from '@pallix/gamepad-visual'
import { NO_VALUE, useFacetMap, type Facet } from '@pallix/vessa'
import { clsx } from 'clsx'
import type { ComponentType } from 'react'
import { InputHint } from './InputHint'
import styles from './InputLegend.module.css'
import { InputLegendWrapper } from './InputLegendWrapper'

const { A, B, X, Y, START, LEFT, RIGHT, UP, DOWN } = ButtonType

const GAMEPAD_ORDER = [LEFT, RIGHT, UP, DOWN, X, Y, A, START]
const KEYBOARD_ORDER = [LEFT, RIGHT, UP, DOWN, X, Y, START, A]

interface VariantProps {
  isClickable: boolean
  visible: Facet<boolean>
}

export const GamepadInputLegend = (props: VariantProps) => (
  <Variant {...props} Hint={GamepadHint} order={GAMEPAD_ORDER} />
)

export const KeyboardInputLegend = (props: VariantProps) => (
  <Variant {...props} Hint={KeyboardHint} order={KEYBOARD_ORDER} />
)

interface HintProps {
  /** What the hint is about, whichever button or key stands for it. */
  action: ButtonType
  isClickable: boolean
}

/** The bar for one kind of input: how to go back on the left, everything else on the right. */
function Variant({
  isClickable,
  visible,
  Hint,
  order,
}: VariantProps & { Hint: ComponentType<HintProps>; order: readonly ButtonType[] }) {
  const className = useFacetMap(
    (visible) => clsx(styles.strip, !visible && styles.hidden),
    [],
    [visible],
  )
  return (
    <fast-div className={className}>
      <InputLegendWrapper
        left={<Hint action={B} isClickable={isClickable} />}
        right={order.map((action) => (
          <Hint key={action} action={action} isClickable={isClickable} />
        ))}
      />
    </fast-div>
  )
}

function GamepadHint(props: HintProps) {
  const button = useFacetMap(
    (map) => buttonToPress(props.action, map),
    [props.action],
    [useButtonMap()],
  )
  return <InputHint {...useAction(props)} button={button} />
}

function KeyboardHint(props: HintProps) {
  const keyCode = useFacetMap(
    // A button that no key stands for gets no glyph.
    (keys) => keys[props.action]?.[0] ?? NO_VALUE,
    [props.action],
    [useKeyboardGamepadMap()[0]],
  )
  return <InputHint {...useAction(props)} keyCode={keyCode} />
}

/** What a press of the button would do now, as the focused element and those around it declare. */
function useAction({ action, isClickable }: HintProps) {
  const legends = useAvailableInputLegends()
  const runAction = useInputLegendCallback()
  return {
    label: useFacetMap((legends) => legends[action] ?? '', [action], [legends]),
    hidden: useFacetMap((legends) => legends[action] === undefined, [action], [legends]),
    onClick: isClickable ? () => runAction?.(action) : undefined,
  }
}
