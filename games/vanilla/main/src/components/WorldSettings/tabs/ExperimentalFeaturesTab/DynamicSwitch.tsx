import { useLocalizationGlobal } from '@pallix/localization'
import { Switch } from '@pallix/ui'
import { Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { ExperimentalFeature } from '@vanilla/engine'
import type { NoticeProps } from '../../props'
import { useAchievementsNarration } from '../../useAchievementsNarration'
import { requestActivation } from './activationRequest'

export interface DynamicSwitchProps extends Pick<NoticeProps, 'achievementsDisabledMessages'> {
  experimentalFeature: Facet<ExperimentalFeature>
  disabled: Facet<boolean>
  areAllTogglesDisabled: Facet<boolean>
}

/** One experiment, in the words of the game. */
export function DynamicSwitch({
  experimentalFeature,
  disabled,
  achievementsDisabledMessages,
  areAllTogglesDisabled,
}: DynamicSwitchProps) {
  const { gt } = useLocalizationGlobal()
  const narration = useAchievementsNarration({ achievementsDisabledMessages })
  return (
    <Mount when={useFacetMap(({ id }) => Boolean(id), [], [experimentalFeature])}>
      <Switch
        title={useFacetMap(({ title }) => gt(title), [gt], [experimentalFeature])}
        description={useFacetMap(({ description }) => gt(description), [gt], [experimentalFeature])}
        value={useFacetMap(({ isEnabled }) => isEnabled, [], [experimentalFeature])}
        onChange={useFacetCallback(
          (experiment, areAllOff) => (isOn: boolean) => {
            const change = () => {
              experiment.isEnabled = isOn
            }
            if (isOn && areAllOff) requestActivation(change)
            else change()
          },
          [],
          [experimentalFeature, areAllTogglesDisabled],
        )}
        disabled={useFacetMap(
          ({ isTogglePermanentlyDisabled }, disabled) => isTogglePermanentlyDisabled || disabled,
          [],
          [experimentalFeature, disabled],
        )}
        {...narration}
      />
    </Mount>
  )
}
