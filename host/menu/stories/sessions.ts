import type { VantalPlayer, VantalSession } from '@vanilla/engine'

const DAYS = 28
const HOUR = 60 * 60

/**
 * Who was on the server in the last four weeks. Everybody has a rhythm of their own, and some play
 * past midnight. The first who is online has not left yet, and one stayed for more than a day.
 */
export function sessionsOf(members: readonly VantalPlayer[], now = new Date()): VantalSession[] {
  /** In local time, so that days on which the clocks change have their evenings too. */
  const at = (daysAgo: number, hour: number) =>
    new Date(now.getFullYear(), now.getMonth(), now.getDate() - daysAgo, hour).getTime() / 1000

  const players = members.filter(({ lastSeenTime }) => lastSeenTime > 0)
  const sessions = players.flatMap(({ zuid: userZuid }, index) =>
    Array.from({ length: DAYS }, (_, daysAgo) => {
      const begin = 8 + ((index * 5 + daysAgo) % 16)
      const hours = 1 + ((index + daysAgo) % 4)
      return { userZuid, login: at(daysAgo, begin), logout: at(daysAgo, begin + hours) }
    }).filter(
      ({ logout }, daysAgo) =>
        (daysAgo + index) % (2 + (index % 5)) === 0 && logout * 1000 < now.getTime(),
    ),
  )

  const camper = players[players.length - 1]
  const present = players.find(({ isOnline }) => isOnline)
  return [
    ...sessions,
    ...(camper ? [{ userZuid: camper.zuid, login: at(9, 7), logout: at(8, 16) }] : []),
    ...(present ? [{ userZuid: present.zuid, login: now.getTime() / 1000 - HOUR, logout: 0 }] : []),
  ]
}
