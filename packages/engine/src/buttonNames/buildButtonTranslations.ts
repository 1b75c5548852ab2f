import { Controller } from '@pallix/device-information'
import { KeyboardKey } from '@pallix/gamepad-visual'
import { ButtonType } from '@pallix/navigation-focus-tree'
import type { ControllerSpecificButtonTranslations } from '@pallix/ui-primitive'
import { SPOKEN_KEYS } from './spokenKeys'

// An enum with numbers also lists its values backwards, under numeric keys.
const memberNames = <Enum extends object>(members: Enum) =>
  Object.keys(members).filter((name) => Number.isNaN(Number(name))) as (keyof Enum & string)[]

/** Translates every name once, so that narration only looks them up. */
export function buildButtonTranslations(
  t: (key: string) => string,
): ControllerSpecificButtonTranslations {
  const names: ControllerSpecificButtonTranslations = { gamepad: {}, keyboard: {} }

  for (const member of memberNames(ButtonType)) {
    const button = ButtonType[member]
    const word = typeof button === 'string' ? button : member
    const byController = {} as Record<Controller, string>
    for (const controller of memberNames(Controller)) {
      const printed = controller === 'SWITCH' ? printedOnSwitch(word) : word
      byController[Controller[controller]] = t(`.Gamepad.${printed}.${controller}`)
    }
    names.gamepad[button] = byController
  }
  for (const key of SPOKEN_KEYS) names.keyboard[key] = t(`.Keyboard.${KeyboardKey[key]}`)
  return names
}

/** On that controller the game's X button is the one labelled Y, and the other way round. */
function printedOnSwitch(word: string): string {
  if (word === 'X') return 'Y'
  return word === 'Y' ? 'X' : word
}
