export const DAY_TO_MS = 86_400_000
export const HOUR_TO_MS = 3_600_000
const MINUTE_TO_MS = 60_000

/** How far back the timeline goes, today included. */
export const TOTAL_DAYS = 28

/** A part of the timeline: some days beside each other, the latest on the right. */
export interface TimelinePage {
  /** From 1, which is the oldest; the last page ends today. */
  currentPage: number
  totalPages: number
  daysPerPage: number
}

/**
 * Today at 13:00. Whole days of 24 hours counted from there always end on the day that is meant, also
 * where a day in between has 23 hours or 25.
 */
export function getCurrentDate(): Date {
  const date = new Date()
  date.setHours(13, 0, 0, 0)
  return date
}

/** How many days ago the day in a column was. */
export const getDaysAgo = (page: TimelinePage, column: number): number =>
  page.daysPerPage * (page.totalPages - page.currentPage) + page.daysPerPage - 1 - column

export const getDay = (today: number, daysAgo: number): Date =>
  new Date(today - daysAgo * DAY_TO_MS)

/** The days of a page, from the left. */
export const getDaysOfPage = (page: TimelinePage, today: number): Date[] =>
  Array.from({ length: page.daysPerPage }, (_, column) => getDay(today, getDaysAgo(page, column)))

export interface DayLightSavings {
  /** By how many minutes the clocks went back; less than 0 where they went forward. */
  dayLightSavingsOffset: number
  /** The change is so many days of 24 hours, and then so many hours, after the start. */
  dayLightSavingsSegment: number
  dayLightSavingsHour: number
}

/** Finds the first hour, from a midnight on, at which the clocks change. */
export function getDayLightSavingsOffset(start: Date, days: number): DayLightSavings {
  const offsetAt = (hours: number) =>
    new Date(start.getTime() + hours * HOUR_TO_MS).getTimezoneOffset()

  // From the hour before: where the clocks change at midnight, the first day begins with it.
  let before = offsetAt(-1)
  for (let hour = 0; hour <= days * 24; hour++) {
    const offset = offsetAt(hour)
    if (offset !== before)
      return {
        dayLightSavingsOffset: offset - before,
        dayLightSavingsSegment: Math.floor(hour / 24),
        dayLightSavingsHour: hour % 24,
      }
    before = offset
  }
  return { dayLightSavingsOffset: 0, dayLightSavingsSegment: -1, dayLightSavingsHour: 0 }
}

export interface TimelineBlock {
  /** Minutes from the page's left edge, by the clock on the wall: each day has 1440 of them. */
  start: number
  size: number
}

/**
 * Gives the function that places a stay on a page, both in milliseconds since the epoch. There is no
 * block where nothing of the stay is on the page.
 */
export function createBlockPlacer(page: TimelinePage, today: number) {
  const [firstDay] = getDaysOfPage(page, today)
  const leftEdge = firstDay.setHours(0, 0, 0, 0)
  const windowStart = getDay(today, TOTAL_DAYS - 1).setHours(0, 0, 0, 0)
  const start = Math.max(leftEdge, windowStart)
  const end = getDay(today, getDaysAgo(page, page.daysPerPage - 1)).setHours(24, 0, 0, 0) - 1

  const change = getDayLightSavingsOffset(new Date(leftEdge), page.daysPerPage)
  const changeTime =
    leftEdge + change.dayLightSavingsSegment * DAY_TO_MS + change.dayLightSavingsHour * HOUR_TO_MS
  const toMinutes = (time: number) => (time - leftEdge) / MINUTE_TO_MS
  const toClock = (time: number) =>
    toMinutes(time) - (time >= changeTime ? change.dayLightSavingsOffset : 0)

  return (login: number, logout: number): TimelineBlock | undefined => {
    const from = Math.max(login, start)
    const to = Math.min(logout, end)
    if (to <= from) return undefined

    const isAcrossChange = from < changeTime && to >= changeTime
    // Clocks that have just gone back show a time that the player has already played through.
    const clockEnd = isAcrossChange ? Math.max(toClock(to), toMinutes(changeTime)) : toClock(to)
    const clockStart = toClock(from)
    return { start: clockStart, size: clockEnd - clockStart }
  }
}
