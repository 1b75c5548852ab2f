/*
 * Keeps the resource packs of worlds: which are active, which still have to be downloaded, and
 * what a download looks like while it runs. Loading a world puts its lists into worldPacksData,
 * and the activation methods then work on these. An activation or deactivation may answer with a
 * warning instead of acting; the id waits in pending until the matching continue method carries it
 * out. Sizes and downloads run as tasks that write their progress into the facet, and a finished
 * download updates missing and notFetched.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  PackActionError,
  PackDownloadError,
  PackDownloadStatus,
  WORLD_PACKAGES_FACET,
  type WorldPackagesFacet,
  type WorldPacksData,
} from '@vanilla/engine'
import type { Game } from '../game'
import { failureOf, runTask } from '../tasks'
import * as catalogue from './packCatalogue'
import { activate, changePriority, deactivate, findInactive, firstPacks } from './packLists'

interface Pack {
  id: string
  name: string
  /** In megabytes. */
  size: number
}

const wings = { id: 'pack-wings', name: 'Wings of the North', size: 48.2 }
const masonry = { id: 'pack-masonry', name: 'Castle Masonry', size: 112.6 }

/** The part of a download after which the pack is only unpacked. */
const FETCHED = 0.7

/** The packs that worlds are made with, and those that the device still lacks. */
export function packs(game: Game) {
  // Keyed by world id. A world without an entry counts as lacking nothing.
  const missing = new Map<string, readonly Pack[]>([['dragons and/or castles', [wings, masonry]]])
  const eagles = { ...catalogue.wings, size: 112 }
  const known = [wings, masonry, eagles]
  /** Not on the device yet, although it can be chosen. */
  const notFetched = new Set([eagles.id])

  // The lists of worlds that have been loaded before, so that coming back to a world does not
  // start from firstPacks() again.
  const packsOfWorlds = new Map<string, WorldPacksData>()
  /** What the player is asked about. */
  let pending = ''
  const { PackDataWarning, PackDependencyWarning, NeedToDownloadPack } = PackActionError
  // Asked before a pack changes. PackDataWarning holds for activating and deactivating,
  // PackDependencyWarning for activating alone.
  const questions: Record<string, PackActionError | undefined> = {
    [catalogue.tides.id]: PackDataWarning,
    [catalogue.trains.id]: PackDependencyWarning,
  }

  const idle = {
    packDownloadTaskState: FacetTaskState.IDLE,
    packDownloadStatus: PackDownloadStatus.Idle,
    packDownloadProgress: 0,
    packDownloadName: '',
    packDownloadError: null,
  }
  const noSizes = {
    lastConsultedPackSizesTaskState: FacetTaskState.IDLE,
    lastConsultedPackSizes: '',
    lastConsultedPackSizesError: null,
  }
  const downloads = game.facet<WorldPackagesFacet>(WORLD_PACKAGES_FACET, {
    ...idle,
    ...noSizes,
    isInitialized: false,
    worldPacksData: firstPacks(),
    loadPacksData(worldId) {
      const packs = packsOfWorlds.get(worldId) ?? firstPacks()
      packsOfWorlds.set(worldId, packs)
      this.worldPacksData = packs
      this.isInitialized = true
    },
    activatePack(_worldId, id, _type, force) {
      const failure = failureOf('activatePack', PackActionError.UnexpectedError)
      if (failure !== undefined) return failure
      const pack = findInactive(this.worldPacksData, id)
      if (!pack) return PackActionError.InvalidPackId
      // Set before the answers below, since continuePackActivation gets no id and relies on this
      // one. An id that is not among the inactive packs leaves the earlier one in place.
      pending = id
      if (notFetched.has(id)) return NeedToDownloadPack
      // The pack's own error comes first and force does not silence it; force skips just the
      // question. With neither, the pack is activated and the answer is null.
      const answer = pack.error ?? (force ? undefined : questions[id])
      if (answer === undefined) activate(this.worldPacksData, id)
      return answer ?? null
    },
    continuePackActivation() {
      activate(this.worldPacksData, pending)
      return null
    },
    deactivatePack(_worldId, id) {
      const failure = failureOf('deactivatePack', PackActionError.UnexpectedError)
      if (failure !== undefined) return failure
      pending = id
      if (questions[id] === PackDataWarning) return PackDataWarning
      deactivate(this.worldPacksData, id)
      return null
    },
    continuePackDeactivation() {
      deactivate(this.worldPacksData, pending)
      return null
    },
    changePackPriority(_worldId, id, _type, _fromIndex, toIndex) {
      changePriority(this.worldPacksData, id, toIndex)
    },

    getPackSizes(packIds) {
      runTask('getPackSizes', this, 'lastConsultedPackSizesTaskState', {
        done: () => {
          const sizes = known.filter(({ id }) => packIds.includes(id)).map(({ size }) => size)
          // The starting 0 lets an empty selection read "0.0 MB". Wings and masonry give 48.2 +
          // 112.6, shown as "160.8 MB".
          const sum = sizes.reduce((sum, size) => sum + size, 0)
          this.lastConsultedPackSizes = `${sum.toFixed(1)} MB`
        },
      })
    },
    getPackSizesReset() {
      Object.assign(this, noSizes)
    },
    downloadPacks(worldId, packIds) {
      const wanted = known.filter(({ id }) => packIds.includes(id))
      const show = (part: number) => {
        // Splits the whole download evenly among the packs, whatever their sizes. With two packs,
        // part 0.75 becomes 1.5: the second pack, half done and still downloading. At 0.9 it is
        // 1.8, so that pack is at 0.8 and importing. The minimum keeps part 1 on the last pack
        // instead of one past it.
        const pack = Math.min(Math.floor(part * wanted.length), wanted.length - 1)
        const partOfPack = part * wanted.length - pack
        this.packDownloadName = wanted[pack].name
        this.packDownloadProgress = partOfPack
        this.packDownloadStatus =
          partOfPack < FETCHED ? PackDownloadStatus.Downloading : PackDownloadStatus.Importing
      }
      this.packDownloadError = null
      // Shows the first pack's name and status at once, without waiting for the task's first
      // progress.
      show(0)
      runTask('downloadPacks', this, 'packDownloadTaskState', {
        time: 4000,
        progress: show,
        done: () => {
          this.packDownloadStatus = PackDownloadStatus.Completed
          const left = missing.get(worldId)?.filter(({ id }) => !packIds.includes(id)) ?? []
          missing.set(worldId, left)
          // From now on activatePack no longer answers NeedToDownloadPack for these.
          packIds.forEach((id) => notFetched.delete(id))
        },
        failed: (error = PackDownloadError.UnexpectedError) => (this.packDownloadError = error),
      })
    },
    cancelPackDownload() {
      Object.assign(this, idle)
    },
  })
  const missingIn = (worldId: string) => missing.get(worldId) ?? []
  return {
    downloads,
    missingIn,
    /** The device no longer has all packs of this world. */
    loseIn(worldId: string) {
      // A world that already lacks something keeps its own list.
      if (missingIn(worldId).length === 0) missing.set(worldId, [wings])
    },
  }
}
