// @vitest-environment jsdom
import {
  ARVRPlatform,
  DeviceInformationProvider,
  InputMethod,
  Platform,
} from '@pallix/device-information'
import { mockCollection, SemanticTokensProvider } from '@pallix/semantic-tokens'
import { click, settle } from '@pallix/testing'
import { createStaticFacet, render } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { ErrorModal } from './ErrorModal'

/**
 * Starts as a no-op, so the clean-up can call it even if a test throws before it has rendered.
 */
let unmount = () => {}
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  // Unmounts while the clock is still faked, so timers the tree clears on its way out are looked
  // up on the clock that made them.
  unmount()
  vi.useRealTimers()
})

const title = 'hbui.ErrorModal.title'
const goingBack = 'hbui.ErrorModal.goingBack'

// Little more than colours and input is left of the page when it shows.
it.each([
  [undefined, `${title}${goingBack}`],
  ['', `${title}${goingBack}`],
  ['Out of paint', `${title}Out of painthbui.ErrorModal.goBack`],
])('needs nothing of the page that has failed, with the message %s', (errorMessage, text) => {
  const onDismiss = vi.fn()
  unmount = render(
    <SemanticTokensProvider collection={mockCollection}>
      <DeviceInformationProvider
        lastInputMethodUsed={createStaticFacet(InputMethod.MOUSE)}
        supportedInputMethods={createStaticFacet([])}
        platform={createStaticFacet(Platform.WIN32)}
        arvrPlatform={createStaticFacet(ARVRPlatform.ARVR_None)}
      >
        <ErrorModal errorMessage={errorMessage} onDismiss={onDismiss} />
      </DeviceInformationProvider>
    </SemanticTokensProvider>,
    document.body,
  )
  settle()
  // Text nodes join without gaps, so any extra text in the dialog fails as well.
  expect(document.body.textContent).toBe(text)
  // Both undefined and '' fall back to the goingBack text and draw no button, so there is nothing
  // to click.
  if (!errorMessage) return
  click([...document.querySelectorAll('.buttons div')].at(-1)!)
  // Passes half a second on the faked clock without waiting; a second call within that time would
  // fail the count.
  vi.advanceTimersByTime(500)
  expect(onDismiss).toHaveBeenCalledOnce()
})
