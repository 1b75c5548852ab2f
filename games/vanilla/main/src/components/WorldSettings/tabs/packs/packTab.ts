import { createContext, useContext } from 'react'
import type { PackTabProps } from '../../props'
import type { WorldPackType } from './packOperations'
import type { useActivateDeactivatePacks } from './useActivateDeactivatePacks'

/** What everything in a tab of packs can read and do. */
export interface PackTab
  extends
    Omit<PackTabProps, 'onActivatePack' | 'onDeactivatePack'>,
    ReturnType<typeof useActivateDeactivatePacks> {
  packType: WorldPackType
  /** Opens a pack's page in the store. */
  onClickMoreDetails: (packId: string) => void
}

export const PackTabContext = createContext<PackTab | null>(null)

export function usePackTab() {
  const tab = useContext(PackTabContext)
  if (!tab) throw new Error('Packs are shown in a PackTabProvider only.')
  return tab
}
