import { useEffect, type RefObject } from 'react'
import { useFacetState, type Facet } from '@pallix/vessa'

/** Whether a finger is on the element, or anywhere when the reference is empty. */
export function useTouchCheck(ref: RefObject<Element>): Facet<boolean> {
  const [isTouching, setIsTouching] = useFacetState(false)
  useEffect(() => {
    const target = ref.current ?? window
    const onStart = () => setIsTouching(true)
    const onEnd = () => setIsTouching(false)
    // Scrolling by touch must not wait for these.
    target.addEventListener('touchstart', onStart, { passive: true })
    target.addEventListener('touchend', onEnd)
    target.addEventListener('touchcancel', onEnd)
    return () => {
      target.removeEventListener('touchstart', onStart)
      target.removeEventListener('touchend', onEnd)
      target.removeEventListener('touchcancel', onEnd)
    }
  }, [ref, setIsTouching])
  return isTouching
}
