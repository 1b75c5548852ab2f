/*
 * Checks which translation keys the event texts pick and how they nest, what happens with an
 * unknown id, and that each known event has a picture. A fake `t` writes keys and parameters out
 * as one string, so a whole nested text can be compared at once.
 */
import { afterEach, expect, it, vi } from 'vitest'
import {
  getEventImage,
  getVantalEventTextContent,
  MAX_MEDIUM_EVENT_PLAYER_DISPLAY,
  VANTAL_EVENT_INFO_MAP,
} from './vantalEventHelper'

afterEach(() => void vi.restoreAllMocks())

/** Shows how keys and their parameters nest. */
const t = (key: string, parameters: string[] = []) =>
  parameters.length ? `${key}(${parameters.join()})` : key

const { full, narrow } = MAX_MEDIUM_EVENT_PLAYER_DISPLAY
const list = '.eventText.list'

// Players are given earliest first, but lists name the newest first. Seven players with room for
// five leave a rest of 2: G, F, E, D and C are named, and `overflow.multi` gets the 2. Three with
// room for two leave 1, which has a text without a number.
it.each([
  ['NewMember', 'A', full, '.medium.NewMember(A)'],
  ['NewMember', 'AB', narrow, `.medium.NewMember.grouped(${list}.twoMembers(B,A))`],
  ['NewMember', 'ABC', full, `.medium.NewMember.grouped(${list}.end(${list}(C,B),A))`],
  ['NewMember', 'ABC', narrow, `.medium.NewMember.grouped(${list}.overflow.single(${list}(C,B)))`],
  [
    ...(['NewMember', 'ABCDE', full] as const),
    `.medium.NewMember.grouped(${list}.end(${list}(${list}(${list}(E,D),C),B),A))`,
  ],
  [
    ...(['NewMember', 'ABCDEFG', full] as const),
    `.medium.NewMember.grouped(${list}.overflow.multi(${list}(${list}(${list}(${list}(G,F),E),D),C),2))`,
  ],
  ['DefeatWraith', 'A', full, '.medium.DefeatWraith(A)'],
  ['DefeatWraith', 'AB', full, '.medium.DefeatWraith.grouped'],
  ['CookEverything', 'ABC', full, '.medium.CookEverything(A)'],
  ['VantalCreated', '', full, '.medium.VantalCreated'],
  ['FirstGreatDragonDefeated', 'ABCDEFGHIJKL', full, '.large.FirstGreatDragonDefeated'],
])('tells of %s with the players "%s", %d at most', (eventId, players, max, expected) => {
  // Each letter becomes a player. The array is frozen, so reversing it in place instead of a copy
  // would throw.
  const playerData = Object.freeze([...players].map((gamerTag) => ({ gamerTag })))
  expect(getVantalEventTextContent({ t, eventId, playerData, maxDisplayedPlayers: max })).toBe(
    expected,
  )
})

it('says of an event that it doesn’t know that it is none', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {})
  // Ids are case-sensitive: `NewMember` is known, this spelling is not.
  const event = { t, eventId: 'newmember', playerData: [], maxDisplayedPlayers: full }
  expect(getVantalEventTextContent(event)).toBe('.invalid')
  expect(error).toHaveBeenCalledWith('Error in getVantalEventInfo: newmember not found')
  expect(getEventImage('newmember')).toBeUndefined()
})

it('has a picture of each event', () => {
  expect([...VANTAL_EVENT_INFO_MAP.keys()].filter((id) => !getEventImage(id))).toEqual([])
})
