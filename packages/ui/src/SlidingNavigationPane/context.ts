import { createContext, useContext } from 'react'
import { createStaticFacet, type Facet } from '@pallix/vessa'
import { noop } from 'es-toolkit'

export interface MultiStepContext {
  /** The titles of all panes, in the order in which they came, each of them once. */
  steps: Facet<readonly string[]>
  isMenu: Facet<boolean>
  /** The title of the pane that shows, in any letter case; empty for the menu. */
  activeStep: Facet<string | undefined>
  onNavigationClick: (title: string) => void
  onBackClick: () => void
  /** Lists a title in the menu, until the function that it returns is called. */
  registerStep: (title: string) => () => void
}

/** A pane without a panel around it never shows. */
export const multiStepContext = createContext<MultiStepContext>({
  steps: createStaticFacet([]),
  isMenu: createStaticFacet(true),
  activeStep: createStaticFacet(undefined),
  onNavigationClick: noop,
  onBackClick: noop,
  registerStep: () => noop,
})

export const useMultiStepItem = () => useContext(multiStepContext)
