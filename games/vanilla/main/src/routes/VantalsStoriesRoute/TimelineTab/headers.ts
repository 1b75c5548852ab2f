import type { TranslateKey } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { getDaysAgo, getDaysOfPage, TOTAL_DAYS, type TimelinePage } from './days'

/** 0 for today, 2 for days of which nothing is known. */
export type DarkenLevel = 0 | 1 | 2

export interface HeaderSegmentData {
  text1: string
  text2: string
  narrationText: string
  darkenLevel: DarkenLevel
  /** The part of the row's width. */
  size: number
}

const MONTHS = [
  '.month00',
  '.month01',
  '.month02',
  '.month03',
  '.month04',
  '.month05',
  '.month06',
  '.month07',
  '.month08',
  '.month09',
  '.month10',
  '.month11',
]
const MONTHS_SHORT = [
  '.monthShort00',
  '.monthShort01',
  '.monthShort02',
  '.monthShort03',
  '.monthShort04',
  '.monthShort05',
  '.monthShort06',
  '.monthShort07',
  '.monthShort08',
  '.monthShort09',
  '.monthShort10',
  '.monthShort11',
]
const DAYS = ['.day0', '.day1', '.day2', '.day3', '.day4', '.day5', '.day6']
const DAYS_SHORT = [
  '.dayShort0',
  '.dayShort1',
  '.dayShort2',
  '.dayShort3',
  '.dayShort4',
  '.dayShort5',
  '.dayShort6',
]

const nameMonthAndYear = (t: TranslateKey, day: Date) =>
  t('.monthYear', [t(MONTHS[day.getMonth()]), String(day.getFullYear())])

/** A day in full, as it is spoken within a sentence. */
export const nameDay = (t: TranslateKey, day: Date) =>
  t('.onDayOfMonthYear', [t(DAYS[day.getDay()]), String(day.getDate()), nameMonthAndYear(t, day)])

/** One cell for each month of the page, as wide as its days. */
export function createMonthYearHeader(
  page: TimelinePage,
  today: number,
  t: TranslateKey,
): HeaderSegmentData[] {
  const months: Date[][] = []
  for (const day of getDaysOfPage(page, today)) {
    const days = months[months.length - 1]
    if (days?.[0].getMonth() === day.getMonth()) days.push(day)
    else months.push([day])
  }
  return months.map((days) => ({
    // Over a single day there is no room for more.
    text1: t((days.length > 1 ? MONTHS : MONTHS_SHORT)[days[0].getMonth()]),
    text2: String(days[0].getFullYear()),
    narrationText: joinNarration(nameMonthAndYear(t, days[0]), t('.date'), t('.monthAndTheYear')),
    darkenLevel: 1,
    size: days.length / page.daysPerPage,
  }))
}

/** One cell for each day. */
export const createDayDateHeader = (
  page: TimelinePage,
  today: number,
  t: TranslateKey,
): HeaderSegmentData[] =>
  getDaysOfPage(page, today).map((day, column) => ({
    text1: t(DAYS_SHORT[day.getDay()]),
    text2: String(day.getDate()).padStart(2, '0'),
    narrationText: joinNarration(
      t('.dayAndDate', [t(DAYS[day.getDay()]), String(day.getDate())]),
      t('.date'),
      t('.dayOfTheWeek'),
      t('.enumeration', [String(column + 1), String(page.daysPerPage)]),
    ),
    darkenLevel: getDarkenLevel(getDaysAgo(page, column)),
    size: 1 / page.daysPerPage,
  }))

function getDarkenLevel(daysAgo: number): DarkenLevel {
  if (daysAgo === 0) return 0
  return daysAgo < TOTAL_DAYS ? 1 : 2
}
