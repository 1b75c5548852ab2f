/*
 * Checks `formatBytes` around its unit limits: negative counts read as 0, and 1024 ** 6 stays in
 * petabytes.
 */
import { expect, it } from 'vitest'
import { formatBytes } from './useFormatBytes'

it.each([
  [-5, '0 .bytes'],
  [1, '1 .bytes'],
  [1023, '1023 .bytes'],
  [1024, '1 .kilobytes'],
  [1536, '1.5 .kilobytes'],
  [1024 ** 3, '1 .gigabytes'],
  [1024 ** 6, '1024 .petabytes'],
])('%d bytes are %s', (bytes, text) => {
  expect(formatBytes(bytes, (unit, [count]) => `${count} ${unit}`)).toBe(text)
})
