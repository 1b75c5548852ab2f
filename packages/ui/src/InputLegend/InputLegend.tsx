import { useIsFocusInputGamepad, useIsFocusInputKeyboard } from '@pallix/device-information'
import { useDisableNavigation } from '@pallix/gamepad-visual'
import { SemanticRoleProvider, type InheritableRole } from '@pallix/semantic-tokens'
import { useFacetMap } from '@pallix/vessa'
import { InputHint } from './InputHint'
import { InputLegendSpace } from './InputLegendSpace'
import { InputLegendWrapper } from './InputLegendWrapper'
import { GamepadInputLegend, KeyboardInputLegend } from './variants'

export interface InputLegendProps {
  /** Also shows the keys, while the player uses the keyboard. */
  shouldDisplayKeyboard?: boolean
  /** A click on a hint does what its button does. */
  isClickable?: boolean
  role?: InheritableRole
}

/** The strip at the foot of a page that says what the buttons do now. */
export function InputLegend({
  shouldDisplayKeyboard = false,
  isClickable = false,
  role = 'neutral100',
}: InputLegendProps) {
  const [isNavigationDisabled] = useDisableNavigation()
  const isGamepadVisible = useFacetMap(
    (isGamepad, isDisabled) => isGamepad && !isDisabled,
    [],
    [useIsFocusInputGamepad(), isNavigationDisabled],
  )
  const isKeyboardVisible = useFacetMap(
    (isKeyboard, isDisabled) => shouldDisplayKeyboard && isKeyboard && !isDisabled,
    [shouldDisplayKeyboard],
    [useIsFocusInputKeyboard(), isNavigationDisabled],
  )
  return (
    <SemanticRoleProvider role={role}>
      <KeyboardInputLegend isClickable={isClickable} visible={isKeyboardVisible} />
      <GamepadInputLegend isClickable={isClickable} visible={isGamepadVisible} />
    </SemanticRoleProvider>
  )
}

InputLegend.displayName = 'InputLegend'
InputLegend.Wrapper = InputLegendWrapper
InputLegend.InputHint = InputHint
InputLegend.Space = InputLegendSpace
