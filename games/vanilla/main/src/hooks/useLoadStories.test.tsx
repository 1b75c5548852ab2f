// @vitest-environment jsdom
import { OverrideRouteIsActive } from '@pallix/router'
import { leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import {
  FetchStatus,
  optInState,
  VANTAL_ACTIONS_FACET,
  VANTAL_DATA_FACET,
  VANTAL_SESSIONS_FACET,
  VANTAL_STORIES_PLAYERS_FACET,
  VANTAL_STORIES_POSTS_FACET,
  VANTAL_STORIES_SETTINGS_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { gameFacets } from '../../../engine/src/testing/GameFacets'
import { useLoadStories } from './useLoadStories'

afterEach(leave)

const { Success, InProgress } = FetchStatus

it('loads once the server is known, and again only when the game has forgotten it', () => {
  const calls: string[] = []
  // Whatever action is read becomes a function that notes its own name, so `calls` shows which
  // actions ran and in which order, without their arguments.
  const actions = new Proxy({}, { get: (_, name) => () => void calls.push(String(name)) })
  const { Game, send } = gameFacets({
    [VANTAL_ACTIONS_FACET]: actions,
    [VANTAL_DATA_FACET]: { isVantalWorldValid: false },
    [VANTAL_STORIES_PLAYERS_FACET]: {
      fetchMembersStatus: Success,
      fetchOnlineMembersStatus: InProgress,
    },
    [VANTAL_STORIES_POSTS_FACET]: { storiesStatus: Success, eventsStatus: InProgress },
    [VANTAL_SESSIONS_FACET]: { fetchSessionStatus: Success },
    [VANTAL_STORIES_SETTINGS_FACET]: { playerOptIn: optInState.OptedIn },
  })
  const isActive = createFacet({ initialValue: true })
  const Screen = () => {
    useLoadStories()
    return null
  }
  show(
    <Game>
      <OverrideRouteIsActive value={isActive}>
        <Screen />
      </OverrideRouteIsActive>
    </Game>,
  )
  // The screen is active, but the world is not valid yet, so the hook returns before it marks the
  // server as loaded.
  expect(calls).toEqual([])
  const find = (isVantalWorldValid: boolean) => send(VANTAL_DATA_FACET, { isVantalWorldValid })
  // What is on its way is not asked for again.
  const loads = [
    'clearStoryFeedStatus',
    'fetchStories',
    'clearFetchSessionsStatus',
    'fetchSessions',
  ]
  // Members and events are left out because one of their statuses is InProgress; stories and
  // sessions are at Success and are fetched afresh.
  find(true)
  expect(calls).toEqual(loads)

  // Coming back runs the effect again, but the server is still marked as loaded.
  isActive.set(false)
  isActive.set(true)
  expect(calls).toEqual(loads)

  // Another screen names another server, and leaves the settings of that one.
  isActive.set(false)
  // An invalid world makes the hook forget the server even while the screen is inactive. The valid
  // one after it loads nothing until the screen is in front.
  find(false)
  find(true)
  expect(calls).toEqual(loads)
  isActive.set(true)
  // The settings come along this time, as the last request for them no longer matches the server's
  // id.
  expect(calls).toEqual([...loads, ...loads, 'clearSettingsStatus', 'fetchSettings'])
})
