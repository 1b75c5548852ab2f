import { sharedFacet } from '@pallix/vessa'

/** The world slots of one hosted server. */
export interface VantalSlotsFacet {
  getSelectedVantalDetails(vantalId: string): void
  selectedVantalName: string
  vantalSlots: ArrayLike<VantalSlot>
  isLoading: boolean
  didFailToQuerySelectedVantalDetails: boolean

  /** Makes a slot the active one; takes its position in the list. */
  selectSlot(index: number): void
  /** The slot holds a world, and the game waits for `confirm` before it replaces that. */
  isShowingConfirmationModal: boolean
  confirm(): void
  isSlotSelected: boolean
  didFailToActivateSlot: boolean
  reset(): void
}

export interface VantalSlot {
  /** -1 for an empty slot. */
  id: number
  worldName: string
  /** Empty for the default picture. */
  slotImage: string
}

export const VANTAL_SLOTS_FACET = 'vanilla.vantalSlots'
export const vantalSlotsFacet = sharedFacet<VantalSlotsFacet>(VANTAL_SLOTS_FACET)
