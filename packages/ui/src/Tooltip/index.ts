import { TooltipContent } from './Content'
import { TooltipProvider } from './context'
import { TooltipRoot } from './Root'
import { TooltipTrigger } from './Trigger'

/** A short text beside a control, while the player points at it, holds it or has it focused. */
export const Tooltip = {
  Root: TooltipRoot,
  Provider: TooltipProvider,
  Trigger: TooltipTrigger,
  Content: TooltipContent,
}

export { useTooltip, type TooltipProviderProps, type TooltipState } from './context'
export type { TooltipContentProps } from './Content'
export type { TooltipTriggerProps } from './Trigger'
export { getScrollParent } from './getScrollParent'
export { useInteractions } from './useInteractions'
