import type { TranslateKey } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { VantalPlayerRoleEnum, type VantalPlayer, type VantalSession } from '@vanilla/engine'
import { createBlockPlacer, getDaysOfPage, type TimelineBlock, type TimelinePage } from './days'
import { nameDay } from './headers'

export const TOTAL_BLOCK_IN_ONE_SEGMENT = 24 * 60

/** One player's lane on a page of the timeline. */
export interface TimelinePlayerData {
  gamerZuid: string
  gamerTag: string
  gamerIcon: string | null | undefined
  gamerOnline: boolean
  gamerOptedIn: boolean
  /** For each day of the page; empty while nobody listens. */
  narrationText: readonly string[]
  blocks: readonly TimelineBlock[]
}

type Sessions = ReadonlyMap<string, readonly VantalSession[]>

/** Each player's stays, the earliest first. */
export function groupSessionsByPlayerZuid(sessions: ArrayLike<VantalSession>): Sessions {
  const groups = new Map<string, VantalSession[]>()
  for (const session of Array.from(sessions).sort((a, b) => a.login - b.login)) {
    const group = groups.get(session.userZuid)
    if (group) group.push(session)
    else groups.set(session.userZuid, [session])
  }
  return groups
}

/**
 * Who has a lane, from the top: the player themself, then those who have played, the latest first,
 * and then everybody else by name.
 */
export function getTimelineMembers(
  players: ArrayLike<VantalPlayer>,
  sessions: Sessions,
  userZuid: string,
  limit: number,
): VantalPlayer[] {
  const rankOf = ({ zuid }: VantalPlayer) => {
    if (zuid === userZuid) return 0
    return sessions.has(zuid) ? 1 : 2
  }
  return Array.from(players)
    .filter(({ role }) => role !== VantalPlayerRoleEnum.NONMEMBER)
    .map((member) => ({ member, rank: rankOf(member) }))
    .sort(
      (a, b) =>
        a.rank - b.rank ||
        (a.rank === 1 && b.member.lastSeenTime - a.member.lastSeenTime) ||
        a.member.gamerTag.localeCompare(b.member.gamerTag),
    )
    .slice(0, limit)
    .map(({ member }) => member)
}

/** The lanes of a page in the order of the members. Without `t` they come without words. */
export function createPlayData(
  page: TimelinePage,
  today: number,
  members: readonly VantalPlayer[],
  sessions: Sessions,
  t?: TranslateKey,
): TimelinePlayerData[] {
  const now = Date.now()
  const placeBlock = createBlockPlacer(page, today)
  const days = t && getDaysOfPage(page, today).map((day) => nameDay(t, day))

  return members.map(({ zuid, gamerTag, gamerIcon, isOnline, hasOptedIn }) => {
    const blocks: TimelineBlock[] = []
    for (const { login, logout } of sessions.get(zuid) ?? []) {
      // Whoever still plays has no time of leaving yet.
      const block = placeBlock(login * 1000, logout < login ? now : logout * 1000)
      if (block) blocks.push(block)
    }
    return {
      gamerZuid: zuid,
      gamerTag,
      gamerIcon,
      gamerOnline: isOnline,
      gamerOptedIn: hasOptedIn,
      narrationText:
        days && t ? days.map((day, column) => describeDay(t, gamerTag, day, blocks, column)) : [],
      blocks,
    }
  })
}

/** Says from when to when somebody played on a day. */
function describeDay(
  t: TranslateKey,
  gamerTag: string,
  day: string,
  blocks: readonly TimelineBlock[],
  column: number,
): string {
  const first = column * TOTAL_BLOCK_IN_ONE_SEGMENT
  const last = first + TOTAL_BLOCK_IN_ONE_SEGMENT - 1
  const nameTime = (minute: number) => {
    const minuteOfDay = Math.min(Math.max(minute, first), last) - first
    return t('.timeFormat', [
      String(Math.floor(minuteOfDay / 60)),
      String(Math.floor(minuteOfDay % 60)),
    ])
  }
  const times = blocks
    .filter(({ start, size }) => start < last && start + size > first)
    .map(({ start, size }) => t('.fromTo', [nameTime(start), nameTime(start + size)]))

  if (times.length === 0) return joinNarration(t('.timeline'), t('.didNotPlay', [gamerTag, day]))
  return joinNarration(
    t('.timeline'),
    t(times.length > 1 ? '.timeblocks' : '.timeblock'),
    t('.played', [gamerTag, times.reduce((list, time) => t('.and', [list, time])), day]),
  )
}
