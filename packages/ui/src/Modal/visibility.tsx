import { createContext, useContext, useEffect, useMemo, useRef, type ReactNode } from 'react'
import { createStaticFacet, useFacetState, type Facet } from '@pallix/vessa'

interface ModalMount {
  isModalVisible: Facet<boolean>
  /** Tells of a dialog that has come; what it returns is called when that dialog goes. */
  onMount: () => () => void
}

const ModalMountContext = createContext<ModalMount>({
  isModalVisible: createStaticFacet(false),
  onMount: () => () => {},
})

/** True while a dialog is up: screens then switch off the shortcuts of the page. */
export const useIsAnyModalVisible = () => useContext(ModalMountContext).isModalVisible

export function useOnModalMount() {
  const { onMount } = useContext(ModalMountContext)
  useEffect(onMount, [onMount])
}

/** Knows for a whole page whether a dialog is up. */
export function ModalFocusManagerProvider({ children }: { children?: ReactNode }) {
  const [isModalVisible, setIsModalVisible] = useFacetState(false)
  // Dialogs can lie over each other, and the first to close is not always the last one up.
  const count = useRef(0)
  const value = useMemo(() => {
    const change = (difference: number) => {
      count.current += difference
      setIsModalVisible(count.current > 0)
    }
    return {
      isModalVisible,
      onMount: () => {
        change(1)
        return () => change(-1)
      },
    }
  }, [isModalVisible, setIsModalVisible])
  return <ModalMountContext.Provider value={value}>{children}</ModalMountContext.Provider>
}
