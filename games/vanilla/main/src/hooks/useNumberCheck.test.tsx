// @vitest-environment jsdom
import { leave, show } from '@pallix/testing'
import { TextFieldValidationResult } from '@pallix/ui'
import { afterEach, expect, it, vi } from 'vitest'
import { useNumberCheck } from './useNumberCheck'

afterEach(leave)

// Digits alone count as a number: '007' is read as 7 and its text is left as it is. '4097' is over
// the maximum and becomes 4096, while '', '-5' and '1.5' fail the pattern and become the fallback,
// 1.
it.each([
  ['0', null],
  ['4096', null],
  ['007', null],
  ['4097', '4096'],
  ['', '1'],
  ['-5', '1'],
  ['1.5', '1'],
])('a field left with "%s" is corrected to %s', (text, corrected) => {
  const setText = vi.fn()
  let result: TextFieldValidationResult | undefined
  function Probe() {
    const texts = { invalidText: 'No number', outOfRangeText: 'Too much' }
    result = useNumberCheck({ fallback: 1, max: 4096, ...texts })(text, setText)
    return null
  }
  show(<Probe />)
  const { VALID, INVALID } = TextFieldValidationResult
  expect(result).toBe(corrected === null ? VALID : INVALID)
  // A valid text must not be written back at all.
  expect(setText.mock.calls).toEqual(corrected === null ? [] : [[corrected]])
})
