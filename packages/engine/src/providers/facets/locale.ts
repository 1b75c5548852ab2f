/*
 * Gives the page one complete locale object, whatever the game build offers. The selector wraps
 * the game's facet: methods that exist are bound to the game's object, and missing ones get a
 * fallback, through the bridge for texts and a plain string for dates.
 */
import { sharedFacet, sharedSelector } from '@pallix/vessa'
import { engine } from '../../bridge'

/** Old game builds know only their locale. */
export interface LocaleFacet {
  locale: string
  translate?(key: string): string
  translateWithParameters?(key: string, parameters: string[]): string
  /** Takes seconds since the epoch. */
  formatDate?(seconds: number): string
}

export const LOCALE_FACET = 'core.locale'
export const localeFacet = sharedFacet<LocaleFacet>(LOCALE_FACET)

/** The same for every game build. Assigning `locale` changes the game's language. */
export const localeFacetSelector = sharedSelector(
  (game): Required<LocaleFacet> => ({
    // Reading and assigning go through to the game's object; a copied field would keep an
    // assignment from reaching it.
    get locale() {
      return game.locale
    },
    set locale(locale) {
      game.locale = locale
    },
    translate: game.translate?.bind(game) ?? translateByBridge,
    translateWithParameters:
      game.translateWithParameters?.bind(game) ??
      ((key) => {
        // The parameters are dropped here, so the text comes back without them filled in.
        console.error('Update Korvid to get support for translations with parameters.')
        return translateByBridge(key)
      }),
    formatDate:
      game.formatDate?.bind(game) ??
      ((seconds) => {
        console.error('Update Korvid to get support for formatDate.')
        // A date of 86400 becomes "86400", not a readable day.
        return String(seconds)
      }),
  }),
  [localeFacet],
)

function translateByBridge(key: string): string {
  // Without a bridge translation the key itself is shown.
  return engine.translate?.(key) ?? key
}
