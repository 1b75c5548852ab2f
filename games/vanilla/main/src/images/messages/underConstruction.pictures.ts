/*
 * Draws a building site twice: on a plain meadow, and on islands that float above a bank of
 * clouds. The second scene builds its own background instead of a meadow, and lists each island
 * before the things on it, so that they stand in front of its grass.
 */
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
  sky,
  stand,
  type Picture,
} from '@build/pictures'
import { barrier, cone, crane, scaffold, worker } from '../buildingSite'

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
  // Width 118 gives a depth of 30 and a canvas of 36 rows, whose last row stays empty because the
  // earth ends at 34 at the latest.
  const depth = Math.round(width / 4)
  const shape = finish(
    paint(width, depth + 6, (x, y) => {
      const toEdge = Math.min(x, width - 1 - x)
      if (y < 1 || toEdge < 1) return '.'
      // The sine reaches its full depth at 40 percent of the width and stays there, which makes
      // the underside flat in the middle. The remainder takes off up to 2.5 rows, for a ragged
      // edge.
      const end = 4 + depth * Math.sin(Math.min(toEdge / width, 0.4) * 3.9) - ((x * 7) % 11) / 4
      return y < 5 ? 'g' : y > end ? '.' : 'n'
    }),
  )
  // Shading follows `finish` and touches only cells that are still 'n', so grass and whatever else
  // `finish` left stay as they are.
  return paint(width, shape.length, (x, y) =>
    shape[y][x] === 'n' ? blend('n0', y / depth - 0.3, x, y) : shape[y][x],
  )
}

/**
 * Puts the island's top 3 rows above the height its things stand on, so their feet sink into the
 * grass. Width 40 gives 16 rows, and with 22 above it starts at 9.
 */
const floating = (width: number, distance: number, above = 0) =>
  [island(width), distance, above + 3 - island(width).length] as const

/** A hosted world is always open, high above the clouds. */
const aboveClouds = (width: number, height: number) => {
  const puffs = (x: number, size: number) =>
    Math.abs(Math.sin(x / size)) * 6 + Math.abs(Math.sin(x / (size * 0.6) + 2)) * 4
  return placeAll(sky(width, height, 'evening'), [
    [
      paint(width, height, (x, y) => {
        // Larger puffs raise the edge of a cloud. The near bank is tested first and so hides the
        // far one, whose shift of 40 and size of 13 give it other bumps.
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
