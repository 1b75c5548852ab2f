/**
 * The arithmetic of a long list that keeps few elements.
 *
 * The list has a fixed number of slots, each with its elements. They show a window of successive
 * rows, and a row always stands in the slot whose number is the remainder of the row's number by the
 * number of slots. So a row keeps its slot, and with it the focus, for as long as it is in the window;
 * when one leaves at one end, its slot takes the row that comes in at the other.
 */

/** What a slot shows when its place in the window lies before the first row or after the last. */
export const NO_ROW = -1

/** The window that shows no row at all. */
const NOWHERE = -Infinity

/** How many slots fill the visible height, with some rows to spare beyond each of its edges. */
export function getSlotCount(
  visibleHeight: number,
  rowPitch: number,
  rowCount: number,
  overflowCount: number,
): number {
  const visibleCount = Math.round(visibleHeight / rowPitch) + 2 * overflowCount
  return rowCount < visibleCount ? rowCount + 2 * overflowCount : visibleCount
}

/** The first row of the window, below 0 near the top of the list. */
export function getWindowStart(
  /** Pixels by which the rows are scrolled; below 0 while something above them still shows. */
  scrolledBy: number,
  rowPitch: number,
  overflowCount: number,
): number {
  return rowPitch === 0 ? NOWHERE : Math.round(scrolledBy / rowPitch) - overflowCount
}

/** The row that a slot shows. */
export function getRowOfSlot(
  slot: number,
  slotCount: number,
  windowStart: number,
  rowCount: number,
): number {
  const row = Math.floor((windowStart + slotCount - 1 - slot) / slotCount) * slotCount + slot
  return row >= 0 && row < rowCount ? row : NO_ROW
}
