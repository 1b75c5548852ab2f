import type { ReactNode } from 'react'
import { GamepadProvider, type KeyboardGamepadMap } from '@pallix/gamepad-visual'
import type { FocusIdentity } from '@pallix/navigation-focus-tree'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { animationFacet, inputFacet, splitScreenFacet } from './facets'
import { gamepadDriver } from './gamepadDriver'

export interface GamepadEngineProviderProps {
  /** Lets something outside the focus tree, such as the location, ask for the focus. */
  notifyFocusRequest?: (focus: (id: FocusIdentity) => void) => () => void
  onFocusedIdChange?: (id: FocusIdentity) => void
  /** Called when there is nothing to go to in the direction that the player pressed. */
  onFocusedIdChangeFail?: () => void
  keyboardGamepadMap?: KeyboardGamepadMap
  children?: ReactNode
}

/** Gives the page its focus tree and connects it with the game's input. */
export function GamepadEngineProvider({ children, ...props }: GamepadEngineProviderProps) {
  const input = useSharedFacet(inputFacet)
  // The game is slower on a split screen; without animations the interface stays quick.
  const disabledTransition = useFacetMap(
    (animation, splitScreen) =>
      !animation.screenAnimationEnabled || (splitScreen?.numActivePlayers ?? 1) > 1,
    [],
    [useSharedFacet(animationFacet), useSharedFacet(splitScreenFacet)],
  )

  return (
    <GamepadProvider
      {...props}
      driver={gamepadDriver}
      swapABButtons={useFacetMap(({ swapABButtons }) => swapABButtons, [], [input])}
      swapXYButtons={useFacetMap(({ swapXYButtons }) => swapXYButtons, [], [input])}
      disabledTransition={disabledTransition}
    >
      {children}
    </GamepadProvider>
  )
}
