const MINUTE = 60 * 1000
const HOUR = 60 * MINUTE
const DAY = 24 * HOUR

const EPOCH_START = 0
/** Later dates stand for no end: many systems can count no further. */
const MAX_DATE = Date.parse('2038-01-19T03:14:07Z')

/** A ban with an end is a suspension, also when the end has passed and the game has yet to lift it. */
export function checkIsTemporaryBan(expiration?: string | null): boolean {
  if (!expiration || expiration === 'Indefinite') return false
  // What is no date compares as false.
  const end = Date.parse(expiration)
  return end >= EPOCH_START && end <= MAX_DATE
}

export interface TimeRemaining {
  days: string
  hours: string
  minutes: string
}

/** Whole minutes, and nothing once the end has passed. */
export function calculateTimeRemaining(endDate: string): TimeRemaining {
  const difference = Math.max(0, Date.parse(endDate) - Date.now())
  return {
    days: String(Math.floor(difference / DAY)),
    hours: String(Math.floor((difference % DAY) / HOUR)),
    minutes: String(Math.floor((difference % HOUR) / MINUTE)),
  }
}
