/*
 * Holds what ties one tooltip's trigger to its content: the open state, the preferred side and a
 * ref to each element. The provider creates them, and both parts read them through `useTooltip`.
 */
import { createContext, useContext, useMemo, useRef, type ReactNode, type RefObject } from 'react'
import type { Placement } from '@floating-ui/dom'
import { createStaticFacet, useFacetState, type Facet } from '@pallix/vessa'
import { noop } from 'es-toolkit'

const DEFAULT_PLACEMENT: Placement = 'top'

/** What the trigger and the content of one tooltip share. */
export interface TooltipState {
  isOpen: Facet<boolean>
  /** The side of the trigger where the text stands if there is room. */
  placement: Placement
  onOpen: () => void
  onClose: () => void
  onToggle: () => void
  triggerRef: RefObject<Element>
  contentRef: RefObject<HTMLDivElement>
}

/**
 * Used where there is no provider: the tooltip stays closed and the callbacks do nothing, so a
 * lone trigger or content still renders.
 */
const TooltipContext = createContext<TooltipState>({
  isOpen: createStaticFacet(false),
  placement: DEFAULT_PLACEMENT,
  onOpen: noop,
  onClose: noop,
  onToggle: noop,
  triggerRef: { current: null },
  contentRef: { current: null },
})

export const useTooltip = () => useContext(TooltipContext)

export interface TooltipProviderProps {
  children?: ReactNode
  placement?: Placement
}

export function TooltipProvider({ children, placement = DEFAULT_PLACEMENT }: TooltipProviderProps) {
  const [isOpen, setIsOpen] = useFacetState(false)
  const triggerRef = useRef<Element>(null)
  const contentRef = useRef<HTMLDivElement>(null)
  // Opening changes the value inside the facet, not this object, so consumers of the context are
  // not rendered again for it. A new `placement` does make a new object.
  const state = useMemo(
    () => ({
      isOpen,
      placement,
      onOpen: () => setIsOpen(true),
      onClose: () => setIsOpen(false),
      onToggle: () => setIsOpen((isOpen) => !isOpen),
      triggerRef,
      contentRef,
    }),
    [isOpen, setIsOpen, placement],
  )
  return <TooltipContext.Provider value={state}>{children}</TooltipContext.Provider>
}
