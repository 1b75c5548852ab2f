import { finish, paint, turn, type Picture } from '@build/pictures'

const SIZE = 16

/** The distance from the nearest edge. */
const depth = (x: number, y: number) => Math.min(x, y, SIZE - 1 - x, SIZE - 1 - y)

/** A plate with a rivet in each corner; only its middle is ever stretched. */
const plate = (body: string, rivet: string): Picture =>
  finish(
    paint(SIZE, SIZE, (x, y) => {
      if (depth(x, y) === 0) return '.'
      const isRivet = [2, SIZE - 3].includes(x) && [2, SIZE - 3].includes(y)
      return isRivet ? rivet : body
    }),
  )

/** The light comes from below: the plate is pushed in. */
const pressed = (picture: Picture) => turn(turn(picture))

/** A frame alone: the button shows inside it. */
const frame = (letter: string): Picture =>
  paint(SIZE, SIZE, (x, y) => (depth(x, y) === 0 ? letter : '.'))

export default {
  'ui/copper': plate('o', '5'),
  'ui/copper_hover': plate('y', '6'),
  'ui/copper_pressed': pressed(plate('n', '0')),
  'ui/copper_focus': frame('W'),
  'ui/ice': plate('c', '-'),
  'ui/ice_hover': plate('w', '1'),
  'ui/ice_pressed': pressed(plate('a', '2')),
}
