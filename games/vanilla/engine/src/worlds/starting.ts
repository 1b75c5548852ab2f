/*
 * Declares the facets that start a world stored on the device, import one from a file and fetch
 * one from the cloud. They report in different ways: a plain start leaves a result at once, the
 * backup and the import are objects with their own `run`, `state` and `result`, and the cloud sync
 * has a task state beside its method.
 */
import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import type { AsyncStatefulFunction } from '../types'

export interface WorldStartupFacet {
  /** The result is there as soon as the call returns. */
  startLocalWorld(worldId: string): void
  /**
   * `Ok` is 0, so only null or undefined means that there is no result.
   */
  startLocalWorldResult?: StartLocalWorldResult | null
  clearStartLocalWorldResult(): void
  /** What the device lacks, after the result `MissingDlcDependencies`. */
  missingPacksToStart: ArrayLike<{ id: string; name: string }>
  /** Copies the world first. */
  backupThenStartLocalWorld: AsyncStatefulFunction<
    [worldId: string],
    { backupResult: BackupResult }
  >
}

/**
 * The numbers skip 5, so `UnknownError` has to keep its explicit 6.
 */
export enum StartLocalWorldResult {
  Ok = 0,
  WorldNotInLevelList = 1,
  StartupAlreadyInProgress = 2,
  GameServerStarterNotReady = 3,
  MissingDlcDependencies = 4,
  UnknownError = 6,
}

/**
 * Arrives wrapped in an object: check that `result` is there, then compare its `backupResult` with
 * `Ok`, which is 0.
 */
export enum BackupResult {
  Ok = 0,
  IncorrectWorldId = 1,
  InsufficientDiskSpace = 2,
  UnknownError = 3,
}

export const WORLD_STARTUP_FACET = 'vanilla.worldStartup'
export const worldStartupFacet = sharedFacet<WorldStartupFacet>(WORLD_STARTUP_FACET)

export interface WorldTransferFacet {
  /** Lets the player choose a file first. */
  importWorld: AsyncStatefulFunction<[], WorldTransferResult>
}

/**
 * The numbers skip 4, so the later members depend on their explicit values.
 */
export enum WorldTransferResult {
  Success = 0,
  FailureUnknown = 1,
  FailureNoFile = 2,
  FailureZipError = 3,
  FailureEditionMismatch = 5,
  FailureEditorMismatch = 6,
  UnsupportedPlatform = 7,
  AlreadyInProgress = 8,
  InterruptedByUser = 9,
}

export const WORLD_TRANSFER_FACET = 'vanilla.worldTransfer'
export const worldTransferFacet = sharedFacet<WorldTransferFacet>(WORLD_TRANSFER_FACET)

/** Fetches worlds from the cloud onto the device. */
export interface WorldCloudSyncFacet {
  /**
   * Keep a copy of the id for the steps that follow, because the sync replaces the world's object
   * in the local list.
   */
  syncWorld(worldId: string): void
  syncWorldTaskState: FacetTaskState
  clearSyncWorldTaskState(): void
}

export enum WorldCloudSyncResult {
  Ok = 0,
  Unsupported = 1,
  WorldNotCloudStored = 2,
  UnableToGetManifest = 3,
  UnableToSyncWorld = 4,
}

export const WORLD_CLOUD_SYNC_FACET = 'vanilla.worldCloudSyncFacet'
export const worldCloudSyncFacet = sharedFacet<WorldCloudSyncFacet>(WORLD_CLOUD_SYNC_FACET)
