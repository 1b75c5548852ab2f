import { cloud, placeAll, enlarge, finish, grid, house, land, sky, tree } from '@build/pictures'

const landscape = placeAll(
  land(
    placeAll(
      land(
        placeAll(sky(128, 72, 'day'), [
          [cloud, 18, 10],
          [cloud, 88, 16],
        ]),
        { colour: 'cyan', top: 36, rise: 8, seed: 2 },
      ),
      [],
    ),
    { colour: 'green', top: 52, rise: 5, seed: 5 },
  ),
  [
    [house, 72, 41],
    [tree, 22, 42],
    [tree, 38, 45],
  ],
)

export default {
  // Worlds are shown smoothly scaled, as the game's own pictures of them are; large pixels stay sharp.
  'worlds/world-preview-default': enlarge(landscape, 4),
  'worlds/cloud-sync-default': enlarge(landscape, 4),
  'worlds/hardcore-heart': finish(grid`
    ..............
    ..rrrr..rrrr..
    .rrrrrrrrrrrr.
    .rrrrrrrrrrrr.
    .rr##rrrr##rr.
    .rr##rrrr##rr.
    .rrrrrrrrrrrr.
    ..rrrr##rrrr..
    ...rrrrrrrr...
    ....r#rr#r....
    .....rrrr.....
    ......rr......
    ..............
  `),
}
