import { useCallback, useLayoutEffect, useRef, useState } from 'react'

export interface AnimationStateOptions<Args extends unknown[]> {
  onClick?: (...args: Args) => void
  /** Milliseconds from the click until all flags are cleared. */
  resetDelay?: number
  /** Milliseconds from the release until the click counts. */
  animationLength?: number
  /** Milliseconds from the press until it shows as released. */
  touchUpDelay?: number
}

const AT_REST = { touchedDown: false, touchedUp: false, clicked: false }

/** @deprecated Use the interactive primitive, which has these states built in. */
export function useAnimationState<Args extends unknown[]>({
  onClick,
  resetDelay = 200,
  animationLength = 0,
  touchUpDelay = 200,
}: AnimationStateOptions<Args> = {}) {
  const [state, setState] = useState(AT_REST)
  const timer = useRef<ReturnType<typeof setTimeout>>()
  useLayoutEffect(() => () => clearTimeout(timer.current), [])

  const wrappedOnClick = useCallback(
    (...args: Args) => {
      const after = (delay: number, step: () => void) => {
        timer.current = setTimeout(step, delay)
      }
      setState((held) => ({ ...held, touchedDown: true }))
      after(touchUpDelay, () => {
        setState((held) => ({ ...held, touchedUp: true }))
        after(animationLength, () => {
          setState((held) => ({ ...held, clicked: true }))
          // Before the caller's code, which may unmount this component and with it the timer.
          after(Math.max(0, resetDelay - animationLength), () => setState(AT_REST))
          onClick?.(...args)
        })
      })
    },
    [onClick, resetDelay, animationLength, touchUpDelay],
  )

  return { ...state, wrappedOnClick }
}
