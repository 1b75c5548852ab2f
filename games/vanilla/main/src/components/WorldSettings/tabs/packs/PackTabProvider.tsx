/*
 * Joins the tab's props with the pack actions and the details handler into one context value,
 * which the lists below read instead of taking each as a prop.
 */
import { DragAndDropProvider } from '@pallix/dnd'
import type { ReactNode } from 'react'
import type { PackTabProps } from '../../props'
import type { PackListGamepadAliases, WorldPackType } from './packOperations'
import { PackTabContext } from './packTab'
import { useActivateDeactivatePacks } from './useActivateDeactivatePacks'
import { useOnClickPackMoreDetails } from './useMarketplace'

export interface PackTabProviderProps {
  packType: WorldPackType
  packsGamepadAliases: PackListGamepadAliases
  props: PackTabProps
  children: ReactNode
}

/** Around a tab of packs: all its lists report to one place, which tells what has come of a press. */
export function PackTabProvider({
  packType,
  packsGamepadAliases,
  props,
  children,
}: PackTabProviderProps) {
  const actions = useActivateDeactivatePacks({ ...props, packType, packsGamepadAliases })
  const onClickMoreDetails = useOnClickPackMoreDetails('Resource_Pack_More_Details_Button_PallixUI')
  // Later spreads win, so an action replaces a prop of the same name. One drag and drop provider
  // surrounds all the children, so the lists share it.
  return (
    <PackTabContext.Provider value={{ ...props, ...actions, packType, onClickMoreDetails }}>
      <DragAndDropProvider>{children}</DragAndDropProvider>
    </PackTabContext.Provider>
  )
}
