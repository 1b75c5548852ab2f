/*
 * Defines the pixel pictures behind the mask icons, as a table from file name to picture. Each key
 * is the name that icons.ts imports from this folder without its .png, so renaming a key means
 * renaming the import too. The shapes are grids drawn here or come from the picture helpers, and
 * most are doubled by mask: the 8 by 8 clock ends up as 16 by 16.
 */
import {
  check,
  cross,
  enlarge,
  fromSet,
  grid,
  person,
  silhouette,
  turn,
  type Picture,
} from '@build/pictures'

/** Masks count two pixels for each one drawn. */
const mask = (picture: Picture) => enlarge(silhouette(picture, '#'), 2)

/**
 * Points left, 4 wide and 7 high. The other directions are turns of this one, so a change here
 * changes all four arrows.
 */
const arrow = grid`
  ...#
  ..##
  .##.
  ##..
  .##.
  ..##
  ...#
`

/**
 * The finished sizes have to equal those in icons.ts: one more row in the 8 by 12 delete grid
 * would need a height of 26 there instead of 24. The player and vantalsStories pictures skip the
 * doubling and count 12 by 12 as they are.
 */
export default {
  'arrowBack.icon': mask(arrow),
  'arrowDown.icon': mask(turn(turn(turn(arrow)))),
  'arrowForward.icon': mask(turn(turn(arrow))),
  'arrowUp.icon': mask(turn(arrow)),
  'check.icon': mask(check('#')),
  'clock.icon': mask(grid`
    ..####..
    .######.
    ###.####
    ###.####
    ###...##
    ########
    .######.
    ..####..
  `),
  'cloud-sync.icon': mask(grid`
    ....###...
    ..######..
    .########.
    ##########
    ##########
    ..........
    ..#....#..
    .###...#..
    ..#...###.
    ..#....#..
  `),
  'cross.icon': mask(cross('#')),
  'delete.icon': mask(grid`
    ........
    ..####..
    ########
    ........
    .######.
    .#.##.#.
    .#.##.#.
    .#.##.#.
    .#.##.#.
    .#.##.#.
    .######.
    ........
  `),
  'docsPage.icon': mask(grid`
    #######...
    #######.#.
    #######.##
    #######...
    ##########
    ##......##
    ##########
    ##......##
    ##########
    ##....####
    ##########
    ##########
  `),
  'docsSection.icon': mask(grid`
    ####....
    ########
    #......#
    ########
    ########
    ########
    ########
    ########
  `),
  'enter.icon': mask(fromSet('login', '#')),
  'externalLink.icon': mask(fromSet('external-link', '#')),
  'magnifyingGlass.icon': mask(fromSet('search', '#')),
  'off.icon': mask(grid`
    .####.
    ##..##
    #....#
    #....#
    ##..##
    .####.
  `),
  'on.icon': mask(Array<string>(6).fill('#')),
  'player.icon': silhouette(person, '#'),
  'vantalsStories.icon': grid`
    ............
    ####....####
    #####..#####
    #...#..#...#
    #####..#####
    #...#..#...#
    #####..#####
    #...#..#...#
    #####..#####
    ############
    ....####....
    ............
  `,
  'warning.icon': mask(grid`
    .....##.....
    ....####....
    ....####....
    ...##..##...
    ...##..##...
    ..###..###..
    ..###..###..
    .####..####.
    .##########.
    #####..#####
    #####..#####
    ############
  `),
}
