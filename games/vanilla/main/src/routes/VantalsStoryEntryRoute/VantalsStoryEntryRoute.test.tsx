// @vitest-environment jsdom
import { ModalManager } from '@pallix/modal-manager'
import {
  DEFAULT_ROUTING_API,
  DEFAULT_ROUTING_STATE,
  OverrideRouteIsActive,
  paramsContext,
  RouterProvider,
} from '@pallix/router'
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet, createStaticFacet } from '@pallix/vessa'
import {
  FetchStatus,
  optInState,
  PRIVACY_AND_ONLINE_SAFETY_FACET,
  VANTAL_ACTIONS_FACET,
  VANTAL_DATA_FACET,
  VANTAL_STORIES_SETTINGS_FACET,
} from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { VantalsStoryEntryRoute } from '.'

afterEach(leave)

const { OptedIn, OptedOut, None } = optInState

/** The entry to server 7, in a game that still holds the settings of another one. */
function enter(mayReadStories = true) {
  const log: string[] = []
  // Writes a call down as its name and argument, so that init with "7" becomes "init 7".
  const note = (name: string) => (argument?: string) => void log.push([name, argument].join(' '))
  // Success and two consents are already there at the start. A route that trusted them would go on
  // before server 7 has answered.
  const settings = {
    currentFetchState: FetchStatus.Success,
    playerOptIn: OptedIn,
    vantalOptIn: OptedIn,
  }
  const { Game, send } = gameFacets({
    [VANTAL_ACTIONS_FACET]: {
      init: note('init'),
      // Resets the status but keeps the two consents, which the route still reads after clearing.
      // The call is not logged, so the expected lists leave it out.
      clearSettingsStatus: () => (settings.currentFetchState = FetchStatus.Idle),
      fetchSettings: note('fetch'),
    },
    [VANTAL_DATA_FACET]: { isFetchingVantalWorld: true, isVantalWorldValid: false },
    [VANTAL_STORIES_SETTINGS_FACET]: settings,
    [PRIVACY_AND_ONLINE_SAFETY_FACET]: {
      getClubCheckResult: mayReadStories,
      getMultiplayerCheckResult: true,
    },
  })
  const isActive = createFacet({ initialValue: true })
  const api = { ...DEFAULT_ROUTING_API, replace: note('go on to') }
  const page = show(
    <Game>
      <ModalManager>
        <RouterProvider state={createStaticFacet(DEFAULT_ROUTING_STATE)} api={api}>
          <paramsContext.Provider value={createStaticFacet({ tab: 'timeline', vantalId: '7' })}>
            <OverrideRouteIsActive value={isActive}>
              <VantalsStoryEntryRoute />
            </OverrideRouteIsActive>
          </paramsContext.Provider>
        </RouterProvider>
      </ModalManager>
    </Game>,
  )
  const findServer = () =>
    send(VANTAL_DATA_FACET, { isFetchingVantalWorld: false, isVantalWorldValid: true })
  // Plays the reply to a fetch: the status is Success again and the consents are those of server
  // 7.
  const answer = (playerOptIn: optInState, vantalOptIn: optInState) => {
    Object.assign(settings, { currentFetchState: FetchStatus.Success, playerOptIn, vantalOptIn })
    send(VANTAL_STORIES_SETTINGS_FACET, settings)
  }
  // Reading the log also empties it, so each expectation sees just what has happened since the
  // last one.
  return { page, isActive, findServer, answer, told: () => log.splice(0) }
}

// The third row has neither consent and still leads to the question: the player's own choice is
// looked at before the owner's. The last row has both consents and fails on the club check alone.
it.each([
  ['the stories', OptedIn, OptedIn, true, 'go on to /vantals-stories/timeline/7'],
  ['the question', OptedOut, OptedIn, true, 'go on to /vantals-story-opt-in/defaultPane/7'],
  ['the question', None, None, true, 'go on to /vantals-story-opt-in/defaultPane/7'],
  ['a notice about the owner', OptedIn, None, true, 'VantalsStories.OptInNoticeModal'],
  ['a notice about permissions', OptedIn, OptedIn, false, 'PrivacyAndOnlineSafetyModal'],
])('leads to %s (%i, %i, %s)', async (_, player, owner, mayReadStories, expected) => {
  const { page, findServer, answer, told } = enter(mayReadStories)
  expect(told()).toEqual(['init 7'])
  findServer()
  expect(told()).toEqual(['fetch 7'])
  answer(player, owner)
  await settle()
  // The first new log entry is compared, or the text of the page if there is none. Going on writes
  // to the log; a dialog only shows up as text.
  expect([...told(), page.textContent][0]).toContain(expected)
})

it('begins anew when another screen has been in front', () => {
  const { isActive, findServer, answer, told } = enter()
  // The route falls back to its first step here, so the server and the answer that arrive next
  // move nothing.
  isActive.set(false)
  findServer()
  answer(OptedIn, OptedIn)
  expect(told()).toEqual(['init 7'])
  isActive.set(true)
  // The server is already known, so init and fetch follow each other at once. There is no "go on
  // to", because clearing the status has made the old answer useless.
  expect(told()).toEqual(['init 7', 'fetch 7'])
})
