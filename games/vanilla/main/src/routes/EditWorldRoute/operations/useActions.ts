import { useSharedFacet } from '@pallix/vessa'
import { useFacetCoroutine, type FacetSteps } from '@pallix/vessa/useFacetCoroutine'
import {
  worldEditorFacet,
  worldOperationsFacet,
  type WorldEditorFacet,
  type WorldOperationsFacet,
} from '@vanilla/engine'
import { useCallback, useRef } from 'react'
import { useLeadBack, useLeaving } from '../../../hooks'

/** What a press does, step by step: from the questions about it until it has led elsewhere. */
export type Action = (editor: WorldEditorFacet, operations: WorldOperationsFacet) => FacetSteps

export type Actions = ReturnType<typeof useActions>

/**
 * The presses of this screen exclude each other: while one is on its way, others do nothing. Only the
 * way back is open meanwhile, and closes all others.
 */
export function useActions() {
  const leadBack = useLeadBack()
  const leaving = useLeaving()
  const isOnWayBack = useRef(false)
  const run = useRun()
  const runBack = useRun()
  return {
    act: useCallback(
      (action: Action) => {
        if (!isOnWayBack.current) void run(action)
      },
      [run],
    ),
    actOnWayBack: useCallback(
      (action: Action) =>
        void runBack(function* (...game) {
          isOnWayBack.current = true
          try {
            yield* action(...game)
          } finally {
            isOnWayBack.current = false
          }
        }),
      [runBack],
    ),
    /** The last step of what leads back to where the player came from. */
    leave: useCallback(
      function* (): FacetSteps {
        yield* leadBack()
        yield leaving()
      },
      [leadBack, leaving],
    ),
  }
}

const useRun = () =>
  useFacetCoroutine(
    (editor, operations) => (action: Action) => action(editor, operations),
    [],
    [useSharedFacet(worldEditorFacet), useSharedFacet(worldOperationsFacet)],
  )
