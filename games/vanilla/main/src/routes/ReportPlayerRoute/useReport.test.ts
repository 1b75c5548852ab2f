/*
 * Checks which reason `getReason` settles on for various lists and choices.
 */
import { expect, it } from 'vitest'
import { getReason } from './useReport'

// Each row holds its name, the values on offer, the chosen value and the expected result.
it.each([
  ['the one that was chosen, also when it is 0', [0, 3], 0, 0],
  ['none before a choice', [0, 3], -1, -1],
  ['none when the game no longer offers what was chosen', [1, 3], 0, -1],
  ['the only one there is', [3], 0, 3],
  ['none where there are none', [], 3, -1],
])('sends %s', (_, values, chosen, expected) => {
  const options = values.map((value) => ({ label: '', value }))
  expect(getReason(options, chosen)).toBe(expected)
})
