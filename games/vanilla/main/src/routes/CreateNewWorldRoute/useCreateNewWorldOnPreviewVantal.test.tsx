// @vitest-environment jsdom
import { apiContext, OverrideRouteIsActive } from '@pallix/router'
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  CREATE_NEW_WORLD_FACET,
  CREATE_PREVIEW_VANTAL_FACET,
  TELEMETRY_FACET,
  UNPAIRED_VANTALS_LIST_FACET,
  USER_ACCOUNT_FACET,
  VANTALS_LIST_FACET,
  VantalsListState,
} from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { afterEach, expect, it } from 'vitest'
import {
  CreateNewWorldOnPreviewVantalState as State,
  useCreateNewWorldOnPreviewVantal,
  type PreviewVantalCreation,
} from './useCreateNewWorldOnPreviewVantal'

// Runs after each test, so that no screen of one test is still there when the next calls begin.
afterEach(leave)

/**
 * Each id becomes a world that the player owns, initialized and not expired: list(Idle, 7, 8)
 * holds two, list(Error) none.
 */
const list = (state: VantalsListState, ...ids: number[]) => ({
  state,
  vantals: ids.map((id) => ({ isOwner: true, world: { id, isInitialized: true, expired: false } })),
})
/**
 * In this file Error is the list state and hides the global constructor of that name.
 */
const { Idle, Loading, Error } = VantalsListState

/** Lets a flow take its next steps. */
const steps = () => new Promise((resolve) => setTimeout(resolve))

/** `log` tells what the game was made to do, and where the player was sent. */
async function begin({ servers = list(Idle), subscriptions = list(Idle), isSignedIn = true } = {}) {
  // Game calls and pushes share one array, so the expectations also fix the order between them.
  const log: string[] = []
  // The flag starts out false. The hook has to raise it through beginHostedCreation, or
  // createWorld would not get as far as 'create on new'.
  const creation = {
    inWorldCreation: false,
    createOnVantals: () => log.push('check account'),
    createWorldOnPreviewVantal: (id: string) => log.push(`create on ${id}`),
  }
  const previewVantal = {
    createPreviewVantalFromSubscriptionTaskState: FacetTaskState.IDLE,
    createPreviewVantalFromSubscriptionId: (id: string) => log.push(`make from ${id}`),
    activateNewPreviewVantal() {
      log.push('activate')
      // The task stays RUNNING until a test sets DONE and sends the facet again.
      this.createPreviewVantalFromSubscriptionTaskState = FacetTaskState.RUNNING
    },
    getCreatedPreviewVantalId: () => 'new',
    reset: () => log.push('reset'),
  }
  const { Game, send } = gameFacets({
    [CREATE_NEW_WORLD_FACET]: creation,
    [CREATE_PREVIEW_VANTAL_FACET]: previewVantal,
    [TELEMETRY_FACET]: { fireEventButtonPressed: noop },
    [USER_ACCOUNT_FACET]: { isLoggedInWithHalvernAccount: isSignedIn, isBanned: false },
    [VANTALS_LIST_FACET]: servers,
    [UNPAIRED_VANTALS_LIST_FACET]: subscriptions,
  })
  // Setting this to false acts as if another screen lay over the route.
  const isActive = createFacet({ initialValue: true })
  const flow = {} as PreviewVantalCreation
  function Screen() {
    // Each render copies the newest state and callbacks into the same object, so a test can hold
    // on to `flow` and still call the current ones.
    Object.assign(flow, useCreateNewWorldOnPreviewVantal())
    return null
  }
  const api = { push: (path: string) => log.push(path), replace: noop, goBack: noop, go: noop }
  show(
    <Game>
      <apiContext.Provider value={api}>
        <OverrideRouteIsActive value={isActive}>
          <Screen />
        </OverrideRouteIsActive>
      </apiContext.Provider>
    </Game>,
  )
  settle()
  flow.create()
  // create only sets the flow going; its later steps need a turn of the event loop before the log
  // can be read.
  await steps()
  return { log, flow, send, isActive, creation, previewVantal }
}

// A row gives servers, subscriptions, the state reached and what follows the account check. A list
// in Error counts as no longer loading, so the first row ends at SUBSCRIPTION_NEEDED; one in
// Loading holds the flow back although subscription 7 is there.
it.each([
  ['nothing', list(Idle), list(Error), State.SUBSCRIPTION_NEEDED, []],
  [
    'a subscription',
    list(Idle),
    list(Idle, 7),
    State.AWAITING_CONFIRMATION,
    ['reset', 'make from 7'],
  ],
  [
    'two subscriptions',
    list(Idle),
    list(Idle, 7, 8),
    State.IDLE,
    ['/vantals-choose-vantal/vantal-subscriptions'],
  ],
  [
    'a server and a subscription',
    list(Idle, 1),
    list(Idle, 7),
    State.IDLE,
    ['/vantals-choose-vantal/preview-vantals'],
  ],
  ['lists that still load', list(Loading), list(Idle, 7), State.LOADING_VANTALS_LIST, []],
])('players with %s are led on', async (_, servers, subscriptions, state, done) => {
  const { log, flow } = await begin({ servers, subscriptions })
  expect(flow.state.get()).toBe(state)
  expect(log).toEqual(['check account', ...done])
})

it('creates the world once the server is there and the player is back', async () => {
  const { log, flow, send, isActive, previewVantal } = await begin({
    subscriptions: list(Idle, 7),
  })
  flow.confirm()
  // The player is away when the server gets done, so the log must not grow until they return.
  isActive.set(false)
  previewVantal.createPreviewVantalFromSubscriptionTaskState = FacetTaskState.DONE
  send(CREATE_PREVIEW_VANTAL_FACET, previewVantal)
  await steps()
  expect(log).toEqual(['check account', 'reset', 'make from 7', 'activate'])
  isActive.set(true)
  await steps()
  // The first four entries were checked above; 'new' is the id that getCreatedPreviewVantalId
  // returns.
  expect(log.slice(4)).toEqual(['reset', 'create on new'])
  // Leaving while the world is awaited resets the flow.
  isActive.set(false)
  expect(flow.state.get()).toBe(State.IDLE)
})

it('begins anew for players who have not signed in at first, unless they have given up', async () => {
  const { log, flow, send } = await begin({ isSignedIn: false })
  flow.create()
  await steps()
  expect(log).toEqual(['check account', 'check account'])
  flow.reset()
  await steps()
  // Signing in after a reset must not wake the run that was waiting for it.
  send(USER_ACCOUNT_FACET, { isLoggedInWithHalvernAccount: true, isBanned: false })
  await steps()
  expect([flow.state.get(), log.slice(2)]).toEqual([State.IDLE, ['reset']])
})
