/** How many pages have a place of their own between the arrows; the others are left out. */
export const INDICES_MAX = 7
/** Stands for the pages left out, before or after the current one. */
export const ELLIPSIS = '...'
const JUMP = 5

/** What a slot shows. Slots are counted from 0, pages from 1. */
export function getSlotText(slot: number, currentPage: number, totalPages: number): string {
  if (slot === 0) return '1'
  if (slot === INDICES_MAX - 1) return String(totalPages)
  if (totalPages <= INDICES_MAX) return String(slot + 1)
  if (slot === 1 && currentPage >= 4) return ELLIPSIS
  // The last three pages stand in place, as the first three do.
  if (currentPage > totalPages - 3) return String(totalPages - INDICES_MAX + slot + 1)
  if (slot === INDICES_MAX - 2) return ELLIPSIS
  return String(currentPage >= 4 ? currentPage - 3 + slot : slot + 1)
}

/** The page that a slot leads to. An ellipsis jumps five pages, even when it stands for only one. */
export function getSlotTarget(slot: number, currentPage: number, totalPages: number): number {
  const text = getSlotText(slot, currentPage, totalPages)
  if (text !== ELLIPSIS) return Number(text)
  return slot === 1 ? Math.max(currentPage - JUMP, 1) : Math.min(currentPage + JUMP, totalPages)
}
