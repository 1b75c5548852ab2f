import { useEffect, useState } from 'react'
import { onWindowResize } from './onWindowResize'
import { useSizeInPixels } from './useSizeInPixels'

/** Rem. A window below it is that of a phone held sideways. */
export const LOW_HEIGHT = 45

/** True while the window is so low that what stands at the end of a screen is mostly out of sight. */
export function useIsWindowLow(): boolean {
  const lowHeight = useSizeInPixels(LOW_HEIGHT)
  const [isLow, setIsLow] = useState(() => window.innerHeight < lowHeight)

  useEffect(() => {
    const evaluate = () => setIsLow(window.innerHeight < lowHeight)
    evaluate()
    return onWindowResize(evaluate)
  }, [lowHeight])

  return isLow
}
