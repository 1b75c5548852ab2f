// @vitest-environment jsdom
import { bridge } from './testing/bridge'
import { useRef } from 'react'
import { expect, it, vi } from 'vitest'
import { InputMethod } from '@pallix/device-information'
import { useFocus } from '@pallix/gamepad-visual'
import { render, SharedFacetDriverProvider } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { requestFacet } from './facetDriver'
import { FunctionalTestsInstrumentation, InputMode } from './FunctionalTestsInstrumentation'
import { GamepadEngineProvider } from './providers'

/**
 * The quotes in the test id would end the string in a naive attribute selector, so this id shows
 * that the lookup compares whole attribute values.
 */
function Play() {
  const ref = useRef<HTMLElement>(null)
  useFocus({ alias: 'play' }, undefined, ref)
  return (
    <fast-div ref={ref} data-testid={'the "play" button'}>
      Play
    </fast-div>
  )
}

/**
 * Gives "play" the focus as soon as it is handed the focus function; there is nothing to undo
 * afterwards.
 */
const focusPlay = (focus: (alias: string) => void) => {
  focus('play')
  return () => {}
}

/** Asks the page as the game does. */
function ask(event: string, ...args: unknown[]) {
  // A handler writes its answer into this object during `emit`. If none is registered, `value`
  // stays undefined.
  const out = { value: undefined }
  bridge.emit(event, out, ...args)
  return out.value
}

it("answers the game's tests while it is mounted", () => {
  const warn = vi.spyOn(console, 'warn').mockImplementation(() => {})
  const input = { currentInputType: InputMethod.MOUSE, swapABButtons: true, swapXYButtons: false }
  bridge.facets = {
    'core.input': input,
    'core.animation': { screenAnimationEnabled: false },
    'core.splitScreen': { numActivePlayers: 1 },
  }
  const unmount = render(
    <SharedFacetDriverProvider value={requestFacet}>
      <GamepadEngineProvider notifyFocusRequest={focusPlay}>
        <FunctionalTestsInstrumentation>
          <Play />
        </FunctionalTestsInstrumentation>
      </GamepadEngineProvider>
    </SharedFacetDriverProvider>,
    document.body,
  )
  // The handlers are registered in an effect, so effects must run before the first question.
  runEffects()
  expect(ask('core:test:getFocusedId')).toBe('play')
  // jsdom does no layout, hence the width of 0.
  expect(ask('core:test:getElement', 'the "play" button')).toMatchObject({
    textContent: 'Play',
    bounds: { width: 0, __Type: 'core.BoundingBox' },
  })
  // Null is an answer, unlike undefined, so this also shows that the handler ran.
  expect(ask('core:test:getElement', 'other')).toBeNull()

  // `Count` (5) maps to no input method, so it only warns; `GamePad` (3) does map and sends one
  // update, with the swap flags carried over.
  bridge.emit('core:test:setInputMode', InputMode.Count)
  bridge.emit('core:test:setInputMode', InputMode.GamePad)
  expect(warn.mock.calls).toEqual([['Unable to map input method: 5']])
  expect(bridge.sent.filter(([event]) => event === 'facet:updated:core.input')).toEqual([
    ['facet:updated:core.input', { ...input, currentInputType: InputMethod.GAMEPAD }],
  ])

  // The effect's cleanup removes the handlers, so the same question that gave "play" now stays
  // unanswered.
  unmount()
  runEffects()
  expect(ask('core:test:getFocusedId')).toBeUndefined()
})
