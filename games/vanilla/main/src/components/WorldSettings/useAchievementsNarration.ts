import { useLocalization } from '@pallix/localization'
import { useFacetMap } from '@pallix/vessa'
import type { NoticeProps } from './props'

/** What a switch says that keeps players from their achievements while it is on. */
export function useAchievementsNarration({
  achievementsDisabledMessages,
}: Pick<NoticeProps, 'achievementsDisabledMessages'>) {
  const { t } = useLocalization('CreateNewWorld.all')
  return {
    onNarrationText: t('.narrationSuffixDisablesAchievements'),
    // Something else may still keep them away.
    offNarrationText: useFacetMap(
      (reasons) => (reasons.length === 0 ? t('.narrationSuffixEnablesAchievements') : ''),
      [t],
      [achievementsDisabledMessages],
    ),
  }
}
