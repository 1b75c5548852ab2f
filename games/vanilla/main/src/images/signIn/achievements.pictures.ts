/*
 * Draws a loop of 40 frames in which two players cheer beside a trophy while rockets burst in the
 * night sky. Each frame is computed from its number alone: rockets turn it into an age, the gleam
 * into a diagonal, the players into a beat. The night meadow and the steps are painted once and
 * reused.
 */
import {
  finish,
  isAmong,
  meadow,
  paint,
  placeAll,
  player,
  stillAndAnimated,
  tones,
  trophy,
  type Colour,
  type Picture,
} from '@build/pictures'

const LENGTH = 40

/** A gleam that runs over the gold from the upper left. */
const gleaming = (frame: number): Picture =>
  trophy.map((row, y) =>
    row.replace(/[Yy6]/g, (letter, x: number) => {
      // The gleam covers five diagonals and moves on by four each frame. At 3 it lights the
      // letters where x + y is 8 to 12. A negative frame lights nothing, which gives the pause
      // before it starts.
      const distance = frame * 4 - x - y
      if (distance < 0 || distance > 4) return letter
      return letter === '6' ? 'y' : 'W'
    }),
  )

const steps = finish(
  paint(48, 16, (x, y) => {
    // Distance from the nearer side, counted from 0, so one test shapes both ends: the upper step
    // begins at 9.
    const depth = Math.min(x, 47 - x)
    if (y < 1 || y > 14 || depth < 1) return '.'
    if (y < 7) return depth < 9 ? '.' : 'a'
    return 'w'
  }),
)

/** What a rocket leaves in the sky: it rises, bursts, and its sparks go out. */
function rocket(frame: number, start: number, colour: Colour): Picture {
  // Adding the length lets a rocket run over the end of the loop: one that starts at 33 has age 7
  // in frame 0.
  const age = (frame - start + LENGTH) % LENGTH
  if (age > 10) return ['.']
  // The zeros only keep the index equal to the age, since the burst begins at 4.
  const radius = [0, 0, 0, 0, 2, 4, 6, 7, 7, 8, 8][age]
  const [bright, body, dark] = tones(colour)
  const letter = age < 6 ? bright : age < 9 ? body : dark
  return paint(19, 40, (x, y) => {
    if (age < 4) return x === 9 && isAmong(y, 33 - age * 7, 3) ? 'Y' : '.'
    const [across, down] = [Math.abs(x - 9), Math.abs(y - 9)]
    const distance = Math.round(Math.hypot(across, down))
    // Sparks lie on eight rays: the two axes and the two diagonals.
    const isOnRay = across * down === 0 || across === down
    const isSpark = isOnRay && (distance === radius || (age < 9 && distance === radius - 2))
    return isSpark ? letter : '.'
  })
}

const night = meadow(130, 64, 'night')

const draw = (frame: number): Picture => {
  // The beat changes every four frames, and the players use it with opposite signs, so one goes up
  // as the other comes down.
  const beat = Math.floor(frame / 4) % 2
  return placeAll(night, [
    [rocket(frame, 33, 'red'), 18, 2],
    [rocket(frame, 4, 'cyan'), 94, 0],
    [rocket(frame, 16, 'green'), 30, 8],
    [steps, 41, 44],
    [gleaming(frame - 8), 50, 24],
    [player({ clothes: 'red', hair: 'yellow', left: 'up', right: 'up' }), 15, 38 - 2 * beat],
    [
      player({ clothes: 'cyan', hair: 'coal', skin: 'brown', left: 'up', right: 'up' }),
      97,
      36 + 2 * beat,
    ],
  ])
}

export default stillAndAnimated('Sign-in_Prompts_Achievements', LENGTH, draw)
