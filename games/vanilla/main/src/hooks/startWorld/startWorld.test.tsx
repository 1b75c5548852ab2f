// @vitest-environment jsdom
import { InputMethod, Platform } from '@pallix/device-information'
import { DEVICE_INFORMATION_FACET, INPUT_FACET } from '@pallix/engine'
import { ModalManager } from '@pallix/modal-manager'
import { apiContext } from '@pallix/router'
import { leave, settle, show } from '@pallix/testing'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  BUILD_SETTINGS_FACET,
  NOTIFICATION_OPTIONS_FACET,
  OPTIONS_FACET,
  StartLocalWorldResult,
  USER_ACCOUNT_FACET,
  WORLD_CLOUD_SYNC_FACET,
  WORLD_PACKAGES_FACET,
  WORLD_STARTUP_FACET,
  type LocalWorld,
} from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { afterEach, expect, it } from 'vitest'
import { gameFacets } from '../../../../engine/src/testing/GameFacets'
import { useStartLocalWorldWithPrerequisites } from '.'

afterEach(leave)

const version = (minor: number, isBeta = false) => ({
  ...{ major: 1, minor, patch: 0, revision: 0 },
  isBeta,
})
const noTemplate = { ...version(0), major: 0 }

interface Circumstances {
  isStorageLow?: boolean
  hasValidCrossPlatformSkin?: boolean
  /** Set where the question about touch controls is open and touch is in use. */
  touchPlatform?: Platform
  currentGameVersion?: ReturnType<typeof version>
}

/** A press on a world; `log` tells what the game was made to do, `modal` what the player reads. */
function press(world: Partial<LocalWorld>, circumstances: Circumstances = {}) {
  const log: string[] = []
  const cloud = {
    syncWorldTaskState: FacetTaskState.IDLE,
    syncWorld(id: string) {
      log.push(`sync ${id}`)
      this.syncWorldTaskState = FacetTaskState.RUNNING
    },
    clearSyncWorldTaskState: () => log.push('clear'),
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
    [NOTIFICATION_OPTIONS_FACET]: {},
    [WORLD_PACKAGES_FACET]: {},
    [WORLD_CLOUD_SYNC_FACET]: cloud,
    [WORLD_STARTUP_FACET]: {
      startLocalWorld: (id: string) => log.push(`start ${id}`),
      startLocalWorldResult: StartLocalWorldResult.Ok,
    },
  })
  let play: (world: LocalWorld) => void = noop
  const Screen = () => {
    play = useStartLocalWorldWithPrerequisites()
    return null
  }
  const api = {
    push: (path: string) => log.push(path),
    ...{ replace: noop, goBack: noop, go: noop },
  }
  const page = show(
    <Game>
      <apiContext.Provider value={api}>
        <ModalManager>
          <Screen />
        </ModalManager>
      </apiContext.Provider>
    </Game>,
  )
  const pressed = {
    ...{ id: 'a/b', gameVersion: version(21), templateVersion: noTemplate },
    ...{ isExperimental: false, isTemplateCompatibleWithAnyVersion: false },
    ...{ requiresCloudSync: false, ...world },
  } as LocalWorld
  play(pressed)
  settle()
  const [, modal] = /PlayScreen\.(\w+)\.title/.exec(page.textContent ?? '') ?? []
  const endSync = async (state: FacetTaskState) => {
    cloud.syncWorldTaskState = state
    send(WORLD_CLOUD_SYNC_FACET, cloud)
    await new Promise((resolve) => setImmediate(resolve))
  }
  return { log, modal, play: () => play(pressed), pressed, endSync }
}

const old = { gameVersion: version(17) }
const experimental = { ...old, isExperimental: true }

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
  expect(modal ? [...log, modal] : log).toEqual([expected])
})

it('a second press, before the world has opened, starts nothing', () => {
  const { log, play } = press({})
  play()
  expect(log).toEqual(['start a/b'])
})

it('the world of the press is fetched once and started when it has arrived', async () => {
  const { log, play, pressed, endSync } = press({ requiresCloudSync: true })
  play()
  pressed.id = 'another'
  await endSync(FacetTaskState.DONE)
  expect(log).toEqual(['sync a/b', 'clear', 'start a/b'])
})

it('a world that could not be fetched is not started', async () => {
  const { log, endSync } = press({ requiresCloudSync: true })
  await endSync(FacetTaskState.FAILED)
  expect(log).toEqual(['sync a/b'])
})
