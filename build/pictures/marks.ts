import { grid, silhouette, turn, type Picture } from './draw'

/** Shapes that several icons share, in one flat letter of their own choice. */
const inLetter = (shape: Picture) => (letter: string) => silhouette(shape, letter)

const arrow = grid`
  ...#
  ..##
  .##.
  ##..
  ##..
  .##.
  ..##
  ...#
`
export const arrowBack = inLetter(arrow)
export const arrowUp = inLetter(turn(arrow))
export const arrowForward = inLetter(turn(turn(arrow)))
export const arrowDown = inLetter(turn(turn(turn(arrow))))

export const cross = inLetter(grid`
  ##...##
  ###.###
  .#####.
  ..###..
  .#####.
  ###.###
  ##...##
`)

export const check = inLetter(grid`
  .......#
  ......##
  #....##.
  ##..##..
  .####...
  ..##....
`)

export const person = grid`
  ............
  ....wwww....
  ...wwwwww...
  ...wwwwww...
  ...wwwwww...
  ....wwww....
  ............
  ...wwwwww...
  ..wwwwwwww..
  .wwwwwwwwww.
  .wwwwwwwwww.
  ............
`

export const heart = grid`
  ............
  ..www..www..
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  ..wwwwwwww..
  ...wwwwww...
  ....wwww....
  .....ww.....
  ............
`

export const gear = grid`
  ............
  .....aa.....
  ..aa.aa.aa..
  ..aaaaaaaa..
  ...aaaaaa...
  .aaaa..aaaa.
  .aaaa..aaaa.
  ...aaaaaa...
  ..aaaaaaaa..
  ..aa.aa.aa..
  .....aa.....
  ............
`
