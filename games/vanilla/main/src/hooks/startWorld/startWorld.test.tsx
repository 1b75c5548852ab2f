// @vitest-environment jsdom
import { InputMethod, Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET, INPUT_FACET } from '@pallix/engine'
import { ModalManager } from '@pallix/modal-manager'
import { apiContext, OverrideRouteIsActive } from '@pallix/router'
import { click, gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  AsyncStatefulFunctionState,
  BackupResult,
  BUILD_SETTINGS_FACET,
  OPTIONS_FACET,
  StartLocalWorldResult,
  USER_ACCOUNT_FACET,
  WORLD_CLOUD_SYNC_FACET,
  WORLD_PACKAGES_FACET,
  WORLD_STARTUP_FACET,
  type LocalWorld,
  type WorldStartupFacet,
} from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest'
import { useStartLocalWorldWithPrerequisites } from '.'

// `useMoment` reads `performance.now()`, so that clock is faked and moves in `answer` alone:
// presses without an answer between them fall on the same instant. `setImmediate` has to stay
// real, or `goOn` would wait forever.
beforeAll(() => void vi.useFakeTimers({ toFake: ['performance'] }))
afterEach(leave)
afterAll(() => void vi.useRealTimers())

const version = (minor: number, isBeta = false) => ({
  ...{ major: 1, minor, patch: 0, revision: 0 },
  isBeta,
})
/**
 * Equal to `NO_TEMPLATE` in `outdatedWorlds`, so a world with it counts as held by no template.
 */
const noTemplate = { ...version(0), major: 0 }

/**
 * What is left out gets a default in `press` that puts nothing in the way: enough storage, a skin
 * that others can see, a mouse, game version 1.21 and a start that ends with `Ok`.
 */
interface Circumstances {
  isStorageLow?: boolean
  hasValidCrossPlatformSkin?: boolean
  /** Set where the question about touch controls is open and touch is in use. */
  touchPlatform?: Platform
  currentGameVersion?: ReturnType<typeof version>
  /** What becomes of the start. */
  result?: StartLocalWorldResult
}

const { Ok, MissingDlcDependencies, UnknownError } = StartLocalWorldResult

/** Lets the flow go on, which it does behind the current handling, and draws what follows. */
async function goOn() {
  // An immediate runs after the promise callbacks that are already queued, so the flow has taken
  // its next steps before `settle` is called.
  await new Promise((resolve) => setImmediate(resolve))
  settle()
}

/**
 * A press on a world; `log` tells what the game was made to do, `modal` what the player reads. The game
 * has not said yet which notices the player has seen, which must not matter.
 */
function press(world: Partial<LocalWorld>, circumstances: Circumstances = {}) {
  // The fakes and the router share this one list, so its order is the order of the calls across
  // them.
  const log: string[] = []
  const cloud = {
    syncWorldTaskState: FacetTaskState.IDLE,
    // The state stays at `RUNNING` until `tell` changes this same record, which leaves a test free
    // to act while the world is being fetched.
    syncWorld(id: string) {
      log.push(`sync ${id}`)
      this.syncWorldTaskState = FacetTaskState.RUNNING
    },
    clearSyncWorldTaskState: () => log.push('clear'),
  }
  const packages = {
    lastConsultedPackSizesTaskState: FacetTaskState.IDLE,
    // This entry in the log shows that a flow has reached the branch for missing packs.
    getPackSizes(packIds: string[]) {
      log.push(`sizes of ${packIds.join()}`)
      this.lastConsultedPackSizesTaskState = FacetTaskState.RUNNING
    },
    getPackSizesReset: noop,
  }
  // The result is there before the start, because the flow reads it directly after
  // `startLocalWorld`. With `Ok` on an active route the start then counts as still running.
  const startup: WorldStartupFacet = {
    startLocalWorld: (id) => log.push(`start ${id}`),
    startLocalWorldResult: circumstances.result ?? Ok,
    clearStartLocalWorldResult() {
      this.startLocalWorldResult = null
    },
    missingPacksToStart: [{ id: 'wings', name: 'Wings' }],
    backupThenStartLocalWorld: {
      state: AsyncStatefulFunctionState.Idle,
      // Logs no start of its own: after a copy the game starts the world itself, and the flow does
      // not call `startLocalWorld` for it.
      run(id) {
        log.push(`copy ${id}`)
        this.state = AsyncStatefulFunctionState.InProgress
      },
      clear: noop,
    },
  }
  const { Game, send } = gameFacets({
    [DEVICE_INFORMATION_FACET]: {
      isStorageLow: circumstances.isStorageLow ?? false,
      platform: circumstances.touchPlatform ?? Platform.WIN32,
    },
    [USER_ACCOUNT_FACET]: {
      hasValidCrossPlatformSkin: circumstances.hasValidCrossPlatformSkin ?? true,
    },
    [BUILD_SETTINGS_FACET]: { currentGameVersion: circumstances.currentGameVersion ?? version(21) },
    [INPUT_FACET]: {
      currentInputType: 'touchPlatform' in circumstances ? InputMethod.TOUCH : InputMethod.MOUSE,
    },
    [OPTIONS_FACET]: { showTouchControlSelectionScreen: true },
    [WORLD_PACKAGES_FACET]: packages,
    [WORLD_CLOUD_SYNC_FACET]: cloud,
    [WORLD_STARTUP_FACET]: startup,
  })
  // Replaced when `Screen` renders, so a press uses the callback of the latest render.
  let play: (world: LocalWorld) => Promise<void> = async () => {}
  const Screen = () => {
    play = useStartLocalWorldWithPrerequisites()
    return null
  }
  const api = {
    push: (path: string) => log.push(path),
    ...{ replace: noop, goBack: noop, go: noop },
  }
  // Stands for whether the screen's route is in front. Setting it to false is how a test lets the
  // world cover the screen or the player leave.
  const isActive = createFacet({ initialValue: true })
  const page = show(
    <Game>
      <apiContext.Provider value={api}>
        <ModalManager>
          <OverrideRouteIsActive value={isActive}>
            <Screen />
          </OverrideRouteIsActive>
        </ModalManager>
      </apiContext.Provider>
    </Game>,
  )
  // The slash in the id shows whether paths encode it, as in `a%2Fb`. `world` is spread last so
  // that a test can override each default.
  const pressed = {
    ...{ id: 'a/b', gameVersion: version(21), templateVersion: noTemplate },
    ...{ isExperimental: false, isTemplateCompatibleWithAnyVersion: false },
    ...{ requiresCloudSync: false, ...world },
  } as LocalWorld
  // Not awaited, since the flow can last until a question is answered or the game sends news.
  void play(pressed)
  settle()
  return {
    log,
    pressed,
    isActive,
    // Takes the name in front of the title's key: `updateWorldModal.title` gives
    // `updateWorldModal`, and no title gives undefined. As a getter it reads the page at each
    // access, but destructuring it keeps the value of that moment.
    get modal() {
      return /(\w+)\.(confirmationT|t)itle/.exec(page.textContent ?? '')?.[1]
    },
    play: () => void play(pressed),
    // The second it lets pass is the whole span of `useMoment`: begun at 0 it ends at 1000, and
    // 1000 < 1000 is false, so the click no longer falls within it.
    answer(label: string) {
      // The time that it takes to read the question.
      vi.advanceTimersByTime(1000)
      const buttons = [...page.querySelectorAll('[data-focusable-id]')]
      click(buttons.find(({ textContent }) => textContent?.includes(label))!)
      return goOn()
    },
    /** The game tells how far it is. */
    async tell({
      result,
      sync,
      copy,
      sizes,
    }: {
      result?: StartLocalWorldResult
      sync?: FacetTaskState
      copy?: BackupResult
      sizes?: FacetTaskState
    }) {
      // Compared with undefined, because an enum member may be 0 and a plain truth test would skip
      // it.
      if (result !== undefined) startup.startLocalWorldResult = result
      if (sync !== undefined) cloud.syncWorldTaskState = sync
      if (sizes !== undefined) packages.lastConsultedPackSizesTaskState = sizes
      if (copy !== undefined) {
        startup.backupThenStartLocalWorld.state = AsyncStatefulFunctionState.Completed
        startup.backupThenStartLocalWorld.result = { backupResult: copy }
      }
      // The records are all changed before the first is sent, so a flow that goes on at one piece
      // of news finds the rest up to date.
      send(WORLD_CLOUD_SYNC_FACET, cloud)
      send(WORLD_PACKAGES_FACET, packages)
      send(WORLD_STARTUP_FACET, startup)
      await goOn()
    },
  }
}

const old = { gameVersion: version(17) }
const experimental = { ...old, isExperimental: true }

// Several rows have more than one obstacle on purpose, which pins the order: storage, skin, touch
// controls, experiments, update. The `experimental` world is also old, for instance, yet the
// question about experiments comes first.
it.each<[string, Partial<LocalWorld>, Circumstances, string]>([
  ['nothing in the way', {}, {}, 'start a/b'],
  [
    'no room, and more',
    experimental,
    { isStorageLow: true, hasValidCrossPlatformSkin: false },
    'outOfStorageModal',
  ],
  [
    'a skin that others cannot see',
    old,
    { hasValidCrossPlatformSkin: false, touchPlatform: Platform.IOS },
    'nonMultiplayerSkinModal',
  ],
  [
    'touch on a console at the television',
    experimental,
    { touchPlatform: Platform.NX_TV },
    '/play/touch-control-selection/a%2Fb',
  ],
  ['touch on the same in the hands', {}, { touchPlatform: Platform.NX_HANDHELD }, 'start a/b'],
  ['old experiments', experimental, {}, 'experimentalWorldLoadingModal'],
  [
    'experiments of this version',
    { isExperimental: true, gameVersion: version(21, true) },
    {},
    'start a/b',
  ],
  ['an old world', old, {}, 'updateWorldModal'],
  ['an old world in an old game', old, { currentGameVersion: version(17) }, 'start a/b'],
  ['a world of the first new version', { gameVersion: version(18) }, {}, 'start a/b'],
  [
    'an old world that its template holds',
    { ...old, templateVersion: version(17) },
    {},
    'start a/b',
  ],
  [
    'an old world of a template for all versions',
    { ...old, templateVersion: version(17), isTemplateCompatibleWithAnyVersion: true },
    {},
    'updateWorldModal',
  ],
])('%s', (_, world, circumstances, expected) => {
  const { log, modal } = press(world, circumstances)
  // The exact match also proves what did not happen: a row that expects a modal fails if the world
  // was started as well.
  expect(modal ? [...log, modal] : log).toEqual([expected])
})

it.each<[string, (start: ReturnType<typeof press>) => unknown, boolean]>([
  ['before the world has opened', noop, false],
  ['after the game could not open it', ({ tell }) => tell({ result: UnknownError }), true],
  [
    'after the player is back from it',
    async ({ isActive }) => {
      // An inactive route ends the first start although its result is still `Ok`. The flow has to
      // go on before the route is active again, or it could miss the change.
      isActive.set(false)
      await goOn()
      isActive.set(true)
    },
    true,
  ],
])('another press %s', async (_, meanwhile, starts) => {
  const start = press({})
  await meanwhile(start)
  start.play()
  // Nothing is awaited after the second press, so the start has to be logged within the press
  // itself.
  expect(start.log).toEqual(starts ? ['start a/b', 'start a/b'] : ['start a/b'])
})

it('a closed question leaves room for the next press', async () => {
  const start = press(experimental)
  await start.answer('goBackButtonText')
  start.play()
  settle()
  await start.answer('loadWorld')
  expect(start.log).toEqual(['start a/b'])
})

it('the world of the press is fetched once and started when it has arrived', async () => {
  const { log, play, pressed, tell } = press({ requiresCloudSync: true })
  play()
  // The record belongs to the game and can change during the fetch; the start must still use the
  // id from the time of the press.
  pressed.id = 'another'
  await tell({ sync: FacetTaskState.DONE })
  expect(log).toEqual(['sync a/b', 'clear', 'start a/b'])
})

it('a world that could not be fetched is not started', async () => {
  const { log, tell } = press({ requiresCloudSync: true })
  await tell({ sync: FacetTaskState.FAILED })
  // Without `clear` in the log, the flow has ended at the failed fetch itself.
  expect(log).toEqual(['sync a/b'])
})

it.each([
  [BackupResult.Ok, ['copy a/b', 'sizes of wings']],
  [BackupResult.InsufficientDiskSpace, ['copy a/b']],
])('a copied world that lacks packs, after the copy ended with %i', async (copy, expected) => {
  const { log, answer, tell } = press(old)
  await answer('updateWorldModal.action')
  // Both rows report missing packs, but after a failed copy the flow stops before it reads that
  // result, so no sizes are asked for.
  await tell({ copy, result: MissingDlcDependencies })
  expect(log).toEqual(expected)
})

it.each([
  [true, 'packDownloadModal'],
  [false, undefined],
])('missing packs are offered to players who are still there: %s', async (isThere, modal) => {
  const start = press({}, { result: MissingDlcDependencies })
  // The player leaves while the sizes are being fetched and is back before they arrive. Coming
  // back must not revive the question.
  start.isActive.set(isThere)
  await goOn()
  start.isActive.set(true)
  await start.tell({ sizes: FacetTaskState.DONE })
  expect(start.modal).toBe(modal)
})
