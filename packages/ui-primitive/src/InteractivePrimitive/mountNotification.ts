import { createContext, useContext, useEffect } from 'react'
import { isFacet, type FacetProp } from '@pallix/vessa'

type MountCallback = () => (() => void) | void

const nobodyAsks: MountCallback = () => {}

/**
 * Tells a container of each enabled item inside it. What the container returns is called when the
 * item leaves or is no longer enabled.
 */
export const InteractivePrimitiveMountCallback = createContext(nobodyAsks)

export function useMountNotification(isEnabled: FacetProp<boolean>): void {
  const onMount = useContext(InteractivePrimitiveMountCallback)
  useEffect(() => {
    if (onMount === nobodyAsks) return
    let onLeave: (() => void) | void
    const follow = (isEnabled: boolean) => {
      onLeave?.()
      onLeave = isEnabled ? onMount() : undefined
    }
    const stop = isFacet(isEnabled) ? isEnabled.observe(follow) : follow(isEnabled)
    return () => {
      stop?.()
      onLeave?.()
    }
  }, [onMount, isEnabled])
}
