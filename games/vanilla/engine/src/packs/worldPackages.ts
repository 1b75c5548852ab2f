import { sharedFacet } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import type { PackActionError, PackType, WorldPacksData } from './packs'

/**
 * The packs of a stored world. Its actions answer at once: null means done, every number is an error
 * or a question, 0 too.
 */
export interface WorldPackagesFacet {
  loadPacksData(worldId: string): void
  isInitialized: boolean
  worldPacksData: WorldPacksData

  activatePack(
    worldId: string,
    packId: string,
    type: PackType,
    force: boolean,
  ): PackActionError | null
  deactivatePack(
    worldId: string,
    packId: string,
    type: PackType,
    force: boolean,
  ): PackActionError | null
  /** Goes on after the player has answered a question or the pack has been downloaded. */
  continuePackActivation(worldId: string): PackActionError | null
  continuePackDeactivation(worldId: string): PackActionError | null
  changePackPriority(
    worldId: string,
    packId: string,
    type: PackType,
    fromIndex: number,
    toIndex: number,
  ): void

  /** Takes the world first; `getPackSizes` takes it last. */
  downloadPacks(worldId: string, packIds: readonly string[]): void
  packDownloadTaskState: FacetTaskState
  packDownloadStatus: PackDownloadStatus
  /** From 0 to 1. */
  packDownloadProgress: number
  packDownloadName: string
  packDownloadError?: PackDownloadError | null
  /** Also clears what a finished or failed download has left. */
  cancelPackDownload(): void

  getPackSizes(packIds: readonly string[], worldId: string): void
  lastConsultedPackSizesTaskState: FacetTaskState
  /** Ready to show. */
  lastConsultedPackSizes: string
  /** Anything but null or absent means that the sizes are not known. */
  lastConsultedPackSizesError?: unknown
  getPackSizesReset(): void
}

export enum PackDownloadStatus {
  Idle = 0,
  Downloading = 1,
  Importing = 2,
  Completed = 3,
}

export enum PackDownloadError {
  HasPendingOrActiveImports = 0,
  MissingDlcDependencies = 3,
  MissingDlcWorldTemplate = 4,
  NoInternet = 5,
  HasPerformanceIssues = 6,
  NotEnoughDiskSpace = 7,
  WifiRequiredYetNotAccessible = 8,
  MissingRequiredWorldTemplateRequestUserApproval = 9,
  InvalidPack = 10,
  InvalidWorld = 11,
  UnexpectedError = 12,
}

export const WORLD_PACKAGES_FACET = 'vanilla.worldPackages'
export const worldPackagesFacet = sharedFacet<WorldPackagesFacet>(WORLD_PACKAGES_FACET)
