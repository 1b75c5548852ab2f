/*
 * Checks how listMembers searches, filters, sorts and cuts, using one small set of players. The
 * first table covers search text, filter and order under a limit that is never reached; the second
 * covers who stays when the limit is tight.
 */
import {
  FetchStatus,
  VantalMemberFilterOption,
  VantalMemberSortOption,
  VantalPlayerRoleEnum,
  type VantalPlayer,
} from '@vanilla/engine'
import { expect, it } from 'vitest'
import { listMembers } from './memberList'

const { All, Online, OptedIn, OptedOut } = VantalMemberFilterOption
const { MostRecent, LeastRecent, AlphabeticalAscending } = VantalMemberSortOption

/**
 * The id equals the name, so 'Me' and 'Boss' in the server data point at the players of those
 * names.
 */
const member = (gamerTag: string, details: Partial<VantalPlayer> = {}): VantalPlayer => ({
  zuid: gamerTag,
  gamerTag,
  role: VantalPlayerRoleEnum.MEMBER,
  isOnline: false,
  hasOptedIn: true,
  lastSeenTime: 1,
  fetchProfileStatus: FetchStatus.Success,
  ...details,
})

/** Frozen, like the game's own list. */
const players = Object.freeze([
  member('Zoe', { isOnline: true }),
  member('Ann', { lastSeenTime: 5, hasOptedIn: false }),
  member('Boss', { hasOptedIn: false }),
  member('Bo', { lastSeenTime: 9 }),
  member('Me', { isOnline: true, hasOptedIn: false }),
  member('Bystander', { role: VantalPlayerRoleEnum.NONMEMBER }),
])
const server = { userZuid: 'Me', ownerZuid: 'Boss' }

// The owner stands before the colon and the count is taken before the filter, which is why Online
// lists two but still counts 5. In the last row 9 is neither a filter nor an order, so everybody
// found is kept and the most recent come first.
it.each([
  ['', All, MostRecent, 'Boss: Me Zoe Bo Ann', 5],
  ['', All, LeastRecent, 'Boss: Ann Bo Zoe Me', 5],
  ['', Online, AlphabeticalAscending, ': Me Zoe', 5],
  ['', OptedIn, AlphabeticalAscending, ': Bo Zoe', 5],
  ['', OptedOut, AlphabeticalAscending, 'Boss: Ann Me', 5],
  ['bO', All, AlphabeticalAscending, 'Boss: Bo', 2],
  ['bO', Online, AlphabeticalAscending, ': ', 2],
  ['o', 9, 9, 'Boss: Zoe Bo', 3],
])('searches "%s", filters by %i and sorts by %i', (search, filter, sort, names, count) => {
  const choices = {
    currentMemberSearchText: search,
    currentMemberFilterOption: filter,
    currentMemberSortOption: sort,
  }
  const { owner, members, foundCount } = listMembers(players, server, choices, 300)
  const shown = members.map(({ gamerTag }) => gamerTag).join(' ')
  expect([`${owner?.gamerTag ?? ''}: ${shown}`, foundCount]).toEqual([names, count])
})

it.each([
  [All, 3, 'Bo Me'],
  // Cut only after the filter: otherwise somebody who fits would be missing.
  [OptedOut, 3, 'Ann Me'],
  [All, 4, 'Bo Me Zoe'],
])(
  'keeps the player and those who use stories when it filters by %i and cuts to %i',
  (filter, limit, names) => {
    const choices = {
      currentMemberSearchText: '',
      currentMemberFilterOption: filter,
      currentMemberSortOption: AlphabeticalAscending,
    }
    // Reversing puts Bo ahead of Zoe, so at limit 3 Bo wins the tie for the one place left beside
    // the owner and the player. The copy is needed because reverse works in place and the list is
    // frozen.
    const { members } = listMembers([...players].reverse(), server, choices, limit)
    expect(members.map(({ gamerTag }) => gamerTag).join(' ')).toBe(names)
  },
)
