/*
 * Makes up the people on the hosted servers. One list is built when the module loads, with ids and
 * presence from `findPerson` where it knows the name. From this list `membersOf` makes a copy for
 * each server and raises its owner, and `crowdOf` adds invented settlers. `zuidOf` turns names
 * into the ids that posts and comments carry for their authors.
 */
import { FetchStatus, VantalPlayerRoleEnum, type VantalPlayer } from '@vanilla/engine'
import { ZUID } from '../account'
import { findPerson } from '../people'

const { MEMBER, NONMEMBER, OPERATOR, OWNER, VISITOR } = VantalPlayerRoleEnum

const faces = import.meta.glob<string>('../images/faces/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})

/**
 * In seconds. Times last seen count back from this fixed point, so they don't move with the clock.
 */
const NEW_YEAR = 1_767_225_600
const HOUR = 60 * 60

/**
 * `hoursAway` is no field of a player; `member` takes it out and turns it into `lastSeenTime`.
 */
type Details = Partial<VantalPlayer> & { hoursAway?: number }

/**
 * The details come last and win over the defaults. A name that `findPerson` doesn't know gets the
 * player's own id, so such an entry has to bring its own `zuid`. An infinite absence becomes a
 * time of 0, which `sessionsOf` takes as no visit at all.
 */
const member = (name: string, { hoursAway = 1, ...details }: Details = {}): VantalPlayer => {
  const person = findPerson(name)
  return {
    zuid: person?.zuid ?? ZUID,
    gamerTag: name,
    gamerIcon: faces[`../images/faces/${name}.png`],
    role: MEMBER,
    isOnline: person?.isOnline ?? true,
    hasOptedIn: true,
    lastSeenTime: hoursAway === Infinity ? 0 : NEW_YEAR - hoursAway * HOUR,
    fetchProfileStatus: FetchStatus.Success,
    ...details,
  }
}

/** Whom the server's stories know. Neither the game's friends nor its profiles know the last two. */
const everybody = [
  member('PassingPeter', { role: VISITOR, hasOptedIn: false, hoursAway: 90 }),
  member('MiraBuilds', { role: OPERATOR }),
  member('RowanHere', { gamerIcon: null }),
  member('SaltySparrow', { hoursAway: 30 }),
  member('quietpickaxe', { hasOptedIn: false, hoursAway: 12 }),
  member('OakAndOtter', { role: OPERATOR }),
  member('LanternLou'),
  member('TheLongestNameThatAPlayerMayHave', { hoursAway: 55 }),
  member('FernFollows', { role: VISITOR }),
  member('CouchCaptain', { hasOptedIn: false }),
  member('PadAndPillow', { hoursAway: 200 }),
  member('NeverPlayedThis', { isOnline: false, hoursAway: Infinity }),
  member('HazelHums', { zuid: '2535400000001031', isOnline: false, hoursAway: 5 }),
  member('BadgerBrook', {
    ...{ zuid: '2535400000001032', role: NONMEMBER },
    ...{ isOnline: false, hasOptedIn: false, hoursAway: 400 },
  }),
]

/**
 * Authors who aren't in the list, such as `SomebodyWhoHasLeft`, get an id that belongs to no
 * member.
 */
export const zuidOf = (name: string) =>
  everybody.find(({ gamerTag }) => gamerTag === name)?.zuid ?? 'nobody'

/**
 * Each entry is a new object, so opting in on one server doesn't show on the others.
 */
export const membersOf = (ownerZuid: string): VantalPlayer[] =>
  everybody.map((member) => ({
    ...member,
    ...(member.zuid === ownerZuid && { role: OWNER, hasOptedIn: true }),
  }))

/** So many that no list shows them all. */
export const crowdOf = (ownerZuid: string, count: number): VantalPlayer[] => {
  // The 14 known members are part of the count: 400 makes 386 settlers. A count below 14 still
  // gives all 14. The remainders spread the values without chance: settler 21, at index 20, was
  // last seen 740 % 700 = 40 hours before the new year.
  const known = membersOf(ownerZuid)
  const settlers = Array.from({ length: count - known.length }, (_, index) => ({
    ...known[index % known.length],
    zuid: String(2535400000005000 + index),
    gamerTag: `Settler${String(index + 1).padStart(3, '0')}`,
    role: MEMBER,
    isOnline: index % 9 === 0,
    hasOptedIn: index % 3 !== 0,
    lastSeenTime: NEW_YEAR - ((index * 37) % 700) * HOUR,
  }))
  return [...settlers, ...known]
}
