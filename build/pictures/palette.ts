/**
 * The colours of all pictures. Each has a highlight (capital letter), a body (small letter) and a
 * shade (the sign after them); drawings use the body, and `light` chooses among the three.
 */
const COLOURS = {
  white: ['Ww1', '#ffffff', '#e6e8eb', '#b1b2b5'],
  ash: ['Aa2', '#d0d1d4', '#a3a5a9', '#74767a'],
  coal: ['Kk3', '#77797d', '#4c4d50', '#36373a'],
  red: ['Rr4', '#ff8080', '#d93636', '#990f0f'],
  orange: ['Oo5', '#ffb366', '#e08428', '#a65b11'],
  yellow: ['Yy6', '#fff0a0', '#f5c932', '#b98310'],
  green: ['Gg7', '#a0e081', '#52a535', '#2a641c'],
  blue: ['Bb8', '#8cb3ff', '#2e6be5', '#17429c'],
  purple: ['Pp9', '#ac90f3', '#7345e5', '#4a1cac'],
  brown: ['Nn0', '#c9965c', '#8f5f34', '#5e3c20'],
  skin: ['Ff+', '#ffdcb8', '#e3ab7d', '#b0764c'],
  cyan: ['Cc-', '#d2f3ff', '#6cc5ec', '#3583b5'],
  sand: ['Ss=', '#fbeec1', '#e3cb8f', '#b89a5f'],
  night: ['Ii~', '#5d6da3', '#38436f', '#232a4b'],
} as const satisfies Record<string, readonly [keys: string, ...shades: string[]]>

export type Colour = keyof typeof COLOURS

export const CLEAR = '.'
export const OUTLINE = '#'

/** Highlight, body and shade of a colour, as letters. */
export const tones = (colour: Colour) => COLOURS[colour][0]

const TONES = Object.values(COLOURS).map(([keys]) => keys)

/** The three letters that a body letter stands for; nothing for highlights, shades and the rest. */
export const tonesOf = (letter: string) => TONES_BY_BODY.get(letter)

const TONES_BY_BODY = new Map(TONES.map((keys) => [keys.charAt(1), keys]))

/** Every letter that a picture may hold, with its colour. */
export const PALETTE: ReadonlyMap<string, string> = new Map([
  [CLEAR, '#00000000'],
  [OUTLINE, '#1e1e1f'],
  ...Object.values(COLOURS).flatMap(([keys, ...shades]) =>
    shades.map((shade, tone): [string, string] => [keys.charAt(tone), shade]),
  ),
])

/** The next tone down, as on the side that turns away from the light. */
export const darker = (letter: string) => DARKER.get(letter) ?? letter

const DARKER = new Map(
  TONES.flatMap(([highlight, body, shade]): [string, string][] => [
    [highlight, body],
    [body, shade],
  ]),
)
