import { finish, frames, grid, paint, place, strip, type Picture } from '@build/pictures'

const shape = grid`
  ..........
  ..rr..rr..
  .rrrrrrrr.
  .rrrrrrrr.
  .rrrrrrrr.
  ..rrrrrr..
  ...rrrr...
  ....rr....
  ..........
  ..........
`
const face = grid`
  #....#
  .#..#.
`

export default {
  'hardcore-heart-animation': strip(frames(14, () => place(finish(shape), face, 2, 3))),
  'hardcore-smoke-animation': strip(
    frames(10, (frame) =>
      paint(22, 39, (x, y) => (Math.hypot(x - 10.5, y - 28 + frame * 2) < 10 - frame ? 'w' : '.')),
    ),
  ),
  'hardcore-border': paint(12, 12, (x, y) => {
    const depth = Math.min(x, y, 11 - x, 11 - y)
    return depth < 3 ? '4rR'[depth] : '.'
  }),
  'hardcore-heart-engraved': shape,
  'hardcore-heart-white': finish(grid`
    ............
    ..www..www..
    .wwwwwwwwww.
    .wwwwwwwwww.
    .w##wwww##w.
    .www#ww#www.
    .wwwwwwwwww.
    ..wwwwwwww..
    ...wwwwww...
    ....wwww....
    .....ww.....
    ............
  `),
} satisfies Record<string, Picture>
