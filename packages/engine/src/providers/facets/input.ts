import type { InputMethod } from '@pallix/device-information'
import { sharedFacet } from '@pallix/vessa'

export interface InputFacet {
  /** What the game saw last. It does not see the keyboard: the page detects that itself. */
  currentInputType: InputMethod | null
  /** The player has exchanged the A and B buttons. */
  swapABButtons: boolean
  swapXYButtons: boolean
}

export const INPUT_FACET = 'core.input'
export const inputFacet = sharedFacet<InputFacet>(INPUT_FACET)
