// @vitest-environment jsdom
import { ButtonType, LandmarkShortcut } from '@pallix/gamepad-visual'
import { leave, press, settle, show } from '@pallix/testing'
import { OverrideRouteIsActive } from '@pallix/router'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { createFacet, Mount } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'
import { WaitingModal } from './WaitingModal'

afterEach(() => {
  leave()
  vi.useRealTimers()
})

it('keeps a B that comes just too late to stop it from leaving the screen, unless its own has been left', () => {
  vi.useFakeTimers()
  const goBack = vi.fn()
  const isWaiting = createFacet({ initialValue: true })
  const isActive = createFacet({ initialValue: true })
  show(
    <>
      <LandmarkShortcut options={{ button: ButtonType.B }} onClick={goBack} />
      <InteractivePrimitive />
      <OverrideRouteIsActive value={isActive}>
        <Mount when={isWaiting}>
          <WaitingModal title="Wait" contentAlias="content" closeAlias="close">
            for it
          </WaitingModal>
        </Mount>
      </OverrideRouteIsActive>
    </>,
  )
  isWaiting.set(false)
  settle()
  press(ButtonType.B)
  expect(goBack).not.toHaveBeenCalled()
  vi.advanceTimersByTime(400)
  press(ButtonType.B)
  expect(goBack).toHaveBeenCalledOnce()

  isWaiting.set(true)
  settle()
  isActive.set(false)
  isWaiting.set(false)
  settle()
  press(ButtonType.B)
  expect(goBack).toHaveBeenCalledTimes(2)
})
