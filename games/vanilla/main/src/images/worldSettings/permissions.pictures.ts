import { grid, silhouette, type Picture } from '@build/pictures'

/** What somebody may do in a world: look around, build, or rule it. */
const marks = {
  visitor: grid`
    ............
    ............
    ...######...
    .###....###.
    ###..##..###
    ##..####..##
    ##..####..##
    ###..##..###
    .###....###.
    ...######...
    ............
    ............
  `,
  member: grid`
    ............
    .###.####...
    .##########.
    .##########.
    .###.###.###
    .....###..##
    .....###....
    .....###....
    .....###....
    .....###....
    .....###....
    ............
  `,
  operator: grid`
    ............
    .....##.....
    .#...##...#.
    .##.####.##.
    .##.####.##.
    .##########.
    .##########.
    .##########.
    ............
    .##########.
    .##########.
    ............
  `,
}

/** They have the colours of the text beside them, which the numbers stand for. */
const inStates = (name: string, mark: Picture) => ({
  [`${name}Gray10`]: silhouette(mark, 'W'),
  [`${name}Gray70`]: silhouette(mark, 'k'),
  [`${name}Gray90`]: mark,
})

export default {
  ...inStates('visitor', marks.visitor),
  ...inStates('member', marks.member),
  ...inStates('operator', marks.operator),
}
