/*
 * Offers copying, deleting, exporting and converting a stored world, with a state for the menu to
 * watch wherever the work takes time. Most of it goes through runTask, while an export steps
 * through its own two timers because it has a file choice in the middle. The actual changes to
 * worlds are made by the editor's helpers or directly on the shared local list. Each clearing
 * method puts a finished operation back, so that its outcome isn't shown again.
 */
import type { DeviceInformationFacet } from '@pallix/engine'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  ExportWorldResult,
  ExportWorldStatus,
  WORLD_OPERATIONS_FACET,
  WriteWorldError,
  type WorldOperationsFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { failureOf, runTask } from '../tasks'
import type { editor } from './editor'
import type { worlds } from './worlds'

const { IDLE } = FacetTaskState
/** Milliseconds until the player has chosen a file, and until that is written. */
const CHOOSING = 800
const EXPORTING = 1200

/** What can be done with a stored world as a whole. `fail:exportWorld:10` has the player choose no file. */
export function worldOperations(
  game: Game,
  device: DeviceInformationFacet,
  { local }: ReturnType<typeof worlds>,
  { copy, makeInfinite }: ReturnType<typeof editor>,
) {
  // Both exports share one status and one result; kind selects which failure is looked up and is
  // kept in the record. The facet's constant is used only inside the returned handler, as it isn't
  // set yet when startExport is called.
  function startExport(kind: 'exportWorld' | 'exportWorldAsTemplate') {
    return (worldId: string, flags: number) => {
      // Read once at the start, so the outcome is settled before either timer runs.
      const failure = failureOf<ExportWorldResult>(kind, ExportWorldResult.UnknownError)
      const end = (result: ExportWorldResult) => {
        operations.exportWorldStatus = ExportWorldStatus.Idle
        operations.exportWorldResult = result
        if (result === ExportWorldResult.Ok) game.record('export', { kind, worldId, flags })
      }
      operations.exportWorldResult = null
      operations.exportWorldStatus = ExportWorldStatus.SelectingFileDestination
      setTimeout(() => {
        // A cancelled choice ends after 800 ms and never shows Exporting. Everything else ends
        // after 800 + 1200 = 2000 ms.
        if (failure === ExportWorldResult.Cancelled) return end(failure)
        operations.exportWorldStatus = ExportWorldStatus.Exporting
        setTimeout(() => end(failure ?? ExportWorldResult.Ok), EXPORTING)
      }, CHOOSING)
    }
  }

  const operations = game.facet<WorldOperationsFacet>(WORLD_OPERATIONS_FACET, {
    duplicateWorldTaskState: IDLE,
    duplicateWorldError: null,
    startDuplicateWorld(worldId) {
      runTask('startDuplicateWorld', this, 'duplicateWorldTaskState', {
        time: 1500,
        fails: device.isStorageFull,
        done: () => {
          copy(worldId)
          // In one of its two numberings this says that all went well.
          this.duplicateWorldError = 0
        },
        // Lack of space is the default because a full device is what makes this task fail by
        // itself.
        failed: (error = WriteWorldError.InsufficientDiskSpace) =>
          (this.duplicateWorldError = error),
      })
    },
    clearDuplicateWorldTaskState() {
      this.duplicateWorldTaskState = IDLE
      this.duplicateWorldError = null
    },

    deleteWorld(worldId) {
      // Takes effect at once, without a task. The new array leaves the old one untouched, and an
      // unknown id removes nothing.
      local.localWorlds = local.localWorlds.filter(({ id }) => id !== worldId)
    },

    exportWorld: startExport('exportWorld'),
    exportWorldAsTemplate: startExport('exportWorldAsTemplate'),
    exportWorldStatus: ExportWorldStatus.Idle,
    exportWorldResult: null,
    clearExportWorldResult() {
      this.exportWorldResult = null
    },

    clearPlayerDataTaskState: IDLE,
    clearPlayerData(type, worldId) {
      runTask('clearPlayerData', this, 'clearPlayerDataTaskState', {
        done: () => game.record('clear-player-data', { type, worldId }),
      })
    },
    resetClearPlayerData() {
      this.clearPlayerDataTaskState = IDLE
    },

    makeWorldInfiniteState: IDLE,
    makeWorldInfiniteProgress: 0,
    makeWorldInfinite(worldId) {
      // Clearing the state leaves the progress where it was, so a second run has to begin by
      // setting it to 0.
      this.makeWorldInfiniteProgress = 0
      runTask('makeWorldInfinite', this, 'makeWorldInfiniteState', {
        time: 2000,
        progress: (part) => (this.makeWorldInfiniteProgress = part),
        done: () => makeInfinite(worldId),
      })
    },
    clearMakeWorldInfiniteState() {
      this.makeWorldInfiniteState = IDLE
    },
  })
  return operations
}
