import { GamepadProvider, type GamepadProviderProps } from '@pallix/gamepad-visual'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { animationFacet, inputFacet, splitScreenFacet } from './facets'
import { gamepadDriver } from './gamepadDriver'

export type GamepadEngineProviderProps = Pick<
  GamepadProviderProps,
  | 'notifyFocusRequest'
  | 'onFocusedIdChange'
  | 'onFocusedIdChangeFail'
  | 'keyboardGamepadMap'
  | 'children'
>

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
