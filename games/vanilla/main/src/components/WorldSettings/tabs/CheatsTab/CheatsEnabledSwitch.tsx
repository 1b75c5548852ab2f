/*
 * Renders the main cheats switch and writes the choice straight into the cheats record. What it
 * shows is not simply what is stored: in a hardcore world it reads as off, while the stored value
 * stays untouched. A locked template or hardcore mode disables it.
 */
import { joinNarration } from '@pallix/narrator'
import { Switch } from '@pallix/ui'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { useLocalization } from '@vanilla/engine'
import { useAchievementsNarration } from '../../useAchievementsNarration'
import { useTrackOption, WorldSettingsTabs } from '../../useTrackOption'
import type { CheatsTabProps } from './props'

/** Everything else on the tab waits for this one. */
export function CheatsEnabledSwitch({
  cheatsData,
  isLockedTemplate,
  achievementsDisabledMessages,
  isHardcoreMode,
}: Pick<
  CheatsTabProps,
  'cheatsData' | 'isLockedTemplate' | 'achievementsDisabledMessages' | 'isHardcoreMode'
>) {
  const { t } = useLocalization('CreateNewWorld.cheats')
  const { t: tAll } = useLocalization('CreateNewWorld.all')
  const track = useTrackOption()
  // Gives separate narration for on and off. Only the on text gets the extra suffix, since the
  // settings below become available only once cheats are on.
  const narration = useAchievementsNarration({ achievementsDisabledMessages })
  return (
    <Switch
      title={t('.title')}
      description={t('.description')}
      value={useFacetMap(
        ({ cheatsEnabled }, isHardcore) => cheatsEnabled && !isHardcore,
        [],
        [cheatsData, isHardcoreMode],
      )}
      onChange={useFacetCallback(
        (cheats) => (isOn: boolean) => {
          // Tracking comes before the assignment because it reports the old value too. The other
          // way round, switching from off to on would be reported as on to on.
          track(WorldSettingsTabs.CheatsChanged, cheats.cheatsEnabled, isOn)
          cheats.cheatsEnabled = isOn
        },
        [track],
        [cheatsData],
      )}
      disabled={useFacetMap(
        (isLocked, isHardcore) => isLocked || isHardcore,
        [],
        [isLockedTemplate, isHardcoreMode],
      )}
      onNarrationText={joinNarration(
        narration.onNarrationText,
        tAll('.narrationSuffixSettingsAvailable'),
      )}
      offNarrationText={narration.offNarrationText}
    />
  )
}
