/*
 * Turns the game's history into guarded state and moves, and gives both to the router. The same
 * state also feeds the gamepad navigation, so a change of the history can show a screen and move
 * the focus to a target named in its location. Focus that finds nowhere to go is answered with a
 * sound.
 */
import { useCallback, type ReactNode } from 'react'
import { useNarrationEnabled } from '@pallix/narrator'
import type { FocusIdentity } from '@pallix/navigation-focus-tree'
import { RouterProvider, type RouterProviderProps } from '@pallix/router'
import { useSemanticSounds } from '@pallix/semantic-tokens'
import { useSoundEffectTrigger } from '@pallix/sound-effect'
import { useSharedFacet } from '@pallix/vessa'
import { GamepadEngineProvider, type GamepadEngineProviderProps } from '../providers'
import { getFocusedIdFromLocation } from './focusInLocation'
import { FocusOnWayBack } from './FocusOnWayBack'
import { routerFacet } from './routerFacet'
import { useGuardedHistory } from './useGuardedHistory'

export interface RouterEngineProviderProps {
  keyboardGamepadMap?: GamepadEngineProviderProps['keyboardGamepadMap']
  interruptions?: RouterProviderProps['interruptions']
  children?: ReactNode
}

/** Connects the game's history to the router, and lets a location name what takes the focus. */
export function RouterEngineProvider({
  keyboardGamepadMap,
  interruptions,
  children,
}: RouterEngineProviderProps) {
  const { state, api } = useGuardedHistory(useSharedFacet(routerFacet))
  // Returns what observing returns, so that the receiver can end the subscription.
  const notifyFocusRequest = useCallback(
    (focus: (id: FocusIdentity) => void) =>
      state.observe(({ list }) => {
        const id = getFocusedIdFromLocation(list[list.length - 1])
        // Compared with undefined because 0 is a valid node id.
        if (id !== undefined) focus(id)
      }),
    [state],
  )

  // The component for the way back needs the router's state and the focus tree, so it stands
  // inside both providers.
  return (
    <GamepadEngineProvider
      notifyFocusRequest={notifyFocusRequest}
      onFocusedIdChangeFail={useFailureSound()}
      keyboardGamepadMap={keyboardGamepadMap}
    >
      <RouterProvider state={state} api={api} interruptions={interruptions}>
        <FocusOnWayBack />
        {children}
      </RouterProvider>
    </GamepadEngineProvider>
  )
}

/** Tells the player that there is nothing in the direction they pressed. */
function useFailureSound(): () => void {
  const reject = useSemanticSounds('neutral')?.reject
  const isNarrationEnabled = useNarrationEnabled()
  const play = useSoundEffectTrigger()
  return useCallback(() => {
    // Stays silent without narration, and also when the tokens have no such sound.
    if (isNarrationEnabled && reject) play(reject, 0, 0.5, 0.75)
  }, [isNarrationEnabled, reject, play])
}
