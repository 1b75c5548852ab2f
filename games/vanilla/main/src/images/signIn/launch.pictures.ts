/*
 * Draws three friends and a dog in front of a cottage, in a loop of 40 frames. The house and
 * meadow are painted once; each frame adds the smoke, then stands the people and the dog before
 * it.
 */
import {
  cottage,
  finish,
  grid,
  isAmong,
  meadow,
  placeAll,
  player,
  stand,
  stillAndAnimated,
  type Picture,
} from '@build/pictures'

const LENGTH = 40

/**
 * Both tails are eight letters long, so that their row stays 14 wide like the others.
 */
const dogs = ['n.......', '.n......'].map((tail) =>
  finish([
    '..............',
    '........n..n..',
    `.${tail}nnnn.`,
    '.nn.....n#n#..',
    '..nnnnnnnnnnn.',
    '..nnnnnnnnn...',
    '..nnnnnnnn....',
    '..nn....nn....',
    '..nn....nn....',
    '..............',
  ]),
)

/** Smoke gets thinner on its way up. */
const puffs = [
  grid`.WW. WWWW WWWW .ww.`,
  grid`.WWW. WWWWW WWWWW .www.`,
  grid`.W.WW WWWW. .WWWW ..ww.`,
  grid`.W..W ..W.. W...W ..W..`,
]

const home = stand(meadow(130, 64, 'day'), [[cottage, -38]])

const friends = [
  { clothes: 'orange', hair: 'coal', skin: 'brown' },
  { clothes: 'red', hair: 'yellow' },
  { clothes: 'purple', hair: 'orange' },
] as const

const draw = (frame: number): Picture => {
  const smoke = [0, 1].map((i): [Picture, number, number] => {
    // The two puffs are half a loop apart. In frame 25 the second has age 5 and is still near the
    // chimney, while the first has age 25 and shows the third shape, four pixels further right and
    // eight higher than at its start.
    const age = (frame + i * 20) % LENGTH
    return [puffs[Math.floor(age / 10)], 37 + Math.floor(age / 6), 8 - Math.floor(age / 3)]
  })
  const people = friends.map((looks, i) => {
    // Each starts to wave eight frames after the one before and goes on for twelve, so neighbours
    // overlap for four.
    const isWaving = isAmong(frame, i * 8, 12)
    const arm = isWaving ? (frame % 6 < 3 ? 'up' : 'half up') : 'down'
    // The remainder brings the third blink from 46 back to 6, inside the loop.
    const eyes = isAmong(frame, (i * 13 + 20) % LENGTH, 2) ? 'closed' : 'open'
    return [player({ ...looks, eyes, [i < 2 ? 'left' : 'right']: arm }), -6 + i * 22, -3] as const
  })
  const wags = isAmong(frame, 12, 20) && frame % 4 < 2
  return stand(placeAll(home, smoke), [...people, [dogs[Number(wags)], 57, -4]])
}

export default stillAndAnimated('Sign-in_Prompts_Launch', LENGTH, draw)
