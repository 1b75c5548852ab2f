import { CLEAR, OUTLINE, tones, tonesOf, type Colour } from './palette'

/** Rows of equal length, one letter of the palette per pixel. */
export type Picture = readonly string[]

/** A picture written out. Indentation and empty lines around it don't count. */
export function grid(text: TemplateStringsArray): Picture {
  const rows = text.join('').trim().split(/\s+/)
  const uneven = rows.findIndex((row) => row.length !== rows[0].length)
  if (uneven > 0) throw new Error(`Row ${uneven + 1} differs in length:\n${rows.join('\n')}`)
  return rows
}

/** A picture computed pixel by pixel. */
export const paint = (
  width: number,
  height: number,
  letterAt: (x: number, y: number) => string,
): Picture =>
  Array.from({ length: height }, (_, y) =>
    Array.from({ length: width }, (_, x) => letterAt(x, y)).join(''),
  )

export const widthOf = (picture: Picture) => picture[0].length

/** The letter at a place, clear outside of the picture. */
export const letterAt = (picture: Picture, x: number, y: number) => picture[y]?.[x] ?? CLEAR

/** Lays a part over a picture with its upper left corner at a place; in the middle if none is given. */
export function place(
  picture: Picture,
  part: Picture,
  left = Math.floor((widthOf(picture) - widthOf(part)) / 2),
  top = Math.floor((picture.length - part.length) / 2),
): Picture {
  return picture.map((row, y) => {
    const from = Math.max(left, 0)
    const over = part[y - top]?.slice(from - left, Math.max(row.length - left, 0))
    if (!over) return row
    const below = row.slice(from, from + over.length)
    const drawn = over.includes(CLEAR) ? over.replace(/\./g, (_, x: number) => below[x]) : over
    return row.slice(0, from) + drawn + row.slice(from + over.length)
  })
}

/** Lays several parts over a picture, each over the ones before it. */
export const placeAll = (
  picture: Picture,
  parts: readonly (readonly [part: Picture, left: number, top: number])[],
): Picture => parts.reduce((under, [part, left, top]) => place(under, part, left, top), picture)

/** Exchanges colours, with all their tones. */
export function recolour(picture: Picture, change: { [From in Colour]?: Colour }): Picture {
  const letters = new Map<string, string>()
  for (const [from, to] of Object.entries(change) as [Colour, Colour][])
    for (let tone = 0; tone < 3; tone++) letters.set(tones(from)[tone], tones(to)[tone])
  return picture.map((row) => row.replace(/./g, (letter) => letters.get(letter) ?? letter))
}

/** Draws everything that is not clear in one letter. */
export const silhouette = (picture: Picture, letter: string): Picture =>
  picture.map((row) => row.replace(/[^.]/g, letter))

/** Left becomes right. */
export const mirror = (picture: Picture): Picture =>
  picture.map((row) => [...row].reverse().join(''))

/** A quarter turn clockwise. */
export const turn = (picture: Picture): Picture =>
  paint(picture.length, widthOf(picture), (x, y) => picture[picture.length - 1 - x][y])

export const enlarge = (picture: Picture, factor: number): Picture =>
  paint(widthOf(picture) * factor, picture.length * factor, (x, y) =>
    letterAt(picture, Math.floor(x / factor), Math.floor(y / factor)),
  )

/**
 * Lights a flat drawing from above-left: edges that face the light become highlights, those that
 * face away become shades, and lines of a single pixel keep their colour.
 */
export function light(picture: Picture): Picture {
  return paint(widthOf(picture), picture.length, (x, y) => {
    const letter = picture[y][x]
    const shades = tonesOf(letter)
    if (!shades) return letter
    const isEdge = (dx: number, dy: number) => letterAt(picture, x + dx, y + dy) !== letter
    const lit = Number(isEdge(-1, 0) || isEdge(0, -1))
    const dark = Number(isEdge(1, 0) || isEdge(0, 1))
    return shades[1 - lit + dark]
  })
}

/** Draws the outline into the clear pixels beside the drawing. */
export function outline(picture: Picture): Picture {
  const isDrawn = (letter = CLEAR) => letter !== CLEAR
  return picture.map((row, y) => {
    const [above = '', below = ''] = [picture[y - 1], picture[y + 1]]
    return row.replace(/\./g, (_, x: number) =>
      isDrawn(row[x - 1]) || isDrawn(row[x + 1]) || isDrawn(above[x]) || isDrawn(below[x])
        ? OUTLINE
        : CLEAR,
    )
  })
}

/** Only the edge of a drawing, in dashes: something that is missing, or still to come. */
export const dashes = (picture: Picture, letter = 'W'): Picture =>
  paint(widthOf(picture), picture.length, (x, y) => {
    const isClear = (dx: number, dy: number) => letterAt(picture, x + dx, y + dy) === CLEAR
    if (isClear(0, 0) || (x + 2 * y) % 6 > 3) return CLEAR
    return isClear(-1, 0) || isClear(1, 0) || isClear(0, -1) || isClear(0, 1) ? letter : CLEAR
  })

export const finish = (picture: Picture): Picture => outline(light(picture))

// The thresholds of a 4 by 4 pattern in which neighbours lie far apart.
const PATTERN = [0, 8, 2, 10, 12, 4, 14, 6, 3, 11, 1, 9, 15, 7, 13, 5]

/**
 * One of several letters, by how far (0 to 1) a place lies between the first and the last. Halfway
 * between two letters their pixels mix in a regular pattern, as for a sky or the slope of a hill.
 */
export function blend(letters: string, amount: number, x: number, y: number): string {
  const position = (amount < 0 ? 0 : amount > 1 ? 1 : amount) * (letters.length - 1)
  const threshold = 0.25 + (PATTERN[(y % 4) * 4 + (x % 4)] + 0.5) / 32
  const mixed = position % 1
  return letters[position - mixed + (mixed > threshold ? 1 : 0)]
}
