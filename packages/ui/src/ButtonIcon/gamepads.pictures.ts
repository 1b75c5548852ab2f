/*
 * Draws the pictures of four gamepad families and exports them under names made of folder and
 * picture. Shapes are grids in which k is the material, and stars mark cells that get their colour
 * later. The function family draws the shoulder buttons, sticks and directions from what sets a
 * family apart, and hands back button and press, with which zentro, padWithoutLetters and nintendo
 * draw the rest. Shape, mark and colour stay separate until then, so one shape can serve several
 * families.
 */
import {
  finish,
  grid,
  letter,
  light,
  mirror,
  place,
  recolour,
  turn,
  word,
  type Colour,
  type Picture,
} from '@build/pictures'

/**
 * The buttons of four families of gamepads. All are drawn in the same material, coal, and take that
 * of their family with their lettering. They show form and place, and no maker's own signs.
 */
const round10 = grid`
  ..........
  ...kkkk...
  ..kkkkkk..
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  ..kkkkkk..
  ...kkkk...
  ..........
`
/**
 * Carries the four letter buttons in each family.
 */
const round12 = grid`
  ............
  ...kkkkkk...
  ..kkkkkkkk..
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  ..kkkkkkkk..
  ...kkkkkk...
  ............
`
/**
 * The base of the sticks, 14 by 14 like moves and presses, which are laid over it.
 */
const round14 = grid`
  ..............
  ....kkkkkk....
  ..kkkkkkkkkk..
  ..kkkkkkkkkk..
  .kkkkkkkkkkkk.
  .kkkkkkkkkkkk.
  .kkkkkkkkkkkk.
  .kkkkkkkkkkkk.
  .kkkkkkkkkkkk.
  .kkkkkkkkkkkk.
  ..kkkkkkkkkk..
  ..kkkkkkkkkk..
  ....kkkkkk....
  ..............
`
const pill = grid`
  ..........
  ...kkkk...
  ..kkkkkk..
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  .kkkkkkkk.
  ..kkkkkk..
  ...kkkk...
  ..........
`
/**
 * Drawn for the left side, as are flatTrigger and bumper; family mirrors them for the right.
 */
const uprightTrigger = grid`
  ............
  .....kkkkk..
  ...kkkkkkkk.
  ..kkkkkkkkk.
  ..kkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  .kkkkkkkkkk.
  ..kkkkkkkk..
  ............
`
const flatTrigger = grid`
  ................
  ...kkkkkkkkkkk..
  ..kkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  ..kkkkkkkkkkkkk.
  ...kkkkkkkkkkkk.
  .....kkkkkkkkk..
  ................
`
const bumper = grid`
  ................
  ................
  ....kkkkkkkkkk..
  ..kkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkk..
  ................
  ................
`
/** The whole gamepad, seen from above. */
const touchpad = grid`
  ................
  ..kkkkkkkkkkkk..
  .kkk********kkk.
  .kkk********kkk.
  .kkk********kkk.
  .kkk********kkk.
  .kkkkkkkkkkkkkk.
  .kkkk33kk33kkkk.
  .kkkk33kk33kkkk.
  .kkkk......kkkk.
  ..kk........kk..
  ................
`

/**
 * The stars here and in windows turn into the family's ink when button fills them.
 */
const lines = grid`
  ****
  ....
  ****
  ....
  ****
`
const windows = grid`
  ****..
  *..*..
  *.****
  ***..*
  ..*..*
  ..****
`

/** Each pad shows its upper button in use; turned, it shows the others. */
const crossPad = grid`
  ................
  ......****......
  ......****......
  ......****......
  ......****......
  ......****......
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  .kkkkkkkkkkkkkk.
  ......kkkk......
  ......kkkk......
  ......kkkk......
  ......kkkk......
  ......kkkk......
  ................
`
/**
 * Square like the other two pads, so that a quarter turn keeps its size.
 */
const wedgePad = grid`
  ................
  .....******.....
  .....******.....
  .....******.....
  .....******.....
  .kkkk.****.kkkk.
  .kkkkk.**.kkkkk.
  .kkkkkk..kkkkkk.
  .kkkkkk..kkkkkk.
  .kkkkk.kk.kkkkk.
  .kkkk.kkkk.kkkk.
  .....kkkkkk.....
  .....kkkkkk.....
  .....kkkkkk.....
  .....kkkkkk.....
  ................
`
const dotPad = grid`
  ................
  ......****......
  .....******.....
  .....******.....
  ......****......
  ..kk........kk..
  .kkkk......kkkk.
  .kkkk......kkkk.
  .kkkk......kkkk.
  .kkkk......kkkk.
  ..kk........kk..
  ......kkkk......
  .....kkkkkk.....
  .....kkkkkk.....
  ......kkkk......
  ................
`
/** Four buttons on a round plate, for pads whose buttons have no letters. */
const buttonsByPlace = grid`
  ............
  ....****....
  ...******...
  ...******...
  ...******...
  ...******...
  .aa.****.aa.
  .aa......aa.
  ............
  .....aa.....
  .....aa.....
  ............
`

/** Laid over a stick: it moves in all directions, or it is pressed. */
const moves = grid`
  ..............
  ......**......
  .....****.....
  ..............
  ..............
  ..*........*..
  .**........**.
  .**........**.
  ..*........*..
  ..............
  ..............
  .....****.....
  ......**......
  ..............
`
/**
 * The arrow ends at row 4, which leaves room for the letter that L3 and R3 place from row 6 on.
 */
const presses = grid`
  ..............
  ..............
  ....******....
  .....****.....
  ......**......
  ..............
  ..............
  ..............
  ..............
  ..............
  ..............
  ..............
  ..............
  ..............
`

interface Family {
  material: Colour
  /** The letter of the colour for marks, and of that for the part of a pad that is in use. */
  ink: string
  lit: string
  /** What is written on the upper and lower shoulder buttons of either side. */
  shoulders: readonly [LB: string, RB: string, LT: string, RT: string]
  /**
   * Has to be the left trigger, as the right one is its mirror image.
   */
  trigger: Picture
  /**
   * Has to be square with its upper button in stars, since the other directions are turns of it.
   */
  pad: Picture
}

/**
 * A picture without stars comes back with the same rows, so button also accepts a mark that is
 * already coloured.
 */
const fill = (picture: Picture, letter: string) => picture.map((row) => row.replace(/\*/g, letter))

/** What differs between families only by material and lettering, and a way to draw the rest. */
function family({ material, ink, lit, shoulders, trigger, pad }: Family) {
  // The mark goes on after finish and keeps its plain ink. In press the stars are filled first, so
  // the lit part goes through finish with the rest.
  const button = (shape: Picture, mark: Picture, x?: number, y?: number) =>
    place(recolour(finish(shape), { coal: material }), fill(mark, ink), x, y)
  const press = (picture: Picture) => finish(fill(recolour(picture, { coal: material }), lit))

  // Written in stars, so that button can give the letters the family's ink.
  const [LB, RB, LT, RT] = shoulders.map((text) => word(text, '*'))
  const up = press(pad)
  // The turn comes before press, so that whatever finish does is not turned along. One turn takes
  // the lit button from the top to the right, two to the bottom and three to the left.
  const right = press(turn(pad))
  const down = press(turn(turn(pad)))
  const left = press(turn(turn(turn(pad))))
  // The right shoulder shapes are mirrored before their lettering goes on, or it would read
  // backwards.
  return {
    button,
    press,
    pictures: {
      LB: button(bumper, LB),
      RB: button(mirror(bumper), RB),
      LT: button(trigger, LT),
      RT: button(mirror(trigger), RT),
      Up: up,
      Right: right,
      Down: down,
      Left: left,
      LS: button(round14, place(moves, letter('L', '*'))),
      RS: button(round14, place(moves, letter('R', '*'))),
      L3: button(round14, place(presses, letter('L', '*'), 4, 6)),
      R3: button(round14, place(presses, letter('R', '*'), 4, 6)),
    },
  }
}

/**
 * With the folder ZentroImages, LB becomes ZentroImages/images/LB.
 */
const inFolder = (folder: string, pictures: Record<string, Picture>) =>
  Object.fromEntries(
    Object.entries(pictures).map(([name, picture]) => [`${folder}/images/${name}`, picture]),
  )

function zentro() {
  const { button, pictures } = family({
    material: 'coal',
    ink: 'W',
    lit: 'w',
    shoulders: ['LB', 'RB', 'LT', 'RT'],
    trigger: uprightTrigger,
    pad: crossPad,
  })
  // The letter buttons have a colour each, so they bypass button, which knows one material for the
  // whole family.
  const coloured = (name: string, colour: Colour, ink = 'W') =>
    place(finish(recolour(round12, { coal: colour })), letter(name, ink))
  return inFolder('ZentroImages', {
    ...pictures,
    A: coloured('A', 'green'),
    B: coloured('B', 'red'),
    X: coloured('X', 'blue'),
    Y: coloured('Y', 'yellow', '#'),
    Menu: button(round10, lines),
    Select: button(round10, windows),
  })
}

function padWithoutLetters(
  folder: string,
  look: Pick<Family, 'material' | 'ink' | 'lit'> & { idle: string },
) {
  const { button, press, pictures } = family({
    ...look,
    shoulders: ['L1', 'R1', 'L2', 'R2'],
    trigger: flatTrigger,
    pad: wedgePad,
  })
  // No stars are left in the mark when it reaches button, so the ink has no say here: the lit
  // letter shows the button in use, the idle letter the other three.
  const byPlace = (mark: Picture) => {
    // Idle cells come first: after the fill, a lit letter of a would be taken for idle.
    const idle = mark.map((row) => row.replace(/a/g, look.idle))
    return button(round12, light(fill(idle, look.lit)))
  }
  // By quarter turns, Y is lit at the top, B at the right, A at the bottom and X at the left.
  return inFolder(folder, {
    ...pictures,
    Y: byPlace(buttonsByPlace),
    B: byPlace(turn(buttonsByPlace)),
    A: byPlace(turn(turn(buttonsByPlace))),
    X: byPlace(turn(turn(turn(buttonsByPlace)))),
    Menu: button(pill, lines),
    Touchpad: press(touchpad),
  })
}

function nintendo() {
  const { button, press, pictures } = family({
    material: 'red',
    ink: 'W',
    lit: 'w',
    shoulders: ['L', 'R', 'ZL', 'ZR'],
    trigger: flatTrigger,
    pad: dotPad,
  })
  // Menu is a plus and Select a minus. They are shapes of their own, not marks on a button, so
  // they go through press, which finds no stars to fill in them.
  return inFolder('NintendoImages', {
    ...pictures,
    // Where others have X, this family has Y, and the other way round.
    ...Object.fromEntries(
      Object.entries({ A: 'A', B: 'B', X: 'Y', Y: 'X' }).map(([name, sign]) => [
        name,
        button(round12, letter(sign, '*')),
      ]),
    ),
    Menu: press(grid`
      ............
      ....kkkk....
      ....kkkk....
      ....kkkk....
      .kkkkkkkkkk.
      .kkkkkkkkkk.
      .kkkkkkkkkk.
      .kkkkkkkkkk.
      ....kkkk....
      ....kkkk....
      ....kkkk....
      ............
    `),
    Select: press(grid`
      ............
      .kkkkkkkkkk.
      .kkkkkkkkkk.
      ............
    `),
  })
}

/**
 * The folder in the names keeps these spreads from overwriting one another, as names such as LB
 * occur in all four.
 */
export default {
  ...zentro(),
  ...padWithoutLetters('PS4Images', { material: 'night', ink: 'C', lit: 'c', idle: 'A' }),
  ...padWithoutLetters('PS5Images', { material: 'white', ink: '#', lit: 'b', idle: '2' }),
  ...nintendo(),
}
