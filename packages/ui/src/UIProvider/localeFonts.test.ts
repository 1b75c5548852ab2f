/*
 * Checks which families a locale code puts first and which one comes last, including codes that
 * just miss a pattern, such as "zh-TW" with a hyphen.
 */
import { expect, it } from 'vitest'
import { getLocaleSpecificFonts } from './localeFonts'

it.each([
  ['ja_JP', 'Noto Sans JP', 'Noto Sans TC'],
  ['zh_TW', 'Noto Sans TC', 'Noto Sans SC'],
  ['zh_CN', 'Noto Sans SC', 'Noto Sans TC'],
  ['ko', 'Noto Sans KR', 'Noto Sans TC'],
  ['ar_SA', 'Noto Sans AR', 'Noto Sans'],
  // None of the codes that have an order of their own.
  ['ar', 'Noto Sans', 'Noto Sans SC'],
  ['zh-TW', 'Noto Sans', 'Noto Sans SC'],
  ['en_US', 'Noto Sans', 'Noto Sans SC'],
])('%s looks for a character in %s, then in %s', (locale, ...first) => {
  const families = getLocaleSpecificFonts(locale)
  expect(families.slice(0, 2)).toEqual(first)
  // The fallbacks follow whichever order was chosen, so the last family is the same for all rows.
  expect(families.at(-1)).toBe('Noto Sans TamilSupplement')
})
