import { filter } from '@pallix/gameface-hacks'
import type { OwnedWorldTemplate } from '@vanilla/engine'

export enum SortTemplatesBy {
  NAME_AZ = 1,
  NAME_ZA = 2,
}

export enum TemplatesFilter {
  SHOW_ALL = 1,
  /** From the store. */
  MARKETPLACE = 2,
  /** From the store, and on the device. */
  DOWNLOADED = 3,
  /** From a file of the player's. */
  IMPORTED = 4,
}

const kept = {
  [TemplatesFilter.SHOW_ALL]: () => true,
  [TemplatesFilter.MARKETPLACE]: ({ ownedWorldTemplateData: { isPremium } }) => isPremium,
  [TemplatesFilter.DOWNLOADED]: ({ ownedWorldTemplateData: { isPremium, isInstalled } }) =>
    isPremium && isInstalled,
  [TemplatesFilter.IMPORTED]: ({ ownedWorldTemplateData: { isPremium } }) => !isPremium,
} satisfies Record<TemplatesFilter, (template: OwnedWorldTemplate) => boolean>

/** A new list: the game's own keeps its order whatever becomes of this one. */
export const filterTemplates = (
  templates: ArrayLike<OwnedWorldTemplate>,
  option: TemplatesFilter,
): OwnedWorldTemplate[] => filter(templates, kept[option])

/** In place. */
export function sortTemplates(templates: OwnedWorldTemplate[], option: SortTemplatesBy) {
  const direction = option === SortTemplatesBy.NAME_ZA ? -1 : 1
  return templates.sort(
    (a, b) =>
      direction * a.ownedWorldTemplateData.name.localeCompare(b.ownedWorldTemplateData.name),
  )
}
