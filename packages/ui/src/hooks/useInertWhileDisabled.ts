import type { InteractiveProps } from '@pallix/ui-primitive'
import { isFacet, usePropMap, type FacetProp } from '@pallix/vessa'

type Action = Pick<
  InteractiveProps,
  'onClick' | 'inputLegend' | 'soundEffectHovered' | 'soundEffectPressed'
>

/**
 * Takes the action away from an item that stays in navigation while it is disabled, so that players
 * who listen to the screen still find it: without a legend, a sound or an effect.
 */
export function useInertWhileDisabled(isDisabled: FacetProp<boolean>, action: Action): Action {
  const unlessDisabled = <T>(isDisabled: boolean, value: T) => (isDisabled ? undefined : value)
  return {
    inputLegend: usePropMap(unlessDisabled, [], [isDisabled, action.inputLegend]),
    soundEffectHovered: usePropMap(unlessDisabled, [], [isDisabled, action.soundEffectHovered]),
    soundEffectPressed: usePropMap(unlessDisabled, [], [isDisabled, action.soundEffectPressed]),
    onClick() {
      if ((isFacet(isDisabled) ? isDisabled.get() : isDisabled) !== true) action.onClick?.()
    },
  }
}
