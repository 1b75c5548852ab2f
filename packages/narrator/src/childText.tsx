import { createContext, useContext, useEffect, useMemo, useRef, type ReactNode } from 'react'
import { isFacet, NO_VALUE, type FacetProp, type NoValue } from '@pallix/vessa'

interface ChildTextNarrationApi {
  /** The next free slot. */
  getId: () => number
  set: (slot: number, text: string | false) => void
}

/** Absent where nothing speaks for its parts. */
const childTextNarrationApiContext = createContext<ChildTextNarrationApi | undefined>(undefined)

export interface ChildTextNarrationApiProviderProps {
  children?: ReactNode
  /** Sets the facet state in which the composite keeps the texts, one slot for each child. */
  setNarrationTextState: (change: (texts: string[] | NoValue) => string[]) => void
}

/** Lets the children of a composite control write what it says. */
export function ChildTextNarrationApiProvider({
  children,
  setNarrationTextState,
}: ChildTextNarrationApiProviderProps) {
  const nextSlot = useRef(0)
  const api = useMemo<ChildTextNarrationApi>(
    () => ({
      getId: () => nextSlot.current++,
      set: (slot, text) =>
        setNarrationTextState((held) => {
          const texts = held === NO_VALUE ? [] : held
          texts[slot] = text || ''
          return texts
        }),
    }),
    [setNarrationTextState],
  )
  return (
    <childTextNarrationApiContext.Provider value={api}>
      {children}
    </childTextNarrationApiContext.Provider>
  )
}

/** Writes a child's text into its slot; the slot keeps it after the child has gone. */
export function useSetParentNarrationText(text: FacetProp<string | false>): void {
  const api = useContext(childTextNarrationApiContext)
  const slot = useRef<number>()
  useEffect(() => {
    if (!api) return
    // Taken even before the text has arrived, so that the slots follow the order of the children.
    const own = (slot.current ??= api.getId())
    const write = (text: string | false) => api.set(own, text)
    return isFacet(text) ? text.observe(write) : write(text)
  }, [api, text])
}
