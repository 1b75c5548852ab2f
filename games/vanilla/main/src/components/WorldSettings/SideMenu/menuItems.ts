import type { WorldMode } from '../contexts'
import type { WorldSettingsTab } from '../constants'

export interface SettingsMenuItem {
  /** A key of the menu's texts. */
  label: string
  value: WorldSettingsTab
}

export interface MenuSituation {
  mode: WorldMode
  isDevBuild: boolean
  isTuviBuild: boolean
  /** Packs stand high in the list. */
  isSecondVariant: boolean
}

const general = { label: '.generalTabLabel', value: 'general' } as const
const advanced = { label: '.advancedTabLabel', value: 'advanced' } as const
const multiplayer = { label: '.multiplayerTabLabel', value: 'multiplayer' } as const
const scripting = { label: '.scriptingCodingTabLabel', value: 'scripting-coding' } as const
const cheats = { label: '.cheatsTabLabel', value: 'cheats' } as const
const packs = [
  { label: '.resourcePacksTabLabel', value: 'resource-packs' },
  { label: '.behaviorPacksTabLabel', value: 'behavior-packs' },
] as const
const experiments = { label: '.experimentalFeaturesTabLabel', value: 'experimental' } as const
const debug = { label: '.debugTabLabel', value: 'debug' } as const

/** The tabs that a player can reach, in their order. */
export const getMenuItems = ({
  mode,
  isDevBuild,
  isTuviBuild,
  isSecondVariant,
}: MenuSituation): readonly SettingsMenuItem[] => [
  general,
  ...(isSecondVariant ? packs : []),
  advanced,
  multiplayer,
  // What it sets is only kept for a world that is still to be made.
  ...(isTuviBuild && mode === 'create' ? [scripting] : []),
  cheats,
  ...(isSecondVariant ? [] : packs),
  ...(isTuviBuild && !isDevBuild ? [] : [experiments]),
  ...(isDevBuild ? [debug] : []),
]
