/*
 * Lets the player choose the game mode and writes it into generalData. Which modes are on offer,
 * and what the narrator adds about achievements, is worked out in useOptions from the world mode,
 * the template and the current reasons against achievements. As with the difficulty, the toggles
 * report when they are mounted and so belong in DeferredMountWithCallback.
 */
import { useNotifyMountComplete } from '@pallix/deferred-mount'
import { useLocalization } from '@pallix/localization'
import { Toggles } from '@pallix/ui'
import { useFacetCallback, useFacetMap } from '@pallix/vessa'
import { GameMode } from '@vanilla/engine'
import { useWorldMode } from '../../contexts'
import { useTrackOption, WorldSettingsTabs } from '../../useTrackOption'
import type { GeneralTabProps } from './props'

type GameModeTogglesProps = Pick<
  GeneralTabProps,
  | 'generalData'
  | 'isLockedTemplate'
  | 'isUsingTemplate'
  | 'achievementsDisabledMessages'
  | 'isHardcoreMode'
>

/**
 * A locked template or hardcore mode disables the choice. HardcoreModeToggle can be used only in
 * survival and adventure, and this lock keeps the player from moving on to creative while hardcore
 * mode is on.
 */
export function GameModeToggles({
  generalData,
  isLockedTemplate,
  isUsingTemplate,
  achievementsDisabledMessages,
  isHardcoreMode,
}: GameModeTogglesProps) {
  const { t } = useLocalization('CreateNewWorld.general')
  const track = useTrackOption()
  return (
    <Toggles
      title={t('.gameModeTitle')}
      options={useOptions({ isUsingTemplate, achievementsDisabledMessages })}
      value={useFacetMap(({ gameMode }) => gameMode, [], [generalData])}
      onChange={useFacetCallback(
        (general) => (gameMode: GameMode) => {
          // Kept aside because tracking comes after the write, when general.gameMode already holds
          // the new mode.
          const before = general.gameMode
          general.gameMode = gameMode
          track(WorldSettingsTabs.GameModeChanged, before, gameMode)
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

/**
 * The world mode is a plain value and sits in the dependencies, while reasons and template are
 * facets. The list is therefore rebuilt on a change of either kind.
 */
function useOptions({
  isUsingTemplate,
  achievementsDisabledMessages,
}: Pick<GameModeTogglesProps, 'isUsingTemplate' | 'achievementsDisabledMessages'>) {
  const { t } = useLocalization('CreateNewWorld.general')
  const { t: tAll } = useLocalization('CreateNewWorld.all')
  const isEditing = useWorldMode() === 'edit'
  return useFacetMap(
    (reasons, isUsingTemplate) => {
      // Creative may be that one reason, and then achievements come back.
      const enables = reasons.length === 1 ? tAll('.narrationSuffixEnablesAchievements') : undefined
      // With exactly one reason, survival gets the suffix about enabling achievements, and so does
      // adventure below. With none or with two, they get no suffix. Creative has the one about
      // disabling them in every case.
      const options = [
        {
          value: GameMode.SURVIVAL,
          label: t('.gameModeSurvivalLabel'),
          description: t('.gameModeSurvivalDescription'),
          narrationSuffix: enables,
        },
        {
          value: GameMode.CREATIVE,
          label: t('.gameModeCreativeLabel'),
          description: t('.gameModeCreativeDescription'),
          narrationSuffix: tAll('.narrationSuffixDisablesAchievements'),
        },
      ]
      // The wording depends on the template alone: a world that is edited without one gets the
      // ordinary description.
      const adventure = {
        value: GameMode.ADVENTURE,
        label: t('.gameModeAdventureLabel'),
        description: t(
          isUsingTemplate
            ? '.gameModeAdventureTemplateDescription'
            : '.gameModeAdventureDescription',
        ),
        narrationSuffix: enables,
      }
      // A new world without a template has two modes to choose from; an edited one, or one from a
      // template, has three. An edited world may already be in adventure mode, and without this
      // option its value would match nothing in the list.
      return isEditing || isUsingTemplate ? [...options, adventure] : options
    },
    [t, tAll, isEditing],
    [achievementsDisabledMessages, isUsingTemplate],
  )
}
