/*
 * Draws keys and mouse buttons as rows of letters, one letter for each cell, and exports them by
 * name. A label is placed on a blank cap, which widen and lower reshape where needed. The mouse is
 * a single drawing with numbered parts, which mouseWith colours differently for each picture.
 */
import { finish, grid, letter, place, widthOf, word, type Picture } from '@build/pictures'

/** A key seen from above: its top catches the light, its front lies in the shade below. */
const cap = grid`
  .##########.
  #WWWWWWWWWW#
  #WwwwwwwwwW#
  #WwwwwwwwwW#
  #WwwwwwwwwW#
  #WwwwwwwwwW#
  #WwwwwwwwwW#
  #WwwwwwwwwW#
  #WwwwwwwwwW#
  #2222222222#
  #2222222222#
  .##########.
`
/**
 * Repeats column 5 four more times, so a row of 12 cells grows to 16 and both ends keep their
 * outline.
 */
const widen = (key: Picture) => key.map((row) => row.slice(0, 6) + row[5].repeat(4) + row.slice(6))

/** Takes a row off a key's top and its front. */
const lower = (key: Picture) => {
  // The blank rows make up for rows 4 and 10, which are left out, so the height stays 12.
  const blank = '.'.repeat(widthOf(key))
  return [blank, ...key.slice(0, 4), ...key.slice(5, 10), ...key.slice(11), blank]
}
/** The smaller forms leave room around the key. */
const smallCap = grid`
  ............
  ..########..
  .#WWWWWWWW#.
  .#WwwwwwwW#.
  .#WwwwwwwW#.
  .#WwwwwwwW#.
  .#WwwwwwwW#.
  .#WwwwwwwW#.
  .#WwwwwwwW#.
  .#22222222#.
  ..########..
  ............
`

const key = (label: Picture) => place(cap, label, undefined, 2)
/**
 * The length counts rows, not letters: the sign for Space has 5 and starts at row 3, that for
 * Enter has 6 and starts at row 2.
 */
const wideKey = (label: Picture) => place(widen(cap), label, undefined, label.length < 6 ? 3 : 2)
const smallKey = (label: Picture) => place(smallCap, label, undefined, 3)

/** The parts are numbered: left button, wheel, right button, and the wheel's surroundings. */
const mouse = grid`
  ............
  ..11144333..
  .1111443333.
  .1111223333.
  .1111223333.
  .1111223333.
  .1111443333.
  .##########.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  .wwwwwwwwww.
  ..wwwwwwww..
  ...wwwwww...
  ............
`
/**
 * Needs four letters, one for each part in order: 'bkw#' puts b on the left button, 'wkb#' on the
 * right one.
 */
const mouseWith = (colours: string) =>
  finish(mouse.map((row) => row.replace(/\d/g, (part) => colours[Number(part) - 1])))

/**
 * The letter T goes by the name placeholder, which PCImages uses for KEY_T.
 */
export default {
  ...Object.fromEntries(
    [...'0123456789ACDEFMQRSVWXYZ'].map((name) => [`images/${name}`, key(letter(name))]),
  ),
  'images/placeholder': key(letter('T')),
  'images/BracketOpen': key(letter('[')),
  'images/BracketClose': key(letter(']')),
  'images/ESC': wideKey(word('ESC')),
  'images/Tab': wideKey(word('TAB')),
  'images/Ctrl': wideKey(word('Ctrl')),
  'images/BracketOpen_small': smallKey(word('[')),
  'images/BracketClose_small': smallKey(word(']')),
  'images/Ctrl_small': place(lower(widen(cap)), word('Ctrl'), undefined, 3),
  'images/MouseLeftClick': mouseWith('bkw#'),
  'images/MouseRightClick': mouseWith('wkb#'),
  'images/MouseMiddleClick': place(
    mouseWith('wkw#'),
    grid`
      #BB#
      BBbb
      BBbb
      bb88
      bb88
      #88#
    `,
    4,
    1,
  ),
  'images/MouseMiddleScroll': place(
    mouseWith('wkw#'),
    grid`
      .BB.
      bbbb
      .kk.
      .kk.
      bbbb
      .88.
    `,
    4,
    1,
  ),
  'images/Enter': wideKey(grid`
    .......#
    ..#....#
    .##....#
    ########
    .##.....
    ..#.....
  `),
  'images/Shift': wideKey(grid`
    ...##...
    ..####..
    .######.
    ########
    ..####..
    ..####..
  `),
  'images/Space': wideKey(grid`
    ..........
    ..........
    #........#
    #........#
    ##########
  `),
}
