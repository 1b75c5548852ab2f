/*
 * Lets the player pick one of four difficulties and writes the choice into generalData. Hardcore
 * mode changes only what is displayed and locks the control, while the stored difficulty stays
 * untouched. The toggles tell the deferred mount around them when they are done, so this has to be
 * mounted within DeferredMountWithCallback, as GeneralTab does.
 */
import { useNotifyMountComplete } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { Toggles } from '@pallix/ui'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { DifficultyEnum } from '@vanilla/engine'
import { useMemo } from 'react'
import { useTrackOption, WorldSettingsTabs } from '../../useTrackOption'
import type { GeneralTabProps } from './props'

/** Hardcore worlds are hard. They remember the other choice, in case they cease to be hardcore ones. */
export function DifficultyToggles({
  generalData,
  isLockedTemplate,
  isHardcoreMode,
}: Pick<GeneralTabProps, 'generalData' | 'isLockedTemplate' | 'isHardcoreMode'>) {
  const { t } = useLocalization('CreateNewWorld.general')
  const track = useTrackOption()
  // Built anew only when the translations change, and not on every render.
  const options = useMemo(
    () => [
      {
        value: DifficultyEnum.PEACEFUL,
        label: t('.difficultyPeacefulLabel'),
        description: t('.difficultyPeacefulDescription'),
      },
      {
        value: DifficultyEnum.EASY,
        label: t('.difficultyEasyLabel'),
        description: t('.difficultyEasyDescription'),
      },
      {
        value: DifficultyEnum.NORMAL,
        label: t('.difficultyNormalLabel'),
        description: t('.difficultyNormalDescription'),
      },
      {
        value: DifficultyEnum.HARD,
        label: t('.difficultyHardLabel'),
        description: t('.difficultyHardDescription'),
      },
    ],
    [t],
  )
  // With EASY stored and hardcore mode on, HARD is shown and the toggles are disabled.
  // general.difficulty is still EASY, so EASY shows again when hardcore mode is off.
  return (
    <Toggles
      title={t('.difficultyTitle')}
      options={options}
      value={useFacetMap(
        ({ difficulty }, isHardcore) => (isHardcore ? DifficultyEnum.HARD : difficulty),
        [],
        [generalData, isHardcoreMode],
      )}
      onChange={useFacetCallback(
        (general) => (difficulty: DifficultyEnum) => {
          // Has to come before the assignment, as it reads the old difficulty from the same
          // object. Going from EASY to NORMAL reports both; the other way round, the old value
          // could already be overwritten.
          track(WorldSettingsTabs.DifficultyChanged, general.difficulty, difficulty)
          general.difficulty = difficulty
        },
        [track],
        [generalData],
      )}
      disabled={useFacetMap(
        (isLocked, isHardcore) => isLocked || isHardcore,
        [],
        [isLockedTemplate, isHardcoreMode],
      )}
      onMountComplete={useNotifyMountComplete()}
    />
  )
}
