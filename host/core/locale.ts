import type { LocaleFacet } from '@pallix/engine'
import type { Game } from '../game'

const files = import.meta.glob<{ default: Record<string, string> }>(
  ['../texts/*.ts', '!**/*.test.ts'],
  { eager: true },
)

/**
 * The game's texts: one flat table from full key to English text, since a key can be both a text and
 * the beginning of other keys. `%1` stands for the first parameter. An unknown key comes back as it is, with a warning that fails the
 * journeys: somebody would read it on the screen.
 */
const texts = new Map(Object.values(files).flatMap((file) => Object.entries(file.default)))

/** Makes them some 30 % longer, as translations can be. */
export const lengthenTexts = () =>
  texts.forEach((text, key) => texts.set(key, text.replace(/[aeiou]/g, '$&$&')))

/** By language, since lists of worlds show hundreds of dates. */
const formatters = new Map<string, Intl.DateTimeFormat>()

function formatterOf(language: string) {
  const known = formatters.get(language)
  if (known) return known
  const made = new Intl.DateTimeFormat(language.replace('_', '-'), { dateStyle: 'medium' })
  formatters.set(language, made)
  return made
}

export function locale(game: Game, language: string) {
  const translate = (key: string) => {
    const text = texts.get(key)
    // Words of the schools edition are asked for before the ordinary ones, and mostly there are none.
    if (text === undefined && !key.endsWith('.tuvi')) console.warn(`No text for "${key}"`)
    return text ?? key
  }
  return game.service<LocaleFacet>('core.locale', {
    locale: language,
    translate,
    translateWithParameters: (key, parameters) =>
      translate(key).replace(/%(\d)/g, (_, position) => parameters[Number(position) - 1] ?? ''),
    formatDate(seconds) {
      return formatterOf(this.locale).format(seconds * 1000)
    },
  })
}
