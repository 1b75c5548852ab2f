/*
 * Resolves the collections in the way they are nested, vanilla over the empty set and the other
 * two over vanilla, then compares single tokens with fixed values. This pins down which collection
 * supplies a token that another leaves out.
 */
import { EMPTY_SEMANTIC_TOKENS, getSemanticTokens } from '@pallix/semantic-tokens'
import { expect, it } from 'vitest'
import { gameplayInputLegendCollection, vanillaCollection, vantalsCollection } from './collections'

const vanilla = getSemanticTokens(vanillaCollection, EMPTY_SEMANTIC_TOKENS)
const vantals = getSemanticTokens(vantalsCollection, vanilla)
const legend = getSemanticTokens(gameplayInputLegendCollection, vanilla)

// Each row holds a title, the resolved value and the expected one. rawColor gives the colour
// itself, while color gives a name whose prefix tells the supplying collection. Sounds fall back
// by whole role: primary lists only press, so its toggle stays undefined, while paper has no entry
// and gets note.bass from neutral.
it.each([
  [
    'a role takes what it lacks from neutral',
    vanilla.rawColor.notice.border.regular.default,
    '#1e1e1f',
  ],
  ['also while disabled', vanilla.rawColor.noticeTint.background.disabled, '#d0d1d4'],
  ['neutralAlpha60 has no border', vanilla.color.neutralAlpha60.border.base, undefined],
  ['PDPCore belongs to the service', vanilla.color.PDPCore.text.base, undefined],
  ['a primary control sounds when pressed', vanilla.sound.primary.press, 'tokens.vanilla.release'],
  ['and not when toggled', vanilla.sound.primary.toggle, undefined],
  ['others take the sounds of neutral', vanilla.sound.paper.reject, 'note.bass'],
  ['the service has its own primary', vantals.rawColor.primary.background.default, '#7345E5'],
  [
    'over the shadow of the game',
    vantals.color.primary.dropShadow.base,
    'vanilla-primary-dropShadow',
  ],
  ['and the neutral of the game', vantals.color.neutral.text.base, 'vanilla-neutral-text'],
  ['the legend over a world is clear', legend.rawColor.neutral100.background.default, 'none'],
  ['and casts the shadow of the game', legend.rawColor.neutral100.shadow.default, '#313233'],
])('%s', (_, value, expected) => {
  expect(value).toBe(expected)
})
