/*
 * Checks how servers are ordered and split for the side menu, and which warning wins when several
 * apply. Entries come from a small factory that fills in whatever a case leaves out.
 */
import { GameMode, type VantalsListEntry } from '@vanilla/engine'
import { expect, it } from 'vitest'
import { getVantalsSideMenuCategories, getVantalWarningState } from './vantals'

interface Details {
  isOwner?: boolean
  expired?: boolean
  closed?: boolean
  full?: boolean
  online?: boolean
}

/**
 * All entries share the id 1, so cases tell them apart by name. There is always one player, and
 * online decides whether that one counts. The remaining details are spread last to override the
 * false defaults.
 */
const vantal = (
  vantalName: string,
  { isOwner = false, online = false, ...details }: Details = {},
): VantalsListEntry => ({
  isOwner,
  world: {
    id: 1,
    vantalName,
    slotName: '',
    description: '',
    ownerName: '',
    ownerZuid: '',
    maxPlayers: 10,
    players: [{ zuid: '2', isOnline: online }],
    gameMode: GameMode.SURVIVAL,
    expired: false,
    closed: false,
    full: false,
    isInitialized: true,
    ...details,
  },
})

// The sort keys are expired, closed and nobody online, with false first. So 'lively' leads with
// three times false, 'closed' fails on the second key, 'expired' on the first, and 'both' on two.
// 'quiet' and 'quiet too' tie, as being full is no key, and keep their order.
it('puts the usable and the lively ones first, and else keeps the order of the game', () => {
  const { ownedVantals, joinedVantals } = getVantalsSideMenuCategories({
    // The game's own list can't be sorted in place.
    vantals: Object.freeze([
      vantal('expired', { expired: true, online: true }),
      vantal('mine', { isOwner: true }),
      vantal('both', { expired: true, closed: true, online: true }),
      vantal('closed', { closed: true, online: true }),
      vantal('quiet'),
      vantal('quiet too', { full: true }),
      vantal('lively', { online: true }),
    ]),
  })
  const namesOf = (vantals: VantalsListEntry[]) => vantals.map(({ world }) => world.vantalName)
  expect(namesOf(ownedVantals)).toEqual(['mine'])
  expect(namesOf(joinedVantals)).toEqual([
    'lively',
    'quiet',
    'quiet too',
    'closed',
    'expired',
    'both',
  ])
})

// Each of the first three rows drops the warning that won before, which proves the order. The last
// one shows that a full server gives its owner no warning.
it.each<[Details, string]>([
  [{ expired: true, closed: true, full: true }, 'expired'],
  [{ closed: true, full: true }, 'closed'],
  [{ full: true }, 'full'],
  [{ full: true, isOwner: true }, 'no-warning'],
])('names the first of what keeps players out: %o', (details, expected) => {
  expect(getVantalWarningState(vantal('', details))).toBe(expected)
})
