/*
 * Checks that `toQuery` survives separators and broken emoji.
 */
import { expect, it } from 'vitest'
import { toQuery } from './paths'

it('takes names with any sign into an address, also where the last one was cut in half', () => {
  // The slice leaves half a surrogate pair, on which `encodeURIComponent` alone would throw.
  const query = toQuery({ gamertag: 'A & B 🦊🦊'.slice(0, -1) })
  expect(new URLSearchParams(query).get('gamertag')).toBe('A & B 🦊\uFFFD')
})
