/*
 * Draws friends at a campfire in a loop of 42 frames. The night with the tent is put together
 * once, and `draw` lays the players, the fire and a bubble over it as the frame number demands.
 */
import {
  bubble,
  finish,
  grid,
  isAmong,
  meadow,
  paint,
  placeAll,
  player,
  stillAndAnimated,
  type Picture,
} from '@build/pictures'
import { campfire } from '../campfire'

const LENGTH = 42

const tent = finish(
  paint(40, 26, (x, y) => {
    const across = Math.abs(x - 19.5)
    if (y < 1 || y > 24 || across > y * 0.75 + 0.5) return '.'
    return across < (y - 8) * 0.35 ? '#' : across < y * 0.75 - 2 ? 'o' : 'w'
  }),
)

const heart = grid`
  rr.rr
  rrrrr
  rrrrr
  .rrr.
  ..r..
`

const night = placeAll(meadow(130, 64, 'night'), [[tent, 2, 30]])

const draw = (frame: number): Picture => {
  // The arm waves in the frames 30 to 41 and 0 to 5, across the seam of the loop, and changes its
  // height every 3 frames.
  const isWaving = isAmong((frame + 12) % LENGTH, 0, 18)
  const arm = isWaving ? (frame % 6 < 3 ? 'up' : 'half up') : 'down'
  return placeAll(night, [
    [
      player({ clothes: 'red', hair: 'yellow', eyes: isAmong(frame, 30, 2) ? 'closed' : 'open' }),
      36,
      40,
    ],
    [
      player({
        clothes: 'green',
        hair: 'coal',
        skin: 'brown',
        eyes: isAmong(frame, 14, 2) ? 'closed' : 'open',
      }),
      84,
      40,
    ],
    [player({ clothes: 'cyan', left: arm }), 108, 41],
    [campfire[Math.floor(frame / 2) % campfire.length], 59, 44],
    [isAmong(frame, 0, 20) ? bubble(heart) : ['.'], 46, 27 + Number(frame === 19)],
  ])
}

export default stillAndAnimated('Sign-in_Prompts_Friends', LENGTH, draw)
