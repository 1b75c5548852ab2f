import { sharedFacet } from '@pallix/vessa'

/** The game's settings that screens of the menu read and write. */
export interface OptionsFacet {
  /** In chunks. */
  renderDistance: number
  /** What the game recommends for this device. */
  defaultRenderDistance: number
  showRenderDistanceWarningModal: boolean
  touchControlScheme: TouchControlSchemeEnum
  /** The player has yet to choose a touch control scheme, before the next world starts. */
  showTouchControlSelectionScreen: boolean
  playVideoInTouchControlSelectionScreen: boolean
  /** Set to true right before a connection that may use mobile data; it counts for that one only. */
  useMobileDataOnce: boolean
}

export enum TouchControlSchemeEnum {
  TOUCH = 0,
  CROSSHAIR = 1,
  CLASSIC = 2,
}

export const OPTIONS_FACET = 'vanilla.options'
export const optionsFacet = sharedFacet<OptionsFacet>(OPTIONS_FACET)

export interface ScreenSpecificOptionsFacet {
  playScreenWorldLayoutMode: PlayScreenWorldLayoutMode
}

export enum PlayScreenWorldLayoutMode {
  /** The player has not chosen yet. */
  Default = 0,
  List = 1,
  Grid = 2,
}

export const SCREEN_SPECIFIC_OPTIONS_FACET = 'vanilla.screenSpecificOptions'
export const screenSpecificOptionsFacet = sharedFacet<ScreenSpecificOptionsFacet>(
  SCREEN_SPECIFIC_OPTIONS_FACET,
)

/** Warnings that the player has dismissed for good. Pages only ever set these to true. */
export interface NotificationOptionsFacet {
  /** Consoles: worlds of another version of the game may be missing from the list. */
  doNotShowOldWorldsWarning: boolean
  /** External storage is in use, and the device's own holds worlds too. */
  doNotShowHiddenLocalWorldsWarning: boolean
  /** The device's own storage is in use, and the external one holds worlds too. */
  doNotShowHiddenAlternativeStorageWorldsWarning: boolean
  doNotShowUsingExternalStorageWarning: boolean
  /** The list is empty, but the storage that is not in use holds worlds. */
  doNotShowAlternativeStorageHasWorlds: boolean
  /** Before joining a server that the player has added by its address. */
  doNotShowMultiplayerIpSafetyWarning: boolean
  /** Before joining a featured server or a hosted world. */
  doNotShowMultiplayerOnlineSafetyWarning: boolean
  doNotShowHardcoreModeWarning: boolean
  doNotShowAddFriendTutorialMessage: boolean
}

export const NOTIFICATION_OPTIONS_FACET = 'vanilla.notificationOptions'
export const notificationOptionsFacet = sharedFacet<NotificationOptionsFacet>(
  NOTIFICATION_OPTIONS_FACET,
)

export interface SimulationDistanceFacet {
  /** What the device allows for a world, in chunks and in the order to show. */
  simulationDistanceOptions: ArrayLike<number>
}

export const SIMULATION_DISTANCE_FACET = 'vanilla.simulationDistanceOptions'
export const simulationDistanceFacet =
  sharedFacet<SimulationDistanceFacet>(SIMULATION_DISTANCE_FACET)
