/*
 * Holds the props of a building site, which scenes set side by side. The painted ones leave a
 * border of one empty cell, and the first condition that fits a cell decides its colour, so the
 * order of the lines is also the order of what lies in front.
 */
import { finish, grid, paint, placeAll, player, type Player } from '@build/pictures'

/** What stands where something is still being built. */

export const barrier = finish(
  paint(30, 14, (x, y) => {
    if (x < 1 || x > 28 || y < 1 || y > 12) return '.'
    if (y < 8) return (x + y) % 10 < 5 ? 'o' : 'w'
    return (x > 3 && x < 7) || (x > 22 && x < 26) ? 'a' : '.'
  }),
)

export const cone = finish(grid`
  ............
  .....oo.....
  .....oo.....
  ....oooo....
  ....wwww....
  ....wwww....
  ...oooooo...
  ...oooooo...
  ..wwwwwwww..
  ..oooooooo..
  .oooooooooo.
  ............
`)

export const scaffold = finish(
  paint(50, 28, (x, y) => {
    if (x < 1 || x > 48 || y < 1 || y > 26) return '.'
    if (x % 15 < 2 && x < 48) return 'n'
    if (y % 12 === 3 || y % 12 === 4) return 's'
    // Each number is the height of the wall for five columns. At x = 22 it is 18, so the rows 9 to
    // 26 are built; x ends at 48, which is still the tenth number.
    const isBuilt = y > 26 - [9, 12, 12, 15, 18, 18, 15, 12, 9, 6][Math.floor(x / 5)]
    if (!isBuilt || x < 4 || x > 44) return '.'
    return y % 4 === 2 || (x + (y % 8 < 3 ? 0 : 3)) % 6 === 0 ? '4' : 'r'
  }),
)

const helmet = finish(grid`
  ..............
  ....yyyyyy....
  ...yyyyyyyy...
  ..yyyyyyyyyy..
  ..............
`)

export const worker = (look: Player) => placeAll(player(look), [[helmet, 2, 0]])

export const crane = finish(
  paint(74, 56, (x, y) => {
    if (x < 1 || x > 72 || y < 1 || y > 54) return '.'
    const isMast = x > 13 && x < 21
    // `u` runs along the beam and `v` across it from 0 to 6: two edges with slanting struts
    // between them. The mast and the jib swap x and y to share it.
    const isLattice = (u: number, v: number) => v === 0 || v === 6 || (u + v) % 6 === 0
    if (isMast && y > 12) return isLattice(y, x - 14) ? 'y' : '.'
    if (y > 5 && y < 13) return isLattice(x, y - 6) ? 'y' : '.'
    if (y > 12 && y < 19 && x < 9) return 'k'
    if (x === 60 && y > 12 && y < 28) return 'k'
    return y > 27 && y < 36 && x > 54 && x < 67 ? 'r' : '.'
  }),
)
