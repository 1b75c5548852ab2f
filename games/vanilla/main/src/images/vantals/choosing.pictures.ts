/*
 * Draws the pictures for choosing a world: a slot with nothing in it, a group without a world, and
 * a celebration. Each is composed at its small size and, where it has to scale, enlarged as the
 * last step, so that all its pixels grow alike.
 */
import {
  cottage,
  dashes,
  enlarge,
  finish,
  fir,
  grid,
  meadow,
  oak,
  paint,
  placeAll,
  player,
  stand,
} from '@build/pictures'

const plus = finish(grid`
  ...........
  ....www....
  ....www....
  ....www....
  .wwwwwwwww.
  .wwwwwwwww.
  .wwwwwwwww.
  ....www....
  ....www....
  ....www....
  ...........
`)

/** Room for a world, and nothing in it yet. */
const emptySlot = (width: number, height: number) => {
  // Fills all but a margin: 0 gives the whole ground, 2 the shape whose dashes run inside its
  // edge.
  const plot = (margin: number, letter: string) =>
    paint(width, height, (x, y) => {
      const isInside = x >= margin && x < width - margin && y >= margin && y < height - margin
      return isInside ? letter : '.'
    })
  // The plus is 11 wide and high. In a slot of 64 by 36 it lands at 26, 12.
  return placeAll(plot(0, '3'), [
    [dashes(plot(2, 'w')), 0, 0],
    [plus, Math.floor((width - 11) / 2), Math.floor((height - 11) / 2)],
  ])
}

const firework = (colour: string) =>
  paint(15, 15, (x, y) => {
    const [across, down] = [Math.abs(x - 7), Math.abs(y - 7)]
    // Eight rays. A straight one covers steps 3 to 7 and a slanted one steps 2 to 5, so all end on
    // about the same circle.
    const isRay = across === 0 || down === 0 || across === down
    const distance = Math.hypot(across, down)
    return isRay && distance > 2 && distance < 7.5 ? colour : '.'
  })

export default {
  /** Where hosted worlds float, there is none yet. */
  VantalsGenericEmptyMessageArt: stand(meadow(128, 48, 'evening'), [
    [fir, -54],
    [player({ clothes: 'purple', right: 'half up' }), -14],
    [player({ clothes: 'green', hair: 'orange', left: 'half up' }), 14],
    [oak, 50],
  ]),
  // They are shown at any size, so their pixels are large enough to be scaled.
  emptyVantalSlotBig: enlarge(emptySlot(64, 36), 8),
  emptyVantalSlotSmall: enlarge(emptySlot(32, 18), 8),
  celebration_world_icon: enlarge(
    placeAll(
      stand(meadow(128, 72, 'night'), [
        [cottage, -30],
        [player({ clothes: 'purple', left: 'up', right: 'up' }), 14],
        [player({ clothes: 'orange', hair: 'coal', right: 'up' }), 32],
      ]),
      [
        [firework('Y'), 62, 4],
        [firework('R'), 88, 12],
        [firework('B'), 106, 3],
      ],
    ),
    4,
  ),
}
