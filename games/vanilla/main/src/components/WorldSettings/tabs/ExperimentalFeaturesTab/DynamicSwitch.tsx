/*
 * Shows one experiment as a switch and writes its state back into the list of experiments. Turning
 * one on while none is active does not take effect at once: the change is wrapped in a function
 * and handed to requestActivation. Other changes are written immediately.
 */
import { find } from '@pallix/gameface-hacks'
import { useLocalizationGlobal } from '@pallix/localization'
import { Switch } from '@pallix/ui'
import { Mount, useFacetCallback, useFacetMap, type Facet } from '@pallix/vessa'
import type { ExperimentalFeature } from '@vanilla/engine'
import type { NoticeProps } from '../../props'
import { useAchievementsNarration } from '../../useAchievementsNarration'
import { requestActivation } from './activationRequest'

export interface DynamicSwitchProps extends Pick<NoticeProps, 'achievementsDisabledMessages'> {
  /**
   * Used for display and for the id; writing goes through experimentsData.
   */
  experimentalFeature: Facet<ExperimentalFeature>
  /** All of them. */
  experimentsData: Facet<ArrayLike<ExperimentalFeature>>
  disabled: Facet<boolean>
  /**
   * Does not disable this switch, unlike the facet above. It decides whether switching on needs a
   * request first.
   */
  areAllTogglesDisabled: Facet<boolean>
}

/** One experiment, in the words of the game. */
export function DynamicSwitch({
  experimentalFeature,
  experimentsData,
  disabled,
  achievementsDisabledMessages,
  areAllTogglesDisabled,
}: DynamicSwitchProps) {
  const { gt } = useLocalizationGlobal()
  const narration = useAchievementsNarration({ achievementsDisabledMessages })
  // Looks the record up by id at the moment of writing, so a delayed change lands in the list as
  // it is then. If the id is gone, nothing happens.
  const switchExperiment = useFacetCallback(
    (experiments) => (id: ExperimentalFeature['id'], isOn: boolean) => {
      const experiment = find(experiments, (experiment) => experiment.id === id)
      if (experiment) experiment.isEnabled = isOn
    },
    [],
    [experimentsData],
  )
  return (
    <Mount when={useFacetMap(({ id }) => Boolean(id), [], [experimentalFeature])}>
      <Switch
        title={useFacetMap(({ title }) => gt(title), [gt], [experimentalFeature])}
        description={useFacetMap(({ description }) => gt(description), [gt], [experimentalFeature])}
        value={useFacetMap(({ isEnabled }) => isEnabled, [], [experimentalFeature])}
        onChange={useFacetCallback(
          ({ id }, areAllOff) =>
            (isOn: boolean) => {
              // The game may send other records while the player reads the warning.
              const change = () => switchExperiment(id, isOn)
              // With all off, switching on makes a request. With one already on, or when switching
              // off, the change runs directly.
              if (isOn && areAllOff) requestActivation(change)
              else change()
            },
          [switchExperiment],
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
