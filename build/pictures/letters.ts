/*
 * Turns short texts into pictures by setting drawn letters side by side. As the module loads,
 * `alphabet` cuts each sheet of letters into a map from character to picture. `letter` and `word`
 * differ only in the map they hand to `write`, which looks up each character and joins the
 * pictures row by row. Capitals and small letters are different keys.
 */
import type { Picture } from './draw'

/**
 * Pixel letters for key caps and buttons: a large alphabet for a single letter, and a small one for
 * words. Each row of letters is drawn side by side, a blank column between them.
 */
const LARGE = alphabet([
  [
    'ABCDEFGHI',
    `
    .####. #####. .##### ####.. ###### ###### .##### ##..## ######
    ##..## ##..## ##.... ##.##. ##.... ##.... ##.... ##..## ..##..
    ##..## #####. ##.... ##..## #####. #####. ##.### ###### ..##..
    ###### ##..## ##.... ##..## ##.... ##.... ##..## ##..## ..##..
    ##..## ##..## ##.... ##.##. ##.... ##.... ##..## ##..## ..##..
    ##..## #####. .##### ####.. ###### ##.... .##### ##..## ######`,
  ],
  [
    'JKLMNOPQR',
    `
    ....## ##..## ##.... #....# ##..## .####. #####. .####. #####.
    ....## ##.##. ##.... ##..## ###.## ##..## ##..## ##..## ##..##
    ....## ####.. ##.... ###### ###### ##..## ##..## ##..## ##..##
    ....## ####.. ##.... #.##.# ##.### ##..## #####. ##..## #####.
    ##..## ##.##. ##.... #....# ##..## ##..## ##.... ##.##. ##.##.
    .####. ##..## ###### #....# ##..## .####. ##.... .###.# ##..##`,
  ],
  [
    'STUVWXYZ',
    `
    .##### ###### ##..## ##..## #....# ##...## ##..## ######
    ##.... ..##.. ##..## ##..## #....# .##.##. ##..## ....##
    .####. ..##.. ##..## ##..## #.##.# ..###.. .####. ...##.
    ....## ..##.. ##..## ##..## ###### ..###.. ..##.. .##...
    ....## ..##.. ##..## .####. ##..## .##.##. ..##.. ##....
    #####. ..##.. .####. ..##.. #....# ##...## ..##.. ######`,
  ],
  [
    '0123456789',
    `
    .####. ..##.. #####. #####. ##..## ###### .####. ###### .####. .####.
    ##..## .###.. ....## ....## ##..## ##.... ##.... ....## ##..## ##..##
    ##.### ..##.. ....## ..###. ##..## #####. #####. ...##. .####. ##..##
    ###.## ..##.. .####. ....## ###### ....## ##..## ..##.. ##..## .#####
    ##..## ..##.. ##.... ....## ....## ....## ##..## ..##.. ##..## ....##
    .####. .####. ###### #####. ....## #####. .####. ..##.. .####. .####.`,
  ],
  [
    '[]',
    `
    .####. .####.
    .##... ...##.
    .##... ...##.
    .##... ...##.
    .##... ...##.
    .####. .####.`,
  ],
])

/**
 * Widths vary: `l` takes one column, `r`, `t` and the brackets two, the others three. The height
 * must stay five for all, because `write` joins them by row.
 */
const SMALL = alphabet([
  [
    'ABCELRSTZ123[]',
    `
    ### ##. ### ### #.. ##. ### ### ### .#. ### ### ## ##
    #.# #.# #.. #.. #.. #.# #.. .#. ..# ##. ..# ..# #. .#
    ### ##. #.. ##. #.. ##. ### .#. .#. .#. ### .## #. .#
    #.# #.# #.. #.. #.. #.# ..# .#. #.. .#. #.. ..# #. .#
    #.# ##. ### ### ### #.# ### .#. ### ### ### ### ## ##`,
  ],
  [
    'lrt',
    `
    # .. #.
    # .. ##
    # ## #.
    # #. #.
    # #. .#`,
  ],
])

type Alphabet = ReadonlyMap<string, Picture>

/**
 * A function declaration, because `LARGE` and `SMALL` above call it while the module loads, before
 * a constant down here would have its value.
 */
function alphabet(lines: [letters: string, drawing: string][]): Alphabet {
  return new Map(
    lines.flatMap(([letters, drawing]) => {
      // Clear pixels are dots, so a blank only parts letters. It must be a single one: a second
      // would add an empty piece and shift the letters after it.
      const rows = drawing
        .trim()
        .split('\n')
        .map((row) => row.trim().split(' '))
      // Piece `i` of every row belongs to character `i`: the `t` of `lrt` collects `#.`, `##`,
      // `#.`, `#.`, `.#`.
      return [...letters].map((letter, i): [string, Picture] => [letter, rows.map((row) => row[i])])
    }),
  )
}

/** A single letter, 6 by 6 pixels; only an X needs 7 to look like one. */
export const letter = (text: string, colour = '#') => write(LARGE, text, colour)

/** A short word, 5 pixels high. */
export const word = (text: string, colour = '#') => write(SMALL, text, colour)

function write(alphabet: Alphabet, text: string, colour: string): Picture {
  const letters = [...text].map((character) => {
    const drawn = alphabet.get(character)
    // Fails here by name, rather than further down on a missing picture.
    if (!drawn) throw new Error(`There is no pixel letter for "${character}" yet`)
    return drawn
  })
  // The first letter sets the number of rows, so the text needs at least one character. The top
  // row of `lt` joins `#` and `#.` to `#.#.`.
  return letters[0].map((_, y) =>
    letters
      .map((drawn) => drawn[y])
      .join('.')
      .replace(/#/g, colour),
  )
}
