// @vitest-environment jsdom
import { apiContext } from '@pallix/router'
import { ModalManager } from '@pallix/modal-manager'
import { click, gameFacets, leave, settle, show } from '@pallix/testing'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import { WORLD_EDITOR_FACET, WORLD_OPERATIONS_FACET, WORLD_STARTUP_FACET } from '@vanilla/engine'
import { noop } from 'es-toolkit'
import { afterAll, afterEach, beforeAll, expect, it, vi } from 'vitest'
import { EditWorldErrorModal } from '.'

// One clock for all: whoever presses again at once has read nothing.
beforeAll(() => void vi.useFakeTimers())
afterAll(() => void vi.useRealTimers())
// Unmounts after each row, so that the text and the buttons of one modal are not found by the
// next.
afterEach(leave)

const { IDLE, DONE, CANCELLED, FAILED } = FacetTaskState

// Each row gives the kind of text, the calls expected on closing and the state that differs from
// an idle game. Rows with two failures fix the precedence: a load error wins over a save error,
// and a duplicate error over a save error, with only the winner's call made. An error code of 0
// still counts as an error, but as an unexpected one. The last row has a finished save and a start
// result, and expects both to be cleared, the save first.
it.each([
  ['unexpected', 'goBack', { loadWorldError: 0, saveLocalWorldError: 4 }],
  ['unexpected', 'goBack', { loadWorldTaskState: FAILED }],
  ['storage', 'clearSaveLocalWorldTaskState', { saveLocalWorldError: 4 }],
  ['unexpected', 'clearSaveLocalWorldTaskState', { saveLocalWorldError: 0 }],
  ['unexpected', 'clearSaveLocalWorldTaskState', { saveLocalWorldTaskState: CANCELLED }],
  ['storage', 'clearDuplicateWorldTaskState', { duplicateWorldError: 2 }],
  [
    'unexpected',
    'clearDuplicateWorldTaskState',
    { duplicateWorldTaskState: FAILED, duplicateWorldError: 0 },
  ],
  ['storage', 'clearDuplicateWorldTaskState', { duplicateWorldError: 4, saveLocalWorldError: 5 }],
  ['unexpected', 'clearMakeWorldInfiniteState', { makeWorldInfiniteState: FAILED }],
  ['unexpected', 'resetClearPlayerData', { clearPlayerDataTaskState: FAILED }],
  [
    'unexpected',
    'clearSaveLocalWorldTaskState,clearStartLocalWorldResult',
    { saveLocalWorldTaskState: DONE, startLocalWorldResult: 1 },
  ],
])('tells of an error that is %s, and closing it calls %s after %o', (texts, calls, failure) => {
  const called: string[] = []
  // Makes an object with one method that records its own name, ready to be spread into the game
  // below.
  const call = (name: string) => ({ [name]: () => called.push(name) })
  // The failure is spread last, so it overrides the idle states above it. Fields that it does not
  // set, such as the error codes, stay absent.
  const game = {
    loadWorldTaskState: IDLE,
    saveLocalWorldTaskState: IDLE,
    duplicateWorldTaskState: IDLE,
    makeWorldInfiniteState: IDLE,
    clearPlayerDataTaskState: IDLE,
    ...call('clearSaveLocalWorldTaskState'),
    ...call('clearDuplicateWorldTaskState'),
    ...call('clearMakeWorldInfiniteState'),
    ...call('resetClearPlayerData'),
    ...call('clearStartLocalWorldResult'),
    ...failure,
  }
  // One object stands behind all three facets, so a row need not say which of them holds its
  // field.
  const { Game } = gameFacets({
    [WORLD_EDITOR_FACET]: game,
    [WORLD_OPERATIONS_FACET]: game,
    [WORLD_STARTUP_FACET]: game,
  })
  // Only going back is recorded. The other ways to navigate do nothing.
  const api = { goBack: () => called.push('goBack'), push: noop, replace: noop, go: noop }
  show(
    <Game>
      <apiContext.Provider value={api}>
        <ModalManager>
          <EditWorldErrorModal.Component />
        </ModalManager>
      </apiContext.Provider>
    </Game>,
  )
  expect(document.body.textContent).toContain(`${texts}Error.title`)
  const items = [...document.querySelectorAll('[data-focusable-id]')]
  // Lets time pass between the opening and the press, because a press straight after the modal
  // appears is not meant to count.
  vi.advanceTimersByTime(400)
  // The button is found by the end of its text, as narration or other content may stand before the
  // label.
  click(items.find(({ textContent }) => textContent?.endsWith('closeButton'))!)
  // Gives calls that come with a delay after the press time to happen before they are compared.
  vi.advanceTimersByTime(500)
  settle()
  // Joined with commas, so the comparison covers the order as well and fails on a call too many.
  expect(called.join()).toBe(calls)
})
