import {
  useRouteIsActive,
  useRoutePathname,
  useRouterAPI,
  useUninterruptedPathname,
} from '@pallix/router'
import { useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  StartLocalWorldResult,
  worldEditorFacet,
  worldStartupFacet,
  type DifficultyEnum,
  type GameMode,
  type WorldEditorFacet,
} from '@vanilla/engine'
import { useLayoutEffect } from 'react'
import { useShouldShowTouchControlScreen } from '../../hooks'

/**
 * The world of a choice that has not started, and the path of the screen where that was made. The next
 * choice takes it, or each would leave one behind.
 */
let unstarted: { worldId: string; madeAt: string } | undefined

/** Takes that world out of the editor, or the next screen that looks there takes it for its own. */
function forgetUnstartedWorld(editor: WorldEditorFacet) {
  // Where a screen has begun to load its own, that takes the place of this one.
  const isReplaced = editor.loadWorldTaskState === FacetTaskState.RUNNING
  if (unstarted?.worldId === editor.currentWorldId && !isReplaced) {
    editor.closeWorld(editor.currentWorldId)
  }
  unstarted = undefined
}

/**
 * For the first screen, which is there as long as the others are. Whoever comes to the choices anew makes
 * a new world: the last one may have been played since.
 */
export function useForgetUnstartedWorld() {
  const editor = useSharedFacet(worldEditorFacet)
  const forget = useFacetCallback((editor) => () => forgetUnstartedWorld(editor), [], [editor])
  useLayoutEffect(() => () => void forget(), [forget])

  const isElsewhere = useFacetMap(
    (pathname, { saveLocalWorldTaskState }) =>
      !pathname.startsWith('/quick-create-new-world/') &&
      saveLocalWorldTaskState !== FacetTaskState.RUNNING,
    [],
    [useUninterruptedPathname(), editor],
  )
  useFacetEffect(
    (isElsewhere) => {
      if (isElsewhere) forget()
    },
    [forget],
    [isElsewhere],
  )
}

/** Creates a world with the game's defaults for everything else, and starts it. */
export function useQuickCreateWorld(mode: GameMode, difficulty: DifficultyEnum): () => void {
  const editor = useSharedFacet(worldEditorFacet)
  const saveState = useFacetMap(
    ({ saveLocalWorldTaskState }) => saveLocalWorldTaskState,
    [],
    [editor],
  )
  useClearLastAttempt()
  return useFacetCoroutine(
    (editor, startup, pathname) =>
      function* () {
        if (editor.saveLocalWorldTaskState === FacetTaskState.RUNNING) return
        if (editor.currentWorldId !== unstarted?.worldId) editor.addWorld()
        // Only now they are those of the new world.
        const { currentWorldId, worldData } = editor
        unstarted = { worldId: currentWorldId, madeAt: pathname }
        worldData.general.gameMode = mode
        worldData.general.difficulty = difficulty
        editor.saveLocalWorld(currentWorldId)
        yield saveState
        startup.startLocalWorld(currentWorldId)
        if (startup.startLocalWorldResult === StartLocalWorldResult.Ok) forgetUnstartedWorld(editor)
      },
    [mode, difficulty, saveState],
    [editor, useSharedFacet(worldStartupFacet), useRoutePathname()],
  )
}

/**
 * When the player comes to the screen, or back to it: what became of the last world would hold up the next.
 * A choice that was made here still goes on, whatever has covered the screen meanwhile.
 */
function useClearLastAttempt() {
  const editor = useSharedFacet(worldEditorFacet)
  const startup = useSharedFacet(worldStartupFacet)
  const clear = useFacetCallback(
    (editor, startup, pathname) => () => {
      const { saveLocalWorldTaskState: state } = editor
      const goesOn = state === FacetTaskState.RUNNING && unstarted?.madeAt === pathname
      if (state !== FacetTaskState.IDLE && !goesOn) editor.clearSaveLocalWorldTaskState()
      if (startup.startLocalWorldResult != null) startup.clearStartLocalWorldResult()
    },
    [],
    [editor, startup, useRoutePathname()],
  )
  useFacetEffect(
    (isActive) => {
      if (isActive) clear()
    },
    [clear],
    [useRouteIsActive(), useFacetMap(() => true, [], [editor, startup])],
  )
}

/** What a choice does: on a touch screen the first world starts with a question. */
export function useQuickCreateWorldWithPrerequisites(mode: GameMode, difficulty: DifficultyEnum) {
  const { push } = useRouterAPI()
  const create = useQuickCreateWorld(mode, difficulty)
  return useFacetCallback(
    (mustChooseControls) => () =>
      mustChooseControls
        ? push(`/quick-create-new-world/${mode}/${difficulty}/touch-control-selection`)
        : create(),
    [push, create, mode, difficulty],
    [useShouldShowTouchControlScreen()],
  )
}
