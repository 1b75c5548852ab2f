import { createContext, useContext, type ReactNode } from 'react'
import { useFacetMap, useFacetState } from '@pallix/vessa'
import styles from './PointerBlocker.module.css'

export const SetDisablePointer = createContext<(isDisabled: boolean) => void>(() => {})
export const useSetDisablePointerHoverEvents = () => useContext(SetDisablePointer)

/**
 * Keeps what lies under a moving pointer quiet while something is dragged: it neither shows that it
 * is hovered nor speaks. Everything in the nearest positioned box is covered.
 */
export function PointerBlocker({ children }: { children?: ReactNode }) {
  const [isBlocking, setIsBlocking] = useFacetState(false)
  const className = useFacetMap(
    (isBlocking) => (isBlocking ? styles.blocking : ''),
    [],
    [isBlocking],
  )
  return (
    <SetDisablePointer.Provider value={setIsBlocking}>
      {children}
      <fast-div className={className} />
    </SetDisablePointer.Provider>
  )
}
