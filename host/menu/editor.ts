import { GameMode, WORLD_EDITOR_FACET, type WorldEditorFacet } from '@vanilla/engine'
import type { Game } from '../game'
import vale from './images/vale.png?inline'
import { areAchievementsOff, defaultSettings } from './worldSettings'

/** A stored world whose settings are open. */
export function editor(game: Game) {
  const settings = defaultSettings()
  Object.assign(settings.general, { worldName: 'Mossy Vale', gameMode: GameMode.SURVIVAL })
  settings.advanced.worldSeed = '-4172144997902289642'

  return game.facet<
    Pick<
      WorldEditorFacet,
      | 'currentWorldId'
      | 'worldIsInitialized'
      | 'worldData'
      | 'worldSummary'
      | 'isAchievementsEditDisabled'
      | 'isEditorWorld'
    >
  >(WORLD_EDITOR_FACET, {
    currentWorldId: 'mossy-vale',
    worldIsInitialized: true,
    worldData: { ...settings, isUsingTemplate: false, lockedTemplate: false },
    worldSummary: { worldIconPath: vale, fileSize: '12.4 MB', lastSaved: 'Jan 1, 2026' },
    get isAchievementsEditDisabled() {
      return areAchievementsOff(this.worldData, [])
    },
    isEditorWorld: false,
  })
}
