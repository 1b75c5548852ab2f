import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import type { WriteWorldError } from './worldEditor'

/** What can be done with a stored world as a whole. */
export interface WorldOperationsFacet {
  startDuplicateWorld(worldId: string): void
  duplicateWorldTaskState: FacetTaskState
  /** Null or absent on success. The screens read these numbers, not those of `DuplicateWorldError`. */
  duplicateWorldError?: WriteWorldError | null
  clearDuplicateWorldTaskState(): void

  deleteWorld(worldId: string): void

  /** The flags are `ExportWorldFlags`, joined by "or". */
  exportWorld(worldId: string, flags: number): void
  exportWorldAsTemplate(worldId: string, flags: number): void
  exportWorldStatus: ExportWorldStatus
  exportWorldResult?: ExportWorldResult | null
  clearExportWorldResult(): void

  /** Takes the world second, unlike the others. */
  clearPlayerData(type: ClearPlayerDataType, worldId: string): void
  clearPlayerDataTaskState: FacetTaskState
  resetClearPlayerData(): void

  /** Frees a world of an early version from its limited size. */
  makeWorldInfinite(worldId: string): void
  makeWorldInfiniteState: FacetTaskState
  /** From 0 to 1. */
  makeWorldInfiniteProgress: number
  clearMakeWorldInfiniteState(): void
}

export enum DuplicateWorldError {
  Ok = 0,
  IncorrectWorldId = 1,
  InsufficientDiskSpace = 2,
  UnknownError = 3,
}

export enum ExportWorldFlags {
  None = 0,
  ClearPlayerData = 2,
  ForceHardcoreMode = 4,
  All = -1,
}

export enum ExportWorldStatus {
  Idle = 0,
  Setup = 1,
  /** The game's own dialog is open. */
  SelectingFileDestination = 2,
  Exporting = 3,
}

export enum ExportWorldResult {
  Ok = 0,
  IncorrectWorldId = 1,
  NeedToRemoveVRHeadset = 2,
  NoFile = 3,
  ZipError = 4,
  EditionMismatch = 6,
  EditorMismatch = 7,
  ZipDepthError = 8,
  UnknownError = 9,
  Cancelled = 10,
}

export enum ClearPlayerDataType {
  SkipLocalUser = 0,
  IncludeLocalUser = 1,
}

export enum StartClearPlayerDataError {
  FailedToOpenDatabase = 0,
}

export enum WorldSizeConvertResult {
  Ok = 0,
  InvalidLevel = 1,
}

export const WORLD_OPERATIONS_FACET = 'vanilla.worldOperations'
export const worldOperationsFacet = sharedFacet<WorldOperationsFacet>(WORLD_OPERATIONS_FACET)
