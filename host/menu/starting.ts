/*
 * Handles what can happen before a world opens: starting it, backing it up first, syncing it with
 * the cloud, and importing one. All of these work on the same list of local worlds, which they
 * replace instead of changing it. Starting checks the world and its packs and enters it only if
 * the result is Ok; a backup ends by calling the same start. Backup, sync and import run as tasks
 * that take time and can fail, and their results stay until they are cleared.
 */
import type { DeviceInformationFacet } from '@pallix/engine'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  AsyncStatefulFunctionState,
  BackupResult,
  StartLocalWorldResult,
  WORLD_CLOUD_SYNC_FACET,
  WORLD_STARTUP_FACET,
  WORLD_TRANSFER_FACET,
  WorldTransferResult,
  type LocalWorld,
  type WorldCloudSyncFacet,
  type WorldStartupFacet,
  type WorldTransferFacet,
} from '@vanilla/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { failureOf, isLost, runTask } from '../tasks'
import type { packs } from './packs'
import { enterWorld } from './running'
import type { worlds } from './worlds'

/** This one is lost in the cloud. */
const LOST = 'cloud-lost'

/** Everything between a press on one of the player's own worlds and the world itself. */
export function starting(
  game: Game,
  history: History,
  device: DeviceInformationFacet,
  { local }: ReturnType<typeof worlds>,
  { missingIn, loseIn }: ReturnType<typeof packs>,
) {
  // Searches the current list on each call. A world kept from an earlier search could be outdated,
  // since the list and its entries are replaced.
  const find = (worldId: string) => local.localWorlds.find(({ id }) => id === worldId)
  /** What is imported looks like this one, also where the player has no worlds any more. */
  const [sample] = local.localWorlds
  // Shared by backups and imports, so that two copies of one world don't get the same id: the
  // first copy of "a" is "a-1", the next one "a-2".
  let copies = 0
  const addCopy = (world: LocalWorld, name: string) => {
    copies++
    const copy = { ...world, id: `${world.id}-${copies}`, name }
    local.localWorlds = [copy, ...local.localWorlds]
  }

  const startup = game.facet<WorldStartupFacet>(WORLD_STARTUP_FACET, {
    startLocalWorldResult: null,
    missingPacksToStart: [],
    startLocalWorld(worldId) {
      const failure = failureOf<StartLocalWorldResult>(
        'startLocalWorld',
        StartLocalWorldResult.WorldNotInLevelList,
      )
      // Has to come before the next line, which then finds the packs that were just lost and can
      // list them.
      if (failure === StartLocalWorldResult.MissingDlcDependencies) loseIn(worldId)
      this.missingPacksToStart = missingIn(worldId)
      // The first reason wins: a failure asked for, an unknown world, missing packs. With ?? even
      // a failure whose number is 0 counts, which || would skip.
      this.startLocalWorldResult =
        failure ??
        (!find(worldId)
          ? StartLocalWorldResult.WorldNotInLevelList
          : this.missingPacksToStart.length > 0
            ? StartLocalWorldResult.MissingDlcDependencies
            : StartLocalWorldResult.Ok)
      if (this.startLocalWorldResult !== StartLocalWorldResult.Ok) return
      // The result is Ok by now, but a call marked as lost doesn't lead into the world.
      if (!isLost('startLocalWorld')) enterWorld(history, worldId)
    },
    clearStartLocalWorldResult() {
      this.startLocalWorldResult = null
    },
    backupThenStartLocalWorld: {
      state: AsyncStatefulFunctionState.Idle,
      run(worldId) {
        runTask('backupThenStartLocalWorld', this, 'state', {
          time: 1500,
          done: () => {
            // Looked up when the backup is done, 1500 milliseconds after the press. If the world
            // is gone by then, no copy is made, and the start below reports that it isn't in the
            // list.
            const world = find(worldId)
            if (world) addCopy(world, `${world.name} (copy)`)
            this.result = { backupResult: BackupResult.Ok }
            // Goes through the ordinary start, so missing packs can still keep the player out
            // after a good backup. The copy is made either way.
            startup.startLocalWorld(worldId)
          },
          // The state says Completed here too, so only the result tells a failed backup from a
          // good one. Without a particular reason it is UnknownError.
          failed: (backupResult = BackupResult.UnknownError) => {
            this.state = AsyncStatefulFunctionState.Completed
            this.result = { backupResult }
          },
        })
      },
      clear() {
        this.state = AsyncStatefulFunctionState.Idle
        this.result = null
      },
    },
  })

  const cloud = game.facet<WorldCloudSyncFacet>(WORLD_CLOUD_SYNC_FACET, {
    syncWorldTaskState: FacetTaskState.IDLE,
    syncWorld(worldId) {
      // Whether it fails is settled at the press: a device that goes offline during the 1500
      // milliseconds doesn't change that.
      runTask('syncWorld', this, 'syncWorldTaskState', {
        time: 1500,
        fails: worldId === LOST || !device.isOnline,
        done: () => {
          // A new object stands for the world from here on.
          local.localWorlds = local.localWorlds.map((world) =>
            world.id === worldId ? { ...world, requiresCloudSync: false } : world,
          )
        },
      })
    },
    clearSyncWorldTaskState() {
      this.syncWorldTaskState = FacetTaskState.IDLE
    },
  })

  // Counts attempts, not successes. The third and sixth fail and still use up their numbers, so
  // the names go from Imported World 2 to Imported World 4.
  let imports = 0
  const transfer = game.facet<WorldTransferFacet>(WORLD_TRANSFER_FACET, {
    importWorld: {
      state: AsyncStatefulFunctionState.Idle,
      run() {
        imports++
        runTask('importWorld', this, 'state', {
          time: 3000,
          fails: imports % 3 === 0,
          progress: (part) => (this.progress = part),
          done: () => {
            this.result = WorldTransferResult.Success
            addCopy(sample, `Imported World ${imports}`)
          },
          // As with the backup, the task ends as Completed and the reason is in the result.
          failed: (error = WorldTransferResult.FailureUnknown) => {
            this.state = AsyncStatefulFunctionState.Completed
            this.result = error
          },
        })
      },
      // Also takes back the progress, which would otherwise still show the end of the last import
      // when the next one begins.
      clear() {
        this.state = AsyncStatefulFunctionState.Idle
        this.result = null
        this.progress = null
      },
    },
  })
  return { startup, cloud, transfer }
}
