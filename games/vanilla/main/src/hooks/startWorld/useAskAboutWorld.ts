import { noop } from 'es-toolkit'
import { useCallback, useRef } from 'react'
import { ask } from '../ask'
import { useOnLeave } from '../useOnLeave'

/**
 * `ask` for questions about a world that `useShowModal` shows. They go with the screen, and the start with
 * them: another world can open meanwhile.
 */
export function useAskAboutWorld() {
  const withdraw = useRef(noop)
  useOnLeave(useCallback(() => withdraw.current(), []))
  return useCallback(
    (show: (agree: () => void, close: () => void) => () => void) =>
      ask((agree, close) => {
        const hide = show(agree, close)
        withdraw.current = () => {
          hide()
          close()
        }
      }),
    [],
  )
}
