/** Fastest at the start: `progress` from 0 to 1 gives the part of the way that is covered. */
export const ease = (progress: number): number => (progress - 1) ** 3 + 1
