/*
 * Checks the timeline's dates, blocks, narration and order of members under chosen time zones and
 * a set clock. A test first travels to a zone and a time, then builds a page and compares it with
 * a short readable form of the result. Travelling has to come first, because both the local times
 * in the tables and the idea of today depend on it. The cases centre on days of 23 and 25 hours,
 * where minutes passed and minutes on the clock differ.
 */
import { FetchStatus, VantalPlayerRoleEnum, type VantalPlayer } from '@vanilla/engine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { getCurrentDate, type TimelinePage } from './days'
import { createDayDateHeader, createMonthYearHeader } from './headers'
import {
  createPlayData,
  getTimelineMembers,
  groupSessionsByPlayerZuid,
  type TimelinePlayerData,
} from './lanes'

/**
 * The zone of the process is kept here, because the tests overwrite it and it is put back after
 * each of them.
 */
const { TZ } = process.env
// Only `Date` is faked; the other timers keep running as usual.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }))
afterEach(() => {
  process.env.TZ = TZ
  vi.useRealTimers()
})

/** Moves the test to a place and a time there. */
function travel(zone: string, time: string) {
  // The zone must be set before the time is read: a string without an offset is taken as local
  // time, so the other order would set the clock by the previous zone.
  process.env.TZ = zone
  vi.setSystemTime(new Date(time))
}

/**
 * Four pages of 7 days make exactly the 28 days of the timeline.
 */
const wide = (currentPage: number): TimelinePage => ({
  currentPage,
  totalPages: 4,
  daysPerPage: 7,
})
/**
 * Six pages of 5 days make 30, two more than the timeline has, so the first two columns of page 1
 * lie before it.
 */
const narrow = (currentPage: number): TimelinePage => ({
  currentPage,
  totalPages: 6,
  daysPerPage: 5,
})
/**
 * Stands in for the translation: it drops the leading dot of the key and shows the parameters, so
 * `.month01` reads `month01()`.
 */
const t = (key: string, parameters: string[] = []) => `${key.slice(1)}(${parameters.join()})`

/**
 * The tag also serves as the id, so sessions can refer to a member by name.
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

/** A page as its columns and minutes show it: "2 22:00-3 02:00" lies across the border of two days. */
function readBlocks({ blocks }: TimelinePlayerData) {
  const readTime = (minutes: number) => {
    // Minute 4200 leaves 1320 within its day, which is 22:00, and lies in column 2. Rounding is
    // needed because a page ends one millisecond before midnight: a block cut off there in the
    // last of 7 columns reads `7 00:00` instead of `6 23:59`.
    const inDay = Math.round(minutes) % 1440
    const time = [Math.floor(inDay / 60), inDay % 60].map((part) => String(part).padStart(2, '0'))
    return `${Math.floor(Math.round(minutes) / 1440)} ${time.join(':')}`
  }
  return blocks.map(({ start, size }) => `${readTime(start)}-${readTime(start + size)}`).join()
}

/** Times are local; a stay without an end goes on. */
function play(page: TimelinePage, stays: [login: string, logout?: string][], narrate?: typeof t) {
  // Sessions count in seconds, while `Date` counts in milliseconds. A stay without an end gets a
  // logout of 0, which is before its login and is therefore treated as still going on.
  const toSeconds = (time: string) => new Date(time).getTime() / 1000
  const sessions = stays.map(([login, logout]) => ({
    userZuid: 'Ada',
    login: toSeconds(login),
    logout: logout ? toSeconds(logout) : 0,
  }))
  const today = getCurrentDate().getTime()
  const groups = groupSessionsByPlayerZuid(sessions)
  return createPlayData(page, today, [member('Ada')], groups, narrate)[0]
}

// On 24 March the first column of `narrow(1)` is 5 * 5 + 4 = 29 days ago, 23 February. Days 29 and
// 28 are outside the 28 days and get level 2, the next three get 1. In `narrow(2)` only one day
// belongs to February, so it has the short name and a width of 1 / 5.
it.each([
  ['wide', wide(1), '25 26 27 28 01 02 03', '1111111', 'month01(),2026,0.57 month02(),2026,0.43'],
  ['wide', wide(4), '18 19 20 21 22 23 24', '1111110', 'month02(),2026,1.00'],
  ['narrow', narrow(1), '23 24 25 26 27', '22111', 'month01(),2026,1.00'],
  ['narrow', narrow(2), '28 01 02 03 04', '11111', 'monthShort01(),2026,0.20 month02(),2026,0.80'],
  ['narrow', narrow(6), '20 21 22 23 24', '11110', 'month02(),2026,1.00'],
])('heads the days of a %s page (%o)', (_, page, dates, levels, months) => {
  travel('Europe/Berlin', '2026-03-24T00:30')
  const today = getCurrentDate().getTime()
  const days = createDayDateHeader(page, today, t)
  expect(days.map(({ text2 }) => text2).join(' ')).toBe(dates)
  expect(days.map(({ darkenLevel }) => darkenLevel).join('')).toBe(levels)
  expect(
    createMonthYearHeader(page, today, t)
      .map(({ text1, text2, size }) => [text1, text2, size.toFixed(2)].join())
      .join(' '),
  ).toBe(months)
})

const berlin = 'Europe/Berlin'
// Each row gives a name, a zone, the time there, a page, a stay and the expected blocks. Where
// clocks go forward the block is longer than the time played: 01:30 to 03:30 in Berlin is one hour
// but covers two. In the hour that comes twice, the stay ends at 02:15 after the change, yet the
// block runs to 03:00, since the player had already played up to there before the clocks went
// back.
it.each<[string, string, string, TimelinePage, [string, string?], string]>([
  [
    'across midnight',
    berlin,
    '2026-02-20T12:00',
    wide(4),
    ['2026-02-16T22:00', '2026-02-17T02:00'],
    '2 22:00-3 02:00',
  ],
  [
    'from before the page to after it',
    berlin,
    '2026-02-20T12:00',
    wide(3),
    ['2026-02-06T10:00', '2026-02-15T10:00'],
    '0 00:00-7 00:00',
  ],
  [
    'from before the timeline',
    berlin,
    '2026-02-20T12:00',
    narrow(1),
    ['2026-01-20T10:00', '2026-01-24T10:00'],
    '2 00:00-2 10:00',
  ],
  [
    'all before the timeline',
    berlin,
    '2026-02-20T12:00',
    narrow(1),
    ['2026-01-22T10:00', '2026-01-23T10:00'],
    '',
  ],
  ['that goes on', berlin, '2026-02-20T12:00', wide(4), ['2026-02-20T11:15'], '6 11:15-6 12:00'],
  [
    'while the clocks go forward',
    berlin,
    '2026-03-31T12:00',
    wide(4),
    ['2026-03-29T01:30', '2026-03-29T03:30'],
    '4 01:30-4 03:30',
  ],
  [
    'after they went forward',
    berlin,
    '2026-03-31T12:00',
    wide(4),
    ['2026-03-29T20:00', '2026-03-29T23:30'],
    '4 20:00-4 23:30',
  ],
  [
    'to the end of a page with a day of 23 hours',
    berlin,
    '2026-03-29T23:50',
    wide(4),
    ['2026-03-29T23:00'],
    '6 23:00-6 23:50',
  ],
  [
    'while they go back',
    berlin,
    '2026-10-27T12:00',
    wide(4),
    ['2026-10-25T01:30', '2026-10-25T04:30'],
    '4 01:30-4 04:30',
  ],
  [
    'that ends in the hour that comes twice',
    berlin,
    '2026-10-27T12:00',
    wide(4),
    ['2026-10-25T01:30', '2026-10-25T02:15+01:00'],
    '4 01:30-4 03:00',
  ],
  [
    'after they went back',
    berlin,
    '2026-10-27T12:00',
    wide(4),
    ['2026-10-26T20:00', '2026-10-26T21:00'],
    '5 20:00-5 21:00',
  ],
  [
    'late on a day of 25 hours, the last of its page',
    berlin,
    '2026-11-01T12:00',
    wide(3),
    ['2026-10-25T22:00', '2026-10-26T01:00'],
    '6 22:00-7 00:00',
  ],
  [
    'on a day that begins at one',
    'America/Santiago',
    '2026-09-08T12:00',
    wide(4),
    ['2026-09-06T05:00', '2026-09-06T06:00'],
    '4 05:00-4 06:00',
  ],
  [
    'in the first week after a day that ends twice',
    'America/Santiago',
    '2026-04-11T12:00',
    wide(4),
    ['2026-04-05T05:00', '2026-04-05T06:00'],
    '0 05:00-0 06:00',
  ],
  [
    'where the clocks change by half an hour',
    'Australia/Lord_Howe',
    '2026-10-06T12:00',
    wide(4),
    ['2026-10-04T01:00', '2026-10-04T05:00'],
    '4 01:00-4 05:00',
  ],
  [
    'far from Greenwich',
    'Pacific/Auckland',
    '2026-02-20T12:00',
    wide(4),
    ['2026-02-20T00:10', '2026-02-20T01:00'],
    '6 00:10-6 01:00',
  ],
])('shows a stay %s', (_, zone, now, page, stay, blocks) => {
  travel(zone, now)
  // One stay gives at most one block, and none at all if it lies wholly before the timeline, hence
  // the empty string in that row.
  expect(readBlocks(play(page, [stay]))).toBe(blocks)
})

// The first stay touches three days and is told in each of them, cut to that day: up to 23:59 on
// the 17th, the whole of the 18th, and from 0:00 on the 19th. There the second stay joins it,
// which changes the wording to the plural. Days without a block are still narrated, as not played.
it('says for each day from when to when somebody played', () => {
  travel(berlin, '2026-02-20T12:00')
  const { narrationText } = play(
    narrow(6),
    [
      ['2026-02-17T22:05', '2026-02-19T02:00'],
      ['2026-02-19T09:00', '2026-02-19T10:30'],
    ],
    t,
  )
  // Weekdays and months count from 0 as `Date` does, so 1 is a Monday and `month01` is February.
  const day = (weekday: number, date: number) =>
    `onDayOfMonthYear(day${weekday}(),${date},monthYear(month01(),2026))`
  expect(narrationText).toEqual([
    `timeline() . didNotPlay(Ada,${day(1, 16)})`,
    `timeline() . timeblock() . played(Ada,fromTo(timeFormat(22,5),timeFormat(23,59)),${day(2, 17)})`,
    `timeline() . timeblock() . played(Ada,fromTo(timeFormat(0,0),timeFormat(23,59)),${day(3, 18)})`,
    `timeline() . timeblocks() . played(Ada,and(fromTo(timeFormat(0,0),timeFormat(2,0)),fromTo(timeFormat(9,0),timeFormat(10,30))),${day(4, 19)})`,
    `timeline() . didNotPlay(Ada,${day(5, 20)})`,
  ])
})

// All logins are equal, so the order among those who played can only come from `lastSeenTime`;
// Alike and Early tie at 10 and are settled by name. Me leads without any session, and Stranger is
// left out in spite of one, not being a member. Émile stands before Zoe because names are compared
// by locale, not by character code.
it('puts the player first, then who played last, then the others by name', () => {
  const sessions = ['Late', 'Early', 'Alike', 'Stranger'].map((userZuid) => ({
    userZuid,
    login: 1,
    logout: 2,
  }))
  const members = [
    member('Zoe'),
    member('Émile'),
    member('Early', { lastSeenTime: 10 }),
    member('Late', { lastSeenTime: 20 }),
    member('Alike', { lastSeenTime: 10 }),
    member('Stranger', { role: VantalPlayerRoleEnum.NONMEMBER }),
    member('Me', { lastSeenTime: 0 }),
  ]
  const order = (limit: number) =>
    getTimelineMembers(members, groupSessionsByPlayerZuid(sessions), 'Me', limit)
      .map(({ gamerTag }) => gamerTag)
      .join(' ')
  // The limit is applied after sorting, so a short list keeps the top of the order and not the
  // first members of the input.
  expect(order(300)).toBe('Me Late Alike Early Émile Zoe')
  expect(order(2)).toBe('Me Late')
})
