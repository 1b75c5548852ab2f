// @vitest-environment jsdom
import { OverrideRouteIsActive, paramsContext } from '@pallix/router'
import { gameFacets, leave, show } from '@pallix/testing'
import { createFacet, createStaticFacet, useFacetEffect, useSharedFacet } from '@pallix/vessa'
import {
  FetchStatus,
  VANTAL_ACTIONS_FACET,
  VANTAL_DATA_FACET,
  VANTAL_SESSIONS_FACET,
  VANTAL_STORIES_PLAYERS_FACET,
  VANTAL_STORIES_POSTS_FACET,
  vantalActionsFacet,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { useInitialiseVantal, useInitializeVantalFacets, useLoadStories } from '.'

afterEach(leave)

const { Success, InProgress } = FetchStatus

it('asks for a server’s stories once, and again after another screen has named another server', () => {
  // The calls to the game in the order they came, each as the method's name and its first
  // argument.
  const calls: string[] = []
  // Answers to whatever method name is read, so no list of actions is needed here. Without an
  // argument the join leaves a space at the end, which `trim` removes: "fetchStories " becomes
  // "fetchStories".
  const actions = new Proxy(
    {},
    { get: (_, name) => (id?: string) => void calls.push([name, id].join(' ').trim()) },
  )
  const { Game, send } = gameFacets({
    [VANTAL_ACTIONS_FACET]: actions,
    [VANTAL_DATA_FACET]: { isVantalWorldValid: false },
    [VANTAL_STORIES_PLAYERS_FACET]: {
      fetchMembersStatus: Success,
      fetchOnlineMembersStatus: InProgress,
    },
    [VANTAL_STORIES_POSTS_FACET]: { storiesStatus: Success, eventsStatus: InProgress },
    [VANTAL_SESSIONS_FACET]: { fetchSessionStatus: Success },
  })
  // Both screens stay mounted throughout; these two facets alone decide which of them is active.
  const isInFront = createFacet({ initialValue: true })
  const isBehind = createFacet({ initialValue: false })
  const settingsParams = createFacet({ initialValue: { vantalId: '7' } })

  // Stands for a part of the screen that asks for something in an ordinary effect, so that its
  // place after `init` can be checked.
  function Part() {
    useFacetEffect(
      (actions) => actions.clearEventsStatus(),
      [],
      [useSharedFacet(vantalActionsFacet)],
    )
    return null
  }
  function Stories() {
    useInitializeVantalFacets(createStaticFacet('7'))
    useLoadStories()
    return <Part />
  }
  function Settings() {
    useInitialiseVantal()
    return null
  }
  show(
    <Game>
      <paramsContext.Provider value={createStaticFacet({ vantalId: '7' })}>
        <OverrideRouteIsActive value={isInFront}>
          <Stories />
        </OverrideRouteIsActive>
      </paramsContext.Provider>
      <paramsContext.Provider value={settingsParams}>
        <OverrideRouteIsActive value={isBehind}>
          <Settings />
        </OverrideRouteIsActive>
      </paramsContext.Provider>
    </Game>,
  )
  // Empties the record as it reads it, so each expectation sees only what came since the one
  // before.
  const told = () => calls.splice(0)
  const openSettingsOf = (vantalId: string) => {
    // The id changes while neither screen is active, so the settings screen first wakes with the
    // new id in place.
    isInFront.set(false)
    settingsParams.set({ vantalId })
    isBehind.set(true)
  }
  const goBack = () => {
    isBehind.set(false)
    isInFront.set(true)
  }
  const settingsOf = (vantalId: string) => ['clearSettingsStatus', `fetchSettings ${vantalId}`]
  // What is on its way is not asked for again.
  const stories = [
    ...['clearStoryFeedStatus', 'fetchStories'],
    ...['clearFetchSessionsStatus', 'fetchSessions'],
  ]

  // Before any part of the screen asks for something.
  expect(told()).toEqual(['init 7', 'clearEventsStatus'])
  // The test holds this back until here, to show that only naming the server happens before the
  // world is valid.
  send(VANTAL_DATA_FACET, { isVantalWorldValid: true })
  expect(told()).toEqual([...stories, ...settingsOf('7')])

  // The same server, and yet its settings are fetched again: this screen has no request of its own
  // so far, and one made by another screen doesn't count as its own.
  openSettingsOf('7')
  expect(told()).toEqual(['clearSettingsStatus', 'init 7', 'fetchSettings 7'])
  goBack()
  expect(told()).toEqual([])

  // Here the id decides: the last request was for 7, the route now says 8.
  openSettingsOf('8')
  expect(told()).toEqual(['clearSettingsStatus', 'init 8', 'fetchSettings 8'])
  goBack()
  expect(told()).toEqual(['init 7', ...stories, ...settingsOf('7')])
})
