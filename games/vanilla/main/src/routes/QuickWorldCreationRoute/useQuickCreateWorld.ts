import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetEffect, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { FacetTaskState, useFacetCoroutine } from '@pallix/vessa/useFacetCoroutine'
import {
  StartLocalWorldResult,
  worldEditorFacet,
  worldStartupFacet,
  type DifficultyEnum,
  type GameMode,
} from '@vanilla/engine'
import { useEffect } from 'react'
import { useIsPlayerHere, useShouldShowTouchControlScreen } from '../../hooks'

/**
 * The world of a choice that did not start. The next choice takes it, or each would leave one behind; only
 * one that the game still writes is left.
 */
let unstartedWorldId: string | undefined

/** Whoever comes to the choices anew makes a new world: that one may have been played since. */
export const useForgetUnstartedWorld = () =>
  useEffect(() => () => void (unstartedWorldId = undefined), [])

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
    (editor, startup) =>
      function* () {
        if (editor.saveLocalWorldTaskState === FacetTaskState.RUNNING) return
        if (editor.currentWorldId !== unstartedWorldId) editor.addWorld()
        // Only now they are those of the new world.
        const { currentWorldId, worldData } = editor
        unstartedWorldId = currentWorldId
        worldData.general.gameMode = mode
        worldData.general.difficulty = difficulty
        editor.saveLocalWorld(currentWorldId)
        yield saveState
        startup.startLocalWorld(currentWorldId)
        if (startup.startLocalWorldResult === StartLocalWorldResult.Ok) unstartedWorldId = undefined
      },
    [mode, difficulty, saveState],
    [editor, useSharedFacet(worldStartupFacet)],
  )
}

/** When the player comes to the screen, or back to it: what became of the last world would hold up the next. */
function useClearLastAttempt() {
  const editor = useSharedFacet(worldEditorFacet)
  const startup = useSharedFacet(worldStartupFacet)
  const clear = useFacetCallback(
    (editor, startup) => () => {
      // What the game still writes would be written over the next choice.
      if (editor.saveLocalWorldTaskState === FacetTaskState.RUNNING) unstartedWorldId = undefined
      if (editor.saveLocalWorldTaskState !== FacetTaskState.IDLE)
        editor.clearSaveLocalWorldTaskState()
      if (startup.startLocalWorldResult != null) startup.clearStartLocalWorldResult()
    },
    [],
    [editor, startup],
  )
  useFacetEffect(
    (isHere) => {
      if (isHere) clear()
    },
    [clear],
    [useIsPlayerHere(), useFacetMap(() => true, [], [editor, startup])],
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
