// @vitest-environment jsdom
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { BannedMessage } from '.'
import { calculateTimeRemaining, checkIsTemporaryBan } from './expiration'

/**
 * The fake clock starts here, and the end dates below are offsets from it, so the expected minutes
 * do not depend on when the tests run.
 */
const NOW = Date.parse('2026-05-01T12:00:00Z')
const MINUTE = 60 * 1000

beforeEach(() => void vi.useFakeTimers({ now: NOW }))
afterEach(() => {
  leave()
  vi.useRealTimers()
})

// Both limits count as a suspension: the epoch itself and the last second of 2038 that fits. One
// second before the first or after the second makes it a ban.
it.each([
  ['', false],
  ['Indefinite', false],
  ['soon', false],
  ['1969-12-31T23:59:59Z', false],
  ['1970-01-01T00:00:00Z', true],
  ['2020-01-01T00:00:00Z', true],
  ['2038-01-19T03:14:07Z', true],
  ['2038-01-19T03:14:08Z', false],
])('tells a suspension from a ban that ends on "%s"', (expiration, isTemporary) => {
  expect(checkIsTemporaryBan(expiration)).toBe(isTemporary)
})

// In the first row 1563.99 minutes are left: 1440 make one day, 120 of the rest two hours, and
// 3.99 are cut to 3. An end half a minute ago gives zeros, not -1.
it.each([
  [((24 + 2) * 60 + 3.99) * MINUTE, '1 2 3'],
  [0.9 * MINUTE, '0 0 0'],
  [-MINUTE / 2, '0 0 0'],
])('counts whole minutes, and none below nothing: %i ms', (left, expected) => {
  const end = new Date(NOW + left).toISOString()
  expect(Object.values(calculateTimeRemaining(end)).join(' ')).toBe(expected)
})

it('follows the game from a suspension to a ban, and names a reason when none is given', () => {
  const expiration = createFacet({ initialValue: new Date(NOW + 2 * MINUTE).toISOString() })
  const { Game } = gameFacets({})
  const page = show(
    <Game>
      <BannedMessage reason={createFacet({ initialValue: '' })} expiration={expiration} />
    </Game>,
  )
  expect(page.textContent).toContain('SuspendedMessage.timer')
  expect(page.textContent).toContain('BannedOrSuspendedReason.zentro.report.policyViolation')
  // Changes the facet under the mounted message, which has to swap its texts without being shown
  // anew.
  expiration.set('Indefinite')
  settle()
  expect(page.textContent).not.toContain('SuspendedMessage')
  expect(page.textContent).toContain('BannedMessage.title')
})
