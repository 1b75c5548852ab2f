import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import type { WorldSettingsData } from './worldSettings'

/** The settings of one stored world, while it is edited. */
export interface WorldEditorFacet {
  /** "uninitialized" while there is none. */
  currentWorldId: string
  worldIsInitialized: boolean
  worldData: EditedWorldData
  worldSummary: WorldSummary
  /** Something differs from the stored world. */
  worldHasBeenModified: boolean
  isAchievementsEditDisabled: boolean
  /** Made for the game's editor. */
  isEditorWorld: boolean

  loadWorld(worldId: string): void
  loadWorldTaskState: FacetTaskState
  loadWorldError?: ReadWorldError | null
  /** Stores the settings. */
  saveLocalWorld(worldId: string): void
  saveLocalWorldTaskState: FacetTaskState
  saveLocalWorldError?: WriteWorldError | null
  clearSaveLocalWorldTaskState(): void
  /** Drops what has not been saved. */
  reloadWorld(worldId: string): void
  closeWorld(worldId: string): void
  /** Puts a new world with default settings in here. */
  addWorld(): void
}

export interface EditedWorldData extends WorldSettingsData {
  isUsingTemplate: boolean
  /** Assigning false unlocks the template's settings. */
  lockedTemplate: boolean
}

/** Ready to show. */
export interface WorldSummary {
  /** Empty for the default picture. */
  worldIconPath: string
  fileSize?: string | null
  lastSaved?: string | null
}

export enum ReadWorldError {
  IncorrectWorldId = 0,
  UnexpectedError = 1,
}

export enum WriteWorldError {
  IncorrectWorldId = 0,
  UnableToCreateWorldDirectoryPath = 1,
  UnableToCreateResourcePackDirectoryPath = 2,
  UnableToCreateBehaviorDirectoryPath = 3,
  InsufficientDiskSpace = 4,
  UnknownError = 5,
}

export const WORLD_EDITOR_FACET = 'vanilla.worldEditor'
export const worldEditorFacet = sharedFacet<WorldEditorFacet>(WORLD_EDITOR_FACET)
