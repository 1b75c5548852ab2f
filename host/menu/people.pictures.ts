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

/** Somebody's head and shoulders. */
function face(
  ground: string,
  look: Player,
  ...worn: [thing: Picture, left: number, top: number][]
) {
  const picture = placeAll(
    paint(16, 16, (x, y) => ground[Number(x + y > 15)]),
    [[player(look), -1, 2], ...worn],
  )
  // Pictures of players are scaled smoothly.
  return enlarge(picture, 6)
}

export default {
  'images/faces/MiraBuilds': face('Cc', { hair: 'red', clothes: 'green' }),
  'images/faces/OakAndOtter': face('Gg', { hair: 'coal', skin: 'brown', clothes: 'yellow' }, [
    GLASSES,
    4,
    7,
  ]),
  'images/faces/LanternLou': face('Ii', { hair: 'yellow', clothes: 'purple' }, [HAT, 2, 0]),
  'images/faces/SaltySparrow': face('Bb', { hair: 'brown', clothes: 'white' }, [BEARD, 4, 9]),
  'images/faces/TheLongestNameThatAPlayerMayHave': face('Yy', { hair: 'orange', clothes: 'blue' }),
  'images/faces/quietpickaxe': face('Aa', { hair: 'ash', skin: 'brown', clothes: 'red' }, [
    HEADPHONES,
    2,
    2,
  ]),
  'images/faces/NeverPlayedThis': face('Oo', { hair: 'green', clothes: 'cyan' }),
  'images/faces/CouchCaptain': face('Rr', { hair: 'yellow', clothes: 'night' }, [BEARD, 4, 9]),
  'images/faces/PadAndPillow': face('Pp', { hair: 'purple', skin: 'brown', clothes: 'orange' }),
}
