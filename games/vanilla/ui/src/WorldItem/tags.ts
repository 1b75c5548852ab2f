/*
 * Turns a world's record into the tags shown for it, the game mode first. Both hooks map the
 * record's facet with translated labels and share one equality check, so a record sent again with
 * the same labels and roles isn't passed on as a new list.
 */
import { useLocalization } from '@pallix/localization'
import {
  createUniformArrayEqualityCheck,
  strictShallowObjectEqualityCheck,
  useFacetMemo,
  type Facet,
} from '@pallix/vessa'
import { GameMode, type LanServerWorld, type LocalWorld } from '@vanilla/engine'
import type { WorldTagItem } from '../TagWrapper'

/**
 * `satisfies` makes the compiler ask for a key here when a game mode is added.
 */
export const gameModeToLabelKey = {
  [GameMode.UNKNOWN]: '.unknown',
  [GameMode.SURVIVAL]: '.survival',
  [GameMode.CREATIVE]: '.creative',
  [GameMode.ADVENTURE]: '.adventure',
} satisfies Record<GameMode, string>

/** The game sends every record of a list again when one changes, and few changes touch the tags. */
const tagsCheck = createUniformArrayEqualityCheck<WorldTagItem>(strictShallowObjectEqualityCheck)

export function useWorldTags(
  item: Facet<LocalWorld>,
  isHardcoreModeEnabled = false,
): Facet<WorldTagItem[]> {
  const { t } = useLocalization('WorldTag')
  return useFacetMemo(
    ({ gameMode, isExperimental, isHardcore }) => {
      const tags: WorldTagItem[] = [{ label: t(gameModeToLabelKey[gameMode]), role: 'neutral100' }]
      if (isExperimental) tags.push({ label: t('.experimental'), role: 'noticeTint' })
      // Both must be true: a hardcore world gets no such tag while the caller leaves the mode off.
      if (isHardcoreModeEnabled && isHardcore) {
        tags.push({ label: t('.hardcore'), role: 'destructiveTint' })
      }
      return tags
    },
    [t, isHardcoreModeEnabled],
    [item],
    tagsCheck,
  )
}

/**
 * The list always has two tags, since `.lan` doesn't depend on the record.
 */
export function useLanWorldTags(item: Facet<LanServerWorld>): Facet<WorldTagItem[]> {
  const { t } = useLocalization('WorldTag')
  return useFacetMemo(
    ({ gameMode }): WorldTagItem[] => [
      { label: t(gameModeToLabelKey[gameMode]), role: 'neutral100' },
      { label: t('.lan'), role: 'informativeTint' },
    ],
    [t],
    [item],
    tagsCheck,
  )
}
