import { useControllerSelected, useIsLastInputKeyboard } from '@pallix/device-information'
import {
  buttonToPress,
  DEFAULT_ACTIONS,
  useAvailableInputLegends,
  useButtonMap,
  useKeyboardGamepadMap,
  type ButtonType,
} from '@pallix/gamepad-visual'
import { NARRATION_SEPARATOR } from '@pallix/narrator'
import { NO_VALUE } from '@pallix/vessa'
import { useControllerSpecificButtonTranslations } from '../ControllerSpecificButtonTranslations'

/** Everybody knows what these do. */
export const NARRATION_SUFFIX_BUTTONS_TO_SKIP: readonly string[] = DEFAULT_ACTIONS.map(String)

/**
 * A function that tells which other buttons do something now, under the names they have on the
 * player's device. Everything is read when it is called, so nothing here renders anybody.
 */
export function useLegendSuffix(): () => string {
  const legendsFacet = useAvailableInputLegends()
  const namesFacet = useControllerSpecificButtonTranslations()
  const controllerFacet = useControllerSelected()
  const [keyboardMapFacet] = useKeyboardGamepadMap()
  const isLastInputKeyboard = useIsLastInputKeyboard()
  const buttonMapFacet = useButtonMap()

  return () => {
    const legends = legendsFacet.get()
    const names = namesFacet.get()
    const controller = controllerFacet.get()
    const keyboardMap = keyboardMapFacet.get()
    const buttonMap = buttonMapFacet.get()
    if (
      legends === NO_VALUE ||
      names === NO_VALUE ||
      controller === NO_VALUE ||
      keyboardMap === NO_VALUE ||
      buttonMap === NO_VALUE
    ) {
      return ''
    }
    const nameOf = (button: ButtonType) => {
      if (isLastInputKeyboard.get() !== true) {
        return names.gamepad[buttonToPress(button, buttonMap)]?.[controller]
      }
      const key = keyboardMap[button]?.[0]
      return key === undefined ? undefined : names.keyboard[key]
    }
    let suffix = ''
    for (const [button, legend] of Object.entries(legends)) {
      if (NARRATION_SUFFIX_BUTTONS_TO_SKIP.includes(button)) continue
      // The record's keys are buttons, which its entries no longer tell.
      const name = nameOf(button as ButtonType)
      if (name) suffix += `${name}: ${legend}${NARRATION_SEPARATOR}`
    }
    return suffix
  }
}
