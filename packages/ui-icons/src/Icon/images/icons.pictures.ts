import {
  arrowBack,
  arrowDown,
  arrowForward,
  arrowUp,
  check,
  cross,
  enlarge,
  fromSet,
  grid,
  person,
  silhouette,
  type Picture,
} from '@build/pictures'

/** Masks count two pixels for each one drawn. */
const mask = (picture: Picture) => enlarge(silhouette(picture, '#'), 2)

export default {
  'arrowBack.icon': mask(arrowBack('#')),
  'arrowDown.icon': mask(arrowDown('#')),
  'arrowForward.icon': mask(arrowForward('#')),
  'arrowUp.icon': mask(arrowUp('#')),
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
