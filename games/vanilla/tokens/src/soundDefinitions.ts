import modalHide from './sounds/modal_hide.ogg?no-inline'
import release from './sounds/release.ogg?no-inline'
import snesPop from './sounds/snes_pop.ogg?no-inline'

interface SoundDefinition {
  category: string
  sounds: { name: string }[]
}

declare global {
  /** Read by development versions of the game, which take the sounds of a page from here. */
  var __globalDevDravikUISoundDefinitions: Record<string, SoundDefinition> | undefined
}

const ui = (address: string): SoundDefinition => ({ category: 'ui', sounds: [{ name: address }] })

// There is no window where the build asks for the collections alone.
if (typeof window !== 'undefined')
  window.__globalDevDravikUISoundDefinitions = {
    ...window.__globalDevDravikUISoundDefinitions,
    'tokens.vanilla.release': ui(release),
    'tokens.vanilla.snes_pop': ui(snesPop),
    'tokens.vanilla.modal_hide': ui(modalHide),
  }
