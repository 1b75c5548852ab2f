/*
 * Checks which entries `activeVantalsWorldsSelector` lets through, and that it hands back the bare
 * worlds without their list entries.
 */
import { expect, it } from 'vitest'
import { readShared } from '@pallix/testing'
import { activeVantalsWorldsSelector } from './vantalsList'

it("takes the player's own servers that are set up and paid for", () => {
  const world = (id: number, expired = false, isInitialized = true) => ({
    id,
    expired,
    isInitialized,
  })
  // Worlds 2, 3 and 4 each break exactly one condition (not owned, expired, not initialized), so
  // losing any single check lets one of them through.
  const vantals = Object.freeze([
    { isOwner: true, world: world(1) },
    { isOwner: false, world: world(2) },
    { isOwner: true, world: world(3, true) },
    { isOwner: true, world: world(4, false, false) },
    { isOwner: true, world: world(5) },
  ])
  expect(readShared(activeVantalsWorldsSelector, { vantals })).toEqual([world(1), world(5)])
  expect(readShared(activeVantalsWorldsSelector, { vantals: null })).toEqual([])
})
