/*
 * Puts together the list of tabs for the side menu from fixed entries and four facts about the
 * build and the world. getMenuItems keeps no state and spreads an empty array for what is left
 * out, so the order of its lines is the order of the menu. An entry's value is also the tab's name
 * in the path: SideMenuItem navigates with it, and WorldSettings shows the tab of the same name.
 */
import advancedIcon from '../../../images/worldSettings/advanced-icon.png'
import behaviourPacksIcon from '../../../images/worldSettings/behaviour-packs-icon.png'
import cheatsIcon from '../../../images/worldSettings/cheats-icon.png'
import debugIcon from '../../../images/worldSettings/debug-icon.png'
import experimentalFeaturesIcon from '../../../images/worldSettings/experimental-features-icon.png'
import generalIcon from '../../../images/worldSettings/general-icon.png'
import multiplayerIcon from '../../../images/worldSettings/multiplayer-icon.png'
import resourcePacksIcon from '../../../images/worldSettings/resource-packs-icon.png'
import scriptingCodingIcon from '../../../images/worldSettings/scripting-coding-icon.png'
import type { WorldMode } from '../contexts'
import type { WorldSettingsTab } from '../constants'

export interface SettingsMenuItem {
  /** A key of the menu's texts. */
  label: string
  image: string
  value: WorldSettingsTab
}

/**
 * In create mode with isTuviBuild and isSecondVariant set and isDevBuild not, the list runs
 * general, resource-packs, behavior-packs, advanced, multiplayer, scripting-coding, cheats.
 */
export interface MenuSituation {
  mode: WorldMode
  isDevBuild: boolean
  isTuviBuild: boolean
  /** Packs stand high in the list. */
  isSecondVariant: boolean
}

const general = { label: '.generalTabLabel', image: generalIcon, value: 'general' } as const
const advanced = { label: '.advancedTabLabel', image: advancedIcon, value: 'advanced' } as const
const multiplayer = {
  label: '.multiplayerTabLabel',
  image: multiplayerIcon,
  value: 'multiplayer',
} as const
const scripting = {
  label: '.scriptingCodingTabLabel',
  image: scriptingCodingIcon,
  value: 'scripting-coding',
} as const
const cheats = { label: '.cheatsTabLabel', image: cheatsIcon, value: 'cheats' } as const
/**
 * Both values end in '-packs', which filterPackTab checks while the packs are unknown.
 */
const packs = [
  { label: '.resourcePacksTabLabel', image: resourcePacksIcon, value: 'resource-packs' },
  { label: '.behaviorPacksTabLabel', image: behaviourPacksIcon, value: 'behavior-packs' },
] as const
const experiments = {
  label: '.experimentalFeaturesTabLabel',
  image: experimentalFeaturesIcon,
  value: 'experimental',
} as const
/**
 * This label is not looked up: SideMenuItem writes 'Debug' for this value.
 */
const debug = { label: '.debugTabLabel', image: debugIcon, value: 'debug' } as const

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
