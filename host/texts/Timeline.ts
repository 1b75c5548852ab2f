/**
 * Builds the texts of the play-time timeline, partly by generating keys from the lists of month
 * and day names and partly from fixed entries. One helper turns a list into key and text pairs,
 * and the export spreads its results for the full and the short names into one map. The position
 * of a name becomes the number in its key, so the order of this list matters: January is 00 and
 * December is 11, the zero-based count of JavaScript's getMonth. Translating a name changes its
 * short form too, since that is cut from it.
 */
const months = [
  'January',
  'February',
  'March',
  'April',
  'May',
  'June',
  'July',
  'August',
  'September',
  'October',
  'November',
  'December',
]
/**
 * Sunday comes first, which gives it index 0 as in JavaScript's getDay; starting the list with
 * Monday would shift the name behind each day key.
 */
const days = ['Sunday', 'Monday', 'Tuesday', 'Wednesday', 'Thursday', 'Friday', 'Saturday']

/**
 * Pairs each name with a key made from its index, then joins the pairs into an object. Without a
 * length, slice(0, undefined) keeps the whole name; with 3, 'September' becomes 'Sep' and 'May'
 * stays as it is. The key function must return a different result for each index, because
 * Object.fromEntries lets a later pair replace an earlier one with the same key.
 */
const nameAll = (names: string[], key: (index: number) => string, length?: number) =>
  Object.fromEntries(
    names.map((name, index) => [`hbui.Timeline.${key(index)}`, name.slice(0, length)]),
  )
/**
 * Pads to two digits, so 0 becomes '00' and 11 stays '11'. Code that looks up a month has to pad
 * in the same way, since 'month0' is not among the keys.
 */
const twoDigits = (index: number) => String(index).padStart(2, '0')

/**
 * The four spreads add month00 to month11, monthShort00 to monthShort11, day0 to day6 and
 * dayShort0 to dayShort6; the day keys are not padded. For example, index 1 gives 'February' under
 * month01, 'Feb' under monthShort01, 'Monday' under day1 and 'Mon' under dayShort1. These keys
 * don't appear in full anywhere here, so a text search for 'monthShort01' won't find them. A fixed
 * entry below with the same key would replace a generated one, because later properties win.
 */
export default {
  ...nameAll(months, (index) => `month${twoDigits(index)}`),
  ...nameAll(months, (index) => `monthShort${twoDigits(index)}`, 3),
  ...nameAll(days, (index) => `day${index}`),
  ...nameAll(days, (index) => `dayShort${index}`, 3),

  'hbui.Timeline.monthYear': '%1 %2',
  'hbui.Timeline.monthAndTheYear': 'Month and year',
  'hbui.Timeline.dayAndDate': '%1 %2',
  'hbui.Timeline.dayOfTheWeek': 'Day of the week',
  'hbui.Timeline.date': 'Date',
  'hbui.Timeline.enumeration': '%1 of %2',
  'hbui.Timeline.onDayOfMonthYear': '%1, %2 %3',

  'hbui.Timeline.timeline': 'Timeline',
  'hbui.Timeline.timeblock': 'Time played',
  'hbui.Timeline.timeblocks': 'Times played',
  'hbui.Timeline.played': '%1 played %2 on %3',
  'hbui.Timeline.didNotPlay': '%1 did not play on %2',
  'hbui.Timeline.fromTo': 'from %1 to %2',
  'hbui.Timeline.timeFormat': '%1 hours %2',
  'hbui.Timeline.and': '%1 and %2',

  'hbui.PlayerTag.viewProfile': 'View profile',
  'hbui.PlayerTag.role': 'Button',
  'hbui.PlayerTag.hint': 'Opens the profile',
}
