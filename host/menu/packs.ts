import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  PackDownloadError,
  PackDownloadStatus,
  WORLD_PACKAGES_FACET,
  type WorldPackagesFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { runTask } from '../tasks'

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

type Downloads = Pick<
  WorldPackagesFacet,
  | 'downloadPacks'
  | 'packDownloadTaskState'
  | 'packDownloadStatus'
  | 'packDownloadProgress'
  | 'packDownloadName'
  | 'packDownloadError'
  | 'cancelPackDownload'
  | 'getPackSizes'
  | 'lastConsultedPackSizesTaskState'
  | 'lastConsultedPackSizes'
  | 'lastConsultedPackSizesError'
  | 'getPackSizesReset'
>

/** The packs that worlds are made with, and those that the device still lacks. */
export function packs(game: Game) {
  const missing = new Map<string, readonly Pack[]>([['dragons and/or castles', [wings, masonry]]])
  const known = [wings, masonry]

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
  const downloads = game.facet<Downloads>(WORLD_PACKAGES_FACET, {
    ...idle,
    ...noSizes,
    getPackSizes(packIds) {
      runTask('getPackSizes', this, 'lastConsultedPackSizesTaskState', {
        done: () => {
          const sizes = known.filter(({ id }) => packIds.includes(id)).map(({ size }) => size)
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
        const pack = Math.min(Math.floor(part * wanted.length), wanted.length - 1)
        const partOfPack = part * wanted.length - pack
        this.packDownloadName = wanted[pack].name
        this.packDownloadProgress = partOfPack
        this.packDownloadStatus =
          partOfPack < FETCHED ? PackDownloadStatus.Downloading : PackDownloadStatus.Importing
      }
      this.packDownloadError = null
      show(0)
      runTask('downloadPacks', this, 'packDownloadTaskState', {
        time: 4000,
        progress: show,
        done: () => {
          this.packDownloadStatus = PackDownloadStatus.Completed
          missing.delete(worldId)
        },
        failed: (error = PackDownloadError.UnexpectedError) => (this.packDownloadError = error),
      })
    },
    cancelPackDownload() {
      Object.assign(this, idle)
    },
  })
  return { downloads, missingIn: (worldId: string) => missing.get(worldId) ?? [] }
}
