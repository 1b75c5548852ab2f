import type { TranslateKey } from '@pallix/localization'
import type { TextInputChange } from './keyboardCallbacks'

/** One character as the player sees it: with its marks and skin tone, and flags and families whole. */
const CHARACTER =
  /\p{RI}\p{RI}|[^][\p{M}\p{Emoji_Modifier}]*(?:\u200d[^][\p{M}\p{Emoji_Modifier}]*)*/gu

const spell = (text: string) => (text.match(CHARACTER) ?? []).join(' ')

/** What is said of an edit: what went and came, letter by letter, and then the whole text. */
export function inputChangesToNarration(
  text: string,
  change: TextInputChange,
  t: TranslateKey,
): string | undefined {
  const added = spell(change.addedChars)
  const removed = spell(change.removedChars)
  const invalid = spell(change.invalidChars)
  const refused = invalid && ` ${invalid} ${t('.invalidNarration')}`
  const whole = text && ` . . ${text}`

  if (added && removed) return `${removed} ${t('.replacedNarration')} ${added}${refused}${whole}`
  if (added) return `${added} ${t('.addedNarration')}${refused}${whole}`
  if (removed) return `${removed} ${t('.removedNarration')}${whole}`
  return undefined
}
