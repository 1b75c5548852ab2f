import {
  blend,
  cottage,
  eveningCloud,
  finish,
  fir,
  grid,
  inTwoSizes,
  meadow,
  oak,
  outline,
  paint,
  placeAll,
  player,
  sky,
  stand,
  type Picture,
  type Player,
} from '@build/pictures'

const barrier = finish(
  paint(30, 14, (x, y) => {
    if (x < 1 || x > 28 || y < 1 || y > 12) return '.'
    if (y < 8) return (x + y) % 10 < 5 ? 'o' : 'w'
    return (x > 3 && x < 7) || (x > 22 && x < 26) ? 'a' : '.'
  }),
)

const cone = finish(grid`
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

const scaffold = finish(
  paint(50, 28, (x, y) => {
    if (x < 1 || x > 48 || y < 1 || y > 26) return '.'
    if (x % 15 < 2 && x < 48) return 'n'
    if (y % 12 === 3 || y % 12 === 4) return 's'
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

const worker = (look: Player) => placeAll(player(look), [[helmet, 2, 0]])

const crane = finish(
  paint(74, 56, (x, y) => {
    if (x < 1 || x > 72 || y < 1 || y > 54) return '.'
    const isMast = x > 13 && x < 21
    const isLattice = (u: number, v: number) => v === 0 || v === 6 || (u + v) % 6 === 0
    if (isMast && y > 12) return isLattice(y, x - 14) ? 'y' : '.'
    if (y > 5 && y < 13) return isLattice(x, y - 6) ? 'y' : '.'
    if (y > 12 && y < 19 && x < 9) return 'k'
    if (x === 60 && y > 12 && y < 28) return 'k'
    return y > 27 && y < 36 && x > 54 && x < 67 ? 'r' : '.'
  }),
)

const site = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [crane, -72],
    [oak, 108],
    [scaffold, 8],
    [worker({ clothes: 'orange', right: 'up' }), -26],
    [worker({ clothes: 'blue', skin: 'brown', left: 'out' }), 44],
    [barrier, -49],
    [cone, 58],
  ])

const crystal = outline(grid`
  ..............
  ......WP......
  .....WPPp.....
  .....WPPp.....
  ....WPPppp....
  ....WPPppp....
  ...WPPPpppp...
  ...WPPPpppp...
  ...PPPPppp9...
  .W.PPPPppp9...
  WPpPPPPppp9.P.
  WPpPPPPppp9Pp9
  PPpPPPPpp99Pp9
  PPpPPPppp99Pp9
  .PpPPPppp99p9.
  ..............
`)

/** Grass above, earth below, and nothing under it. */
function island(width: number): Picture {
  const depth = Math.round(width / 4)
  const shape = finish(
    paint(width, depth + 6, (x, y) => {
      const toEdge = Math.min(x, width - 1 - x)
      if (y < 1 || toEdge < 1) return '.'
      const end = 4 + depth * Math.sin(Math.min(toEdge / width, 0.4) * 3.9) - ((x * 7) % 11) / 4
      return y < 5 ? 'g' : y > end ? '.' : 'n'
    }),
  )
  return paint(width, shape.length, (x, y) =>
    shape[y][x] === 'n' ? blend('n0', y / depth - 0.3, x, y) : shape[y][x],
  )
}

const floating = (width: number, distance: number, above = 0) =>
  [island(width), distance, above + 3 - island(width).length] as const

/** A hosted world is always open, high above the clouds. */
const aboveClouds = (width: number, height: number) => {
  const puffs = (x: number, size: number) =>
    Math.abs(Math.sin(x / size)) * 6 + Math.abs(Math.sin(x / (size * 0.6) + 2)) * 4
  return placeAll(sky(width, height, 'evening'), [
    [
      paint(width, height, (x, y) => {
        const near = y - height * 0.95 + puffs(x, 17)
        const far = y - height * 0.88 + puffs(x + 40, 13)
        return near > 0
          ? blend('WWw', near / 12, x, y)
          : far > 0
            ? blend('SOR', far / 12, x, y)
            : '.'
      }),
      0,
      0,
    ],
  ])
}

const vantalSite = (width: number, height: number) =>
  stand(aboveClouds(width, height), [
    [eveningCloud, -70, 70],
    floating(40, -104, 22),
    [fir, -104, 22],
    floating(44, 100, 34),
    [cottage, 100, 34],
    floating(118, 0),
    [crystal, -50],
    [scaffold, 12],
    [crane, 2],
    [worker({ clothes: 'purple', right: 'up' }), -34],
    [worker({ clothes: 'cyan', skin: 'brown', left: 'out' }), 46],
  ])

export default {
  ...inTwoSizes('under-construction-art-cropped', 260, 72, site),
  ...inTwoSizes('under-construction-art-vantals-cropped', 260, 120, vantalSite),
}
