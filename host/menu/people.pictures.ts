/*
 * Draws the players' pictures from small grids of colour letters. Each look is turned into two
 * pictures: a face on a two-coloured ground, and a figure without ground. Both start from the same
 * player() drawing and add the same worn thing, whose position is written for the face and
 * converted for the figure. The export maps a path without extension to each picture, and those
 * paths have to match the ones under which the menu looks up images by player name.
 */
import {
  enlarge,
  finish,
  grid,
  paint,
  placeAll,
  player,
  type Picture,
  type Player,
} from '@build/pictures'

const GLASSES = grid`
  .######.
  #CC##CC#
  .##..##.
`
const BEARD = grid`
  n......n
  nnnnnnnn
  nnn00nnn
  .nnnnnn.
`
const HAT = finish(grid`
  ............
  ...rrrrrr...
  ..rrrrrrrr..
  .rrrrrrrrrr.
  ............
`)
const HEADPHONES = grid`
  .RRRRRRRRRR.
  .r........r.
  .r........r.
  .r........r.
  #r........r#
  rr........rr
  rr........rr
  #4........4#
`

interface Look extends Player {
  /** The two colours behind the head. */
  ground: string
  /**
   * Left and top count in pixels of the 16 by 16 face, not of the figure.
   */
  worn?: [thing: Picture, left: number, top: number]
}

/**
 * The keys are player names and end up in the image paths, so renaming a player here means
 * renaming them wherever people are listed too.
 */
const looks: Record<string, Look> = {
  MiraBuilds: { ground: 'Cc', hair: 'red', clothes: 'green' },
  OakAndOtter: {
    ground: 'Gg',
    hair: 'coal',
    skin: 'brown',
    clothes: 'yellow',
    worn: [GLASSES, 4, 7],
  },
  LanternLou: { ground: 'Ii', hair: 'yellow', clothes: 'purple', worn: [HAT, 2, 0] },
  SaltySparrow: { ground: 'Bb', hair: 'brown', clothes: 'white', worn: [BEARD, 4, 9] },
  TheLongestNameThatAPlayerMayHave: { ground: 'Yy', hair: 'orange', clothes: 'blue' },
  quietpickaxe: {
    ground: 'Aa',
    hair: 'ash',
    skin: 'brown',
    clothes: 'red',
    worn: [HEADPHONES, 2, 2],
  },
  NeverPlayedThis: { ground: 'Oo', hair: 'green', clothes: 'cyan' },
  CouchCaptain: { ground: 'Rr', hair: 'yellow', clothes: 'night', worn: [BEARD, 4, 9] },
  PadAndPillow: { ground: 'Pp', hair: 'purple', skin: 'brown', clothes: 'orange' },
  RowanHere: { ground: 'Cc', hair: 'brown', clothes: 'orange' },
  FernFollows: { ground: 'Yy', hair: 'coal', clothes: 'green', worn: [GLASSES, 4, 7] },
  PassingPeter: { ground: 'Aa', hair: 'orange', clothes: 'purple' },
  HazelHums: { ground: 'Gg', hair: 'purple', clothes: 'white', worn: [HEADPHONES, 2, 2] },
  BadgerBrook: { ground: 'Oo', hair: 'ash', clothes: 'night', worn: [BEARD, 4, 9] },
  ArcticFox: { ground: 'Bb', hair: 'white', clothes: 'cyan' },
  CopperKai: { ground: 'Oo', hair: 'coal', skin: 'brown', clothes: 'night' },
  FoxAndFern: { ground: 'Gg', hair: 'orange', clothes: 'brown' },
  FoxTrotTom: { ground: 'Rr', hair: 'brown', clothes: 'white', worn: [HEADPHONES, 2, 2] },
  MapleMoth: { ground: 'Yy', hair: 'red', clothes: 'purple', worn: [GLASSES, 4, 7] },
  NightFox99: { ground: 'Ii', hair: 'ash', clothes: 'red' },
  PaperFox: { ground: 'Ss', hair: 'yellow', skin: 'brown', clothes: 'blue' },
  RedFoxRuby: { ground: 'Cc', hair: 'red', clothes: 'red', worn: [HAT, 2, 0] },
  SleepyFox: { ground: 'Pp', hair: 'orange', clothes: 'white' },
  TidepoolTess: { ground: 'Cc', hair: 'blue', clothes: 'yellow' },
  WillowWren: { ground: 'Gg', hair: 'brown', skin: 'brown', clothes: 'orange' },
  foxglove: { ground: 'Aa', hair: 'purple', clothes: 'green' },
}

/** Somebody's head and shoulders. */
function face({ ground, worn, ...look }: Look) {
  // Pixels with x + y up to 15 take the first letter of ground, the others the second. So the
  // corners (0, 0) and (15, 0) get the first colour and (15, 15) the second.
  const picture = placeAll(
    paint(16, 16, (x, y) => ground[Number(x + y > 15)]),
    [[player(look), -1, 2], ...(worn ? [worn] : [])],
  )
  // Pictures of players are scaled smoothly.
  return enlarge(picture, 6)
}

/**
 * Takes ground out of the look, so that player() receives nothing but what describes the player.
 */
function figure({ ground: _, worn, ...look }: Look) {
  const [thing, left, top] = worn ?? []
  // The face puts the player at -1, 2; adding 1 and taking off 2 undoes that shift, so the thing
  // sits on the same spot of the body. Glasses at 4, 7 on the face are at 5, 5 here.
  const clothed = thing ? placeAll(player(look), [[thing, left! + 1, top! - 2]]) : player(look)
  return enlarge(clothed, 6)
}

export default Object.fromEntries(
  Object.entries(looks).flatMap(([name, look]) => [
    [`images/faces/${name}`, face(look)],
    [`images/figures/${name}`, figure(look)],
  ]),
)
