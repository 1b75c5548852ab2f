import { useFacetEffect, useFacetState, type Facet } from '@pallix/vessa'

/**
 * True once something has taken longer than it may: the clock starts when `shouldCancel` is false,
 * and again from the beginning at the next false. What has run out stays so.
 */
export function useTimeout(shouldCancel: Facet<boolean>, duration: number): Facet<boolean> {
  const [hasRunOut, setHasRunOut] = useFacetState(false)
  useFacetEffect(
    (shouldCancel) => {
      if (shouldCancel) return
      const timer = setTimeout(() => setHasRunOut(true), duration)
      return () => clearTimeout(timer)
    },
    [duration, setHasRunOut],
    [shouldCancel],
  )
  return hasRunOut
}
