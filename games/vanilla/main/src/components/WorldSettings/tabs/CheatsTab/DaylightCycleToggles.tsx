/*
 * Lets the player choose how daylight passes, with two choices for a new world and a third when an
 * existing one is edited. The choice is written directly to the cheats record after it has been
 * tracked. In a hardcore world the normal cycle is shown whatever is stored, and the record is
 * left as it is.
 */
import { useNotifyMountComplete } from '@pallix/deferred-mount'
import { Toggles } from '@pallix/ui'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { DaylightCycleEnum, useLocalization } from '@vanilla/engine'
import { useMemo } from 'react'
import { useWorldMode } from '../../contexts'
import { useTrackOption, WorldSettingsTabs } from '../../useTrackOption'
import type { CheatSettingProps } from './props'

export function DaylightCycleToggles({ cheatsData, disabled, isHardcoreMode }: CheatSettingProps) {
  // Has to sit inside a DeferredMountWithCallback, as it does in CheatsTab, because it reports the
  // end of its own mounting through useNotifyMountComplete.
  const { t } = useLocalization('CreateNewWorld.cheats')
  const isEditing = useWorldMode() === 'edit'
  const track = useTrackOption()
  // Memoized so that the toggles get the same array until the language function or the mode
  // changes.
  const options = useMemo(() => {
    const options = [
      {
        value: DaylightCycleEnum.NORMAL,
        label: t('.daylightCycleNormalLabel'),
        description: t('.daylightCycleNormalDescription'),
      },
      {
        value: DaylightCycleEnum.ALWAYS_DAY,
        label: t('.daylightCycleAlwaysDayLabel'),
        description: t('.daylightCycleAlwaysDayDescription'),
      },
    ]
    const lockTime = {
      value: DaylightCycleEnum.LOCK_TIME,
      label: t('.daylightCycleLockTimeLabel'),
      description: t('.daylightCycleLockTimeDescription'),
    }
    // A world that is still to be made has no time of day.
    return isEditing ? [...options, lockTime] : options
  }, [t, isEditing])
  return (
    <Toggles
      title={t('.daylightCycleTitle')}
      options={options}
      value={useFacetMap(
        ({ daylightCycle }, isHardcore) => (isHardcore ? DaylightCycleEnum.NORMAL : daylightCycle),
        [],
        [cheatsData, isHardcoreMode],
      )}
      onChange={useFacetCallback(
        (cheats) => (cycle: DaylightCycleEnum) => {
          // Read the old cycle before it is overwritten, or the tracked change would have the same
          // value on both sides.
          track(WorldSettingsTabs.DaylightCycleChanged, cheats.daylightCycle, cycle)
          cheats.daylightCycle = cycle
        },
        [track],
        [cheatsData],
      )}
      disabled={disabled}
      disabledNarrationSuffix={t('.settingDisabledHint')}
      onMountComplete={useNotifyMountComplete()}
    />
  )
}
