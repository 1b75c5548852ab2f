/*
 * Describes the death screen's two forms, ordinary and hardcore, as plain data: texts, focus
 * names, actions and the gamepad shortcut. Both fill the same main and secondary slots, so code
 * that reads a Variant needs no case for the mode. The satisfies check demands every field and
 * still keeps the two keys known by name.
 */
import { ButtonType } from '@pallix/gamepad-visual'

export const RESPAWN_BUTTON_ALIAS = 'gameplay/death-respawn'
export const GAME_MENU_BUTTON_ALIAS = 'gameplay/death-game-menu'
export const EXIT_WORLD_BUTTON_ALIAS = 'gameplay/death-exit-world'
export const SPECTATE_WORLD_ALIAS = 'gameplay/death-spectate-world'

type Action = 'respawn' | 'gameMenu' | 'exit'

export interface Variant {
  /** Keys of the screen's texts. */
  texts: Record<
    | 'title'
    | 'narrationTitle'
    | 'main'
    | 'mainLegend'
    | 'secondary'
    | 'secondaryLegend'
    | 'shortcutLegend'
    | 'waiting',
    string
  >
  /**
   * Uses the same two keys as actions, so a button's name and its deed are found by one slot.
   */
  aliases: { main: string; secondary: string }
  /**
   * The slots don't fix the deed: respawn is main in ordinary worlds but secondary in hardcore,
   * where it stands behind the spectate text.
   */
  actions: { main: Action; secondary: Action }
  /** Does what the secondary button does, which gamepad players don't see. */
  shortcut: ButtonType
}

/** Who dies in a hardcore world can only watch it from then on. */
export const variants = {
  ordinary: {
    texts: {
      title: '.youDied',
      narrationTitle: '.narrationTitle',
      main: '.respawn',
      mainLegend: '.respawnInputLegend',
      secondary: '.gameMenu',
      secondaryLegend: '.gameMenuInputLegend',
      shortcutLegend: '.gameMenu',
      waiting: '.respawning',
    },
    aliases: { main: RESPAWN_BUTTON_ALIAS, secondary: GAME_MENU_BUTTON_ALIAS },
    actions: { main: 'respawn', secondary: 'gameMenu' },
    shortcut: ButtonType.START,
  },
  hardcore: {
    texts: {
      title: '.gameOverTitle',
      narrationTitle: '.gameOverNarrationTitle',
      main: '.exitWorldButton',
      mainLegend: '.exitWorldButtonInputLegend',
      secondary: '.spectateWorldButton',
      secondaryLegend: '.spectateWorldInputLegend',
      shortcutLegend: '.spectateWorldButton',
      waiting: '.savingWorld',
    },
    aliases: { main: EXIT_WORLD_BUTTON_ALIAS, secondary: SPECTATE_WORLD_ALIAS },
    actions: { main: 'exit', secondary: 'respawn' },
    shortcut: ButtonType.Y,
  },
} satisfies Record<string, Variant>
