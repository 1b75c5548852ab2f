import { finish, house, paint, pine, placeAll } from '@build/pictures'

/** A world of its own, high in the air: that is how hosted worlds are drawn. */
export const skyIsland = placeAll(
  paint(60, 44, () => '.'),
  [
    [house, 8, 2],
    [pine, 32, 0],
    [
      finish(
        paint(60, 30, (x, y) => {
          const across = Math.abs(x - 29.5)
          // Steps of two pixels, as everything is made of blocks.
          const reach = y < 6 ? 28 : 26 - 1.3 * (Math.floor((y - 6) / 3) * 3) - ((x >> 2) % 3) * 2
          if (y < 1 || y > 28 || across > reach) return '.'
          return y < 6 ? 'g' : y < 12 ? 'n' : 'a'
        }),
      ),
      0,
      13,
    ],
  ],
)
