// @vitest-environment jsdom
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import { leave, press, settle, show } from '@pallix/testing'
import { DEFAULT_ROUTING_API, DEFAULT_ROUTING_STATE, RouterProvider } from '@pallix/router'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { createFacet, Mount } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'
import { WaitingModal } from './WaitingModal'

// Real timers come back here rather than at the end of the test, so that a failed expectation
// can't leave the fake ones in place.
afterEach(() => {
  leave()
  vi.useRealTimers()
})

it('keeps a B that comes just too late to stop it from leaving the screen, unless its own has been left', () => {
  vi.useFakeTimers()
  const goBack = vi.fn()
  const isWaiting = createFacet({ initialValue: true })
  const location = createFacet({ initialValue: DEFAULT_ROUTING_STATE })
  show(
    <>
      <LandmarkShortcut options={{ button: ButtonType.B }} onClick={goBack} />
      <InteractivePrimitive />
      <RouterProvider state={location} api={DEFAULT_ROUTING_API}>
        <Mount when={isWaiting}>
          <WaitingModal title="Wait" contentAlias="content" closeAlias="close">
            for it
          </WaitingModal>
        </Mount>
      </RouterProvider>
    </>,
  )
  // The dialog goes without having been stopped and the pathname is still the same, so its cleanup
  // notes the closing and the next B is held back.
  isWaiting.set(false)
  settle()
  press(ButtonType.B)
  expect(goBack).not.toHaveBeenCalled()
  // After 400 ms the hold is over, and the same button reaches the screen.
  vi.advanceTimersByTime(400)
  press(ButtonType.B)
  expect(goBack).toHaveBeenCalledOnce()

  isWaiting.set(true)
  settle()
  const screen = DEFAULT_ROUTING_STATE.list[0]
  // The pathname changes while the dialog is up, so its cleanup notes nothing and B works at once,
  // without any time passing. The count of 2 includes the earlier call.
  location.set({ ...DEFAULT_ROUTING_STATE, list: [{ ...screen, pathname: '/elsewhere' }] })
  isWaiting.set(false)
  settle()
  press(ButtonType.B)
  expect(goBack).toHaveBeenCalledTimes(2)
})
