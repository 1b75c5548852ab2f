/*
 * Checks that friends who can be joined come first and that array-like lists can be joined
 * together.
 */
import { expect, it } from 'vitest'
import { concatFriends, sortOnlineFriends } from './friends'

it('puts friends that can be joined first; only null and absent mean nowhere', () => {
  // Frozen, so sorting must work on a copy; friends of equal rank keep their order.
  const friends = Object.freeze([
    { name: 'nowhere', playingOnServerId: null },
    { name: 'empty', playingOnServerId: '' },
    { name: 'absent' },
    { name: 'server', playingOnServerId: '7' },
  ])
  const sorted = sortOnlineFriends(friends).map(({ name }) => name)
  expect(sorted).toEqual(['empty', 'server', 'nowhere', 'absent'])
})

it("joins the game's lists, which are lists only by their length and elements", () => {
  const list = { length: 2, 0: 'a', 1: 'b' }
  expect(concatFriends(list, ['c'])).toEqual(['a', 'b', 'c'])
})
