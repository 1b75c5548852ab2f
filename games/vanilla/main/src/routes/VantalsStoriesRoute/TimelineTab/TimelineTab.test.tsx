// @vitest-environment jsdom
import { DEVICE_INFORMATION_FACET } from '@pallix/engine'
import { click, gameFacets, leave, show } from '@pallix/testing'
import {
  FetchStatus,
  VANTAL_ACTIONS_FACET,
  VANTAL_SESSIONS_FACET,
  VANTAL_STORIES_SETTINGS_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { TimelineTab } from '.'

// The chart is replaced by a plain word, so a test can tell that the tab chose it without
// supplying the data the real one draws.
vi.mock('./PlayerTimeline', () => ({ PlayerTimeline: () => 'chart' }))
afterEach(leave)

const { FetchFailed, InProgress, RateLimit, Success } = FetchStatus

interface Situation {
  isOnline?: boolean
  settings?: FetchStatus
  isOn?: boolean
  fetched?: FetchStatus
  sessions?: object[]
}

/**
 * The defaults describe the case in which the chart appears, and a test names only what differs.
 * One empty object is enough as a session, because the tab looks only at how many there are.
 * `calls` keeps the order in which the actions were asked for.
 */
function open({
  isOnline = true,
  settings = Success,
  isOn = true,
  fetched = Success,
  sessions = [{}],
}: Situation) {
  const calls: string[] = []
  const { Game } = gameFacets({
    [DEVICE_INFORMATION_FACET]: { isOnline },
    [VANTAL_STORIES_SETTINGS_FACET]: { currentFetchState: settings, vantalTimelineStatus: isOn },
    [VANTAL_SESSIONS_FACET]: { sessions, fetchSessionStatus: fetched },
    [VANTAL_ACTIONS_FACET]: {
      fetchSettings: () => calls.push('settings'),
      fetchSessions: () => calls.push('sessions'),
    },
  })
  const stage = show(
    <Game>
      <TimelineTab />
    </Game>,
  )
  return { stage, calls }
}

// The last two rows check precedence: a failure wins over a timeline that is off, and being
// offline wins over a failure. The second row has no sessions yet, but still gets the chart
// because the fetch is in progress.
it.each<[Situation, shown: string]>([
  [{}, 'chart'],
  [{ fetched: InProgress, sessions: [] }, 'chart'],
  [{ sessions: [] }, 'timelineEmpty.title'],
  [{ isOn: false, sessions: [] }, 'timelineOff.title'],
  [{ isOn: false, fetched: RateLimit }, 'messages.titleWithArg'],
  [{ isOnline: false, fetched: RateLimit }, 'messages.noInternetBody'],
])('with %o it shows %s', (situation, shown) => {
  expect(open(situation).stage.textContent).toContain(shown)
})

// Only what failed is fetched again; where both failed, the settings come first.
it.each<[Situation, asked: string[]]>([
  [{ settings: FetchFailed }, ['settings']],
  [{ fetched: FetchFailed }, ['sessions']],
  [{ settings: FetchFailed, fetched: FetchFailed }, ['settings', 'sessions']],
])('with %o it asks again for %o', (situation, asked) => {
  const { stage, calls } = open(situation)
  click(stage.querySelector('[data-focusable-id]')!)
  expect(calls).toEqual(asked)
})
