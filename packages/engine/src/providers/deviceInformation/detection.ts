import { useRef, type RefObject } from 'react'
import { InputMethod } from '@pallix/device-information'
import { some } from '@pallix/gameface-hacks'
import { useFacetEffect, useFacetMap, type Facet } from '@pallix/vessa'
import { onEvent } from '../../bridge'

/** Pixels that the mouse has to travel before a movement counts as its use. */
export const DISTANCE_THRESHOLD = 10

/** The end counts too, since the very first touch may come without its start. */
const TOUCH_EVENTS = ['touchstart', 'touchend'] as const

/** A key counts at its release. A held one counts from its repetition: it walks on, and has to be seen. */
export function useKeyboardDetection(isEnabled: Facet<boolean>, onUse: () => void): void {
  useFacetEffect(
    (isEnabled) => {
      if (!isEnabled) return
      const removers = [
        listenToWindow('keyup', onUse),
        listenToWindow('keydown', ({ repeat }) => repeat && onUse()),
      ]
      return () => removers.forEach((remove) => remove())
    },
    [onUse],
    [isEnabled],
  )
}

export function useTouchDetection(isEnabled: Facet<boolean>, onUse: () => void): void {
  useFacetEffect(
    (isEnabled) => {
      if (!isEnabled) return
      const removers = TOUCH_EVENTS.map((event) => listenToWindow(event, onUse))
      return () => removers.forEach((remove) => remove())
    },
    [onUse],
    [isEnabled],
  )
}

export function useGamepadDetection(isEnabled: Facet<boolean>, onUse: () => void): void {
  useFacetEffect(
    (isEnabled) => (isEnabled ? onGamepadInput(onUse) : undefined),
    [onUse],
    [isEnabled],
  )
}

export function onGamepadInput(handler: () => void): () => void {
  const removePress = onEvent('engine:gamepad:onPress', () => handler())
  const removeWiggle = onEvent('engine:gamepad:onJoystickMovement', () => handler())
  return () => {
    removePress()
    removeWiggle()
  }
}

export function useMouseDetection(
  isEnabled: Facet<boolean>,
  onUse: () => void,
  gameInputMethods: Facet<ArrayLike<InputMethod>>,
): void {
  const canEcho = useFacetMap(
    (methods) =>
      some(methods, (method) => method === InputMethod.MOUSE) &&
      some(methods, (method) => method === InputMethod.TOUCH),
    [],
    [gameInputMethods],
  )
  const lastTouchEnd = useTimeStampLastTouchEndEvent(canEcho)

  useFacetEffect(
    (isEnabled) => {
      if (!isEnabled) return
      let start: { x: number; y: number } | null = null
      // The view follows a touch with mouse events of the same time.
      const report = (event: MouseEvent) => {
        if (event.timeStamp !== lastTouchEnd.current) onUse()
      }
      const removers = [
        listenToWindow('mousedown', report),
        listenToWindow('wheel', onUse),
        listenToWindow('mousemove', (event) => {
          start ??= { x: event.clientX, y: event.clientY }
          const distance = Math.hypot(event.clientX - start.x, event.clientY - start.y)
          if (distance <= DISTANCE_THRESHOLD) return
          start = null
          report(event)
        }),
      ]
      return () => removers.forEach((remove) => remove())
    },
    [onUse, lastTouchEnd],
    [isEnabled],
  )
}

/** Holds -1 until a touch has ended, and while nothing is listened to. */
export function useTimeStampLastTouchEndEvent(isEnabled: Facet<boolean>): RefObject<number> {
  const timeStamp = useRef(-1)
  useFacetEffect(
    (isEnabled) => {
      if (!isEnabled) return
      const remove = listenToWindow('touchend', (event) => {
        timeStamp.current = event.timeStamp
      })
      return () => {
        remove()
        timeStamp.current = -1
      }
    },
    [],
    [isEnabled],
  )
  return timeStamp
}

/** Hears of an event before the page's elements do: what they do depends on the input in use. */
function listenToWindow<K extends keyof WindowEventMap>(
  type: K,
  listener: (event: WindowEventMap[K]) => void,
): () => void {
  window.addEventListener(type, listener, true)
  return () => window.removeEventListener(type, listener, true)
}
