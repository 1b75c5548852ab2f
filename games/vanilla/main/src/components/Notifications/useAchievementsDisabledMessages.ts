import { some } from '@pallix/gameface-hacks'
import { useLocalization } from '@pallix/localization'
import {
  strictEqualityCheck,
  useFacetMap,
  useFacetMemo,
  useFacetWrap,
  type EqualityCheck,
  type Facet,
} from '@pallix/vessa'
import {
  GameMode,
  PlayerPermissions,
  type AdvancedWorldSettings,
  type CheatsWorldSettings,
  type ExperimentalFeature,
  type GeneralWorldSettings,
  type MultiplayerWorldSettings,
  type WorldPacksData,
} from '@vanilla/engine'

export interface AchievementsData {
  generalData: Facet<Pick<GeneralWorldSettings, 'gameMode'>>
  advancedData: Facet<Pick<AdvancedWorldSettings, 'useFlatWorld'>>
  cheatsData: Facet<Pick<CheatsWorldSettings, 'cheatsEnabled'>>
  multiplayerData: Facet<Pick<MultiplayerWorldSettings, 'playerPermissions'>>
  /** Some experiment is on. */
  betaFeaturesEnabled: Facet<boolean>
  /** Some behaviour pack is active. */
  behaviorPacksEnabled: Facet<boolean>
}

/** The settings of a world that keep its players from earning achievements, each with a text. */
export function useAchievementsDisabledMessages(data: AchievementsData): Facet<readonly string[]> {
  const { t } = useLocalization('CreateNewWorld.achievementsDisabledMessages')
  // As a facet, so that in another language the list is the same object with other texts.
  const translate = useFacetWrap(t, strictEqualityCheck)
  return useFacetMemo(
    (t, general, advanced, cheats, multiplayer, hasExperiments, hasBehaviorPacks) => {
      const reasons: readonly (readonly [boolean, string])[] = [
        [general.gameMode === GameMode.CREATIVE, '.creativeMode'],
        [advanced.useFlatWorld, '.flatWorld'],
        [cheats.cheatsEnabled, '.cheatsEnabled'],
        [multiplayer.playerPermissions === PlayerPermissions.OPERATOR, '.operator'],
        [hasExperiments, '.experiments'],
        [hasBehaviorPacks, '.behaviorPacks'],
      ]
      return reasons.filter(([holds]) => holds).map(([, key]) => t(key))
    },
    [],
    [
      translate,
      data.generalData,
      data.advancedData,
      data.cheatsData,
      data.multiplayerData,
      data.betaFeaturesEnabled,
      data.behaviorPacksEnabled,
    ],
    checkIfMessagesChanged,
  )
}

export interface WorldAchievementsData extends Omit<
  AchievementsData,
  'betaFeaturesEnabled' | 'behaviorPacksEnabled'
> {
  experimentsData: Facet<ArrayLike<ExperimentalFeature>>
  worldPacks: Facet<WorldPacksData>
}

/** The same from what the game holds of a world. */
export const useAchievementsDisabledMessagesOfWorld = ({
  experimentsData,
  worldPacks,
  ...sections
}: WorldAchievementsData) =>
  useAchievementsDisabledMessages({
    ...sections,
    betaFeaturesEnabled: useFacetMap(
      (experiments) => some(experiments, ({ isEnabled }) => isEnabled),
      [],
      [experimentsData],
    ),
    behaviorPacksEnabled: useFacetMap(
      ({ activeBehaviorPacks }) => activeBehaviorPacks.length > 0,
      [],
      [worldPacks],
    ),
  })

/** Every change of any setting makes the list anew; only another content is news. */
export const checkIfMessagesChanged: EqualityCheck<readonly string[]> = () => {
  let previous: readonly string[] | undefined
  return (messages) => {
    const isEqual =
      messages.length === previous?.length && messages.every((text) => previous?.includes(text))
    previous = messages
    return isEqual
  }
}
