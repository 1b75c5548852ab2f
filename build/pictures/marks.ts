/*
 * Draws the shapes in two ways. Arrows, cross, check and `off` pass through `inLetter` and become
 * functions that give the shape in the letter they are called with; they fill their grid to the
 * edge, as they stay flat. The larger ones are plain pictures of 12 by 12 in body letters, with
 * the clear margin that `finish` needs for its outline. `ping` calls `finish` itself, after
 * letters from its argument have replaced the digits.
 */
import { finish, grid, silhouette, turn, type Picture } from './draw'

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
/**
 * The arrow is drawn pointing left, and each `turn` takes it a clockwise quarter further: up,
 * right, down.
 */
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

/** What a switch shows while it is off. */
export const off = inLetter(grid`
  .####.
  ##..##
  #....#
  #....#
  ##..##
  .####.
`)

export const plus = grid`
  ............
  ....wwww....
  ....wwww....
  ....wwww....
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  ....wwww....
  ....wwww....
  ....wwww....
  ............
`

/**
 * The empty row between head and shoulders leaves room for an outline there too.
 */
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

/** Three bars; those that are missing stay dark, so that the colour is not the only sign. */
export const ping = (bars: string): Picture =>
  finish(
    grid`
      ..........
      .......33.
      .......33.
      .......33.
      ....22.33.
      ....22.33.
      .11.22.33.
      .11.22.33.
      .11.22.33.
      ..........
    `.map((row) => row.replace(/\d/g, (bar) => bars[Number(bar) - 1])),
  )
