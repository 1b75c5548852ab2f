import { createContext, useCallback, useContext } from 'react'
import { InteractivePrimitiveMountCallback } from '@pallix/ui-primitive'
import {
  createStaticFacet,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  type Facet,
} from '@pallix/vessa'

/** Whether the scroll view around holds anything that can take focus. */
export const InteractiveSiblingState = createContext<Facet<boolean>>(createStaticFacet(false))

export const useHasInteractiveSiblings = () => useContext(InteractiveSiblingState)

export interface SiblingStateProps {
  callback: (hasInteractiveSiblings: boolean) => void
}

/** Tells its owner whether the scroll view around holds anything that can take focus. */
export function SiblingState({ callback }: SiblingStateProps) {
  useFacetEffect(
    (hasSiblings) => void callback(hasSiblings),
    [callback],
    [useHasInteractiveSiblings()],
  )
  return null
}

/** Counts the enabled items in a scroll view, those of inner views included. */
export function useFocusableChildren() {
  const [count, setCount] = useFacetState(0)
  const hasChildFocusable = useFacetMap((count) => count > 0, [], [count])
  const notifyOuter = useContext(InteractivePrimitiveMountCallback)

  const onChildMount = useCallback(() => {
    const add = (change: number) => setCount((count) => count + change)
    const onOuterLeave = notifyOuter()
    add(1)
    return () => {
      add(-1)
      onOuterLeave?.()
    }
  }, [notifyOuter, setCount])

  return { hasChildFocusable, onChildMount }
}
