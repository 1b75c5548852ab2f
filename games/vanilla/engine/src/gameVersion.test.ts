/*
 * Checks which of two versions counts as newer, part by part from major to revision.
 */
import { describe, expect, it } from 'vitest'
import { compareGameVersions, type GameVersionInfo } from './gameVersion'

const version = (text: string, isBeta = false): GameVersionInfo => {
  const [major, minor, patch, revision] = text.split('.').map(Number)
  return { major, minor, patch, revision, isBeta }
}

describe('compareGameVersions', () => {
  it.each([
    ['1.17.40.5', '1.18.0.0', -1],
    ['2.0.0.0', '1.99.99.99', 1],
    ['1.18.2.0', '1.18.1.9', 1],
    ['1.18.0.1', '1.18.0.2', -1],
    ['1.18.0.0', '1.18.0.0', 0],
  ])('%s and %s: %i', (left, right, order) => {
    // The right version is always a beta, so the equal pair also proves that `isBeta` is ignored.
    // Only the sign is promised, hence `Math.sign`.
    expect(Math.sign(compareGameVersions(version(left), version(right, true)))).toBe(order)
  })
})
