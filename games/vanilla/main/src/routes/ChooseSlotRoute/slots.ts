import type { VantalSlot } from '@vanilla/engine'
import celebration from '../../images/vantals/celebration_world_icon.png'

export interface VantalSlotsProps {
  /** Takes the slot's position. */
  onItemClick: (index: number) => void
}

const isEmpty = ({ id }: VantalSlot) => id === -1

/** The slot's picture; empty for that of any world. What the game has taken there never shows. */
export const getSlotPicture = (slot: VantalSlot, emptySlot: string) => {
  if (isEmpty(slot)) return emptySlot
  return slot.slotImage && celebration
}

export const getSlotHint = (slot: VantalSlot) => (isEmpty(slot) ? '.emptySlotHint' : '.slotHint')
