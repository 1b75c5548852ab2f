import { useContext } from 'react'
import type { Controller } from '@pallix/device-information'
import type { KeyboardKey } from '@pallix/gamepad-visual'
import type { ButtonType } from '@pallix/navigation-focus-tree'
import { createFacetContext, type Facet } from '@pallix/vessa'

/** What narration calls each button and key on the player's device; without a name, it is not spoken. */
export interface ControllerSpecificButtonTranslations {
  gamepad: Partial<Record<ButtonType, Record<Controller, string>>>
  keyboard: Partial<Record<KeyboardKey, string>>
}

export const controllerSpecificButtonTranslationsContext =
  createFacetContext<ControllerSpecificButtonTranslations>({ gamepad: {}, keyboard: {} })

export const useControllerSpecificButtonTranslations =
  (): Facet<ControllerSpecificButtonTranslations> =>
    useContext(controllerSpecificButtonTranslationsContext)
