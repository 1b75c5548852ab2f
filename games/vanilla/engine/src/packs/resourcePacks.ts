import { sharedFacet } from '@pallix/vessa'
import type { FacetPrompt } from '../types'
import type { WorldPacksData } from './packs'

/** The packs of the world that is about to be created. New screens use the world's packages. */
export interface ResourcePacksFacet extends WorldPacksData {
  activate(packId: string, force: boolean): void
  deactivate(packId: string): void
  changePackPriority(packId: string, fromIndex: number, toIndex: number): void
  /** Opens the game's own page. */
  showSettings(packId: string): void

  /** Set once an activation has finished; empty or absent otherwise. */
  lastActivatedPackId?: string | null
  clearLastActivatedPackId(): void
  prompt: FacetPrompt

  status: ResourcePacksFacetStatus
  resourcePackToDownload?: { title: string } | null
  /** The two halves of a download, each from 0 to 1. */
  downloadProgress: number
  importProgress: number
  cancelDownload(): void
}

export enum ResourcePacksFacetStatus {
  Idle = 0,
  CheckingResourcePacks = 1,
  StartDownload = 2,
  DownloadingResourcePacks = 3,
  ActivateDownloadedPack = 4,
  WaitingForPrompt = 5,
}

export const RESOURCE_PACKS_FACET = 'vanilla.resourcePacks'
export const resourcePacksFacet = sharedFacet<ResourcePacksFacet>(RESOURCE_PACKS_FACET)
