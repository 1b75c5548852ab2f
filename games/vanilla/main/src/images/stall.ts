import { finish, isAmong, paint } from '@build/pictures'

/** Where things are sold: an awning over a counter. */
export const stall = finish(
  paint(50, 42, (x, y) => {
    const margin = Math.min(x, 49 - x)
    if (margin < 1 || y < 1 || y > 40) return '.'
    const isRed = Math.floor((x - 1) / 6) % 2 === 0
    // The awning ends in rounded tongues.
    if (y < 11) return y === 10 && [0, 5].includes((x - 1) % 6) ? '.' : isRed ? 'r' : 'w'
    if (y > 26) return margin < 2 ? '.' : 'n'
    return isAmong(margin, 3, 3) ? 'n' : '.'
  }),
)
