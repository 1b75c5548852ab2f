/*
 * Runs the four player sorts over one list and compares the resulting order of names.
 */
import { expect, it } from 'vitest'
import {
  sortVantalPlayerByLeastActive,
  sortVantalPlayerByMostRecent,
  sortVantalPlayerGamerTagAlphabeticallyAscending,
  sortVantalPlayerGamerTagAlphabeticallyDescending,
} from './players'

/**
 * Covers the ties: Bea and zoe are online, so their times are ignored and names decide; adam and
 * Émile share 50.
 */
const players = [
  { gamerTag: 'zoe', isOnline: true, lastSeenTime: 1 },
  { gamerTag: 'Émile', isOnline: false, lastSeenTime: 50 },
  { gamerTag: 'adam', isOnline: false, lastSeenTime: 50 },
  { gamerTag: 'Bea', isOnline: true, lastSeenTime: 0 },
  { gamerTag: 'never', isOnline: false, lastSeenTime: 0 },
]

it.each([
  ['by name', sortVantalPlayerGamerTagAlphabeticallyAscending, 'adam Bea never zoe Émile'],
  [
    'by name, backwards',
    sortVantalPlayerGamerTagAlphabeticallyDescending,
    'Émile zoe never Bea adam',
  ],
  ['most recent first', sortVantalPlayerByMostRecent, 'Bea zoe adam Émile never'],
  ['least recent first', sortVantalPlayerByLeastActive, 'never Émile adam zoe Bea'],
])('sorts players %s', (_order, sort, names) => {
  // The sorts work in place, so each case needs its own copy.
  const list = [...players]
  expect(sort(list)).toBe(list)
  expect(list.map(({ gamerTag }) => gamerTag).join(' ')).toBe(names)
})
