/*
 * Draws two daytime scenes around one locked gate. The gate is assembled once from bars, pillars
 * and padlock and shared, so a change to it shows in both. One scene sets a shield on a post
 * beside it, the other brings two figures, one of them a child, with a key.
 */
import {
  bush,
  finish,
  fir,
  grid,
  inTwoSizes,
  meadow,
  oak,
  paint,
  placeAll,
  player,
  stand,
} from '@build/pictures'

const bars = finish(
  paint(46, 32, (x, y) => {
    // The outer ring stays empty. Inside it, two of every six columns are upright bars, and rows 6
    // to 8 and 25 to 27 are the cross rails.
    if (x < 1 || x > 44 || y < 1 || y > 30) return '.'
    return x % 6 < 2 || (y > 5 && y < 9) || (y > 24 && y < 28) ? 'k' : '.'
  }),
)

const pillar = finish(
  paint(12, 38, (x, y) => {
    if (x < 1 || x > 10 || y < 1 || y > 36 || (y > 4 && (x < 2 || x > 9))) return '.'
    // Below the cap, rows 10, 16, 22 and so on are joints. The upright joint jumps between column
    // 5 and column 9, depending on the row within twelve.
    return y > 4 && (y % 6 === 4 || (x + (y % 12 < 5 ? 0 : 4)) % 8 === 5) ? '2' : 'a'
  }),
)

const padlock = finish(grid`
  ................
  .....aaaaaa.....
  ....aaaaaaaa....
  ...aaa....aaa...
  ...aaa....aaa...
  ...aaa....aaa...
  ...aaa....aaa...
  .yyyyyyyyyyyyyy.
  .yyyyyyyyyyyyyy.
  .yyyyyy##yyyyyy.
  .yyyyy####yyyyy.
  .yyyyyy##yyyyyy.
  .yyyyyy##yyyyyy.
  .yyyyyyyyyyyyyy.
  .yyyyyyyyyyyyyy.
  ................
`)

const shield = finish(grid`
  ........................
  ...........ww...........
  ........wwwwwwww........
  .wwwwwwwwwbbbbwwwwwwwww.
  .wwwwwwbbbbbbbbbbwwwwww.
  .wwbbbbbbbbbbbbbbbbbbww.
  .wwbbbbbbbbbbbbbbbbbbww.
  .wwbbbbbbbbbbbbbWWbbbww.
  .wwbbbbbbbbbbbbWWWbbbww.
  .wwbbbbbbbbbbbWWWbbbbww.
  .wwbbbWWbbbbbWWWbbbbbww.
  .wwbbbWWWbbbWWWbbbbbbww.
  ..wwbbbWWWbWWWbbbbbbww..
  ..wwbbbbWWWWWbbbbbbbww..
  ...wwbbbbWWWbbbbbbbww...
  ....wwbbbbWbbbbbbbww....
  .....wwbbbbbbbbbbww.....
  ......wwwbbbbbbwww......
  ........wwwbbwww........
  ..........wwww..........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ...........nn...........
  ........................
`)

const key = finish(grid`
  ...............
  ..yyyy.........
  .yyyyyy........
  .yy..yyyyyyyyy.
  .yy..yyyyyyyyy.
  .yyyyyy...y.yy.
  ..yyyy....y.yy.
  ...............
`)

/**
 * Positions here count from the top left corner. The bars cover columns 10 to 55, so each pillar
 * overlaps them by two, and they come first to lie behind. The padlock starts at 25 and is 16
 * wide, which centres it in 66.
 */
const gate = placeAll(
  paint(66, 38, () => '.'),
  [
    [bars, 10, 6],
    [pillar, 0, 0],
    [pillar, 54, 0],
    [padlock, 25, 14],
  ],
)

const adultAtGate = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [oak, -100],
    [bush, 80],
    [fir, 104],
    [player({ clothes: 'red', hair: 'coal', skin: 'brown' }), -44],
    [gate, 2],
    [shield, 50],
  ])

/**
 * The gate stands further right than for the adult, which leaves room for two figures and the key.
 */
const childAtGate = (width: number, height: number) =>
  stand(meadow(width, height, 'day'), [
    [oak, -100],
    [bush, 76],
    [fir, 104],
    [player({ clothes: 'orange', hair: 'yellow', isChild: true }), -50],
    [player({ clothes: 'purple', right: 'out' }), -34],
    [key, -18, 7],
    [gate, 28],
  ])

export default {
  ...inTwoSizes('online-safety-adult', 256, 96, adultAtGate),
  ...inTwoSizes('online-safety-child', 256, 96, childAtGate),
}
