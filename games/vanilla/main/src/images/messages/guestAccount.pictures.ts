/*
 * Puts an evening scene together in which an ash-coloured figure waits with a suitcase beside a
 * cottage, under a question mark.
 */
import {
  bubble,
  bush,
  cottage,
  finish,
  fir,
  grid,
  inTwoSizes,
  meadow,
  oak,
  player,
  stand,
} from '@build/pictures'

const suitcase = finish(grid`
  ..............
  .....kkkk.....
  .....k..k.....
  .nnnnnnnnnnnn.
  .nnynnnnnnynn.
  .nnynnnnnnynn.
  .nnynnnnnnynn.
  .nnnnnnnnnnnn.
  ..............
`)

const question = bubble(grid`
  .####.
  ##..##
  ....##
  ...##.
  ..##..
  ......
  ..##..
`)

/** Nobody knows yet who this is. */
const guest = player({ clothes: 'ash', hair: 'coal', skin: 'ash', trousers: 'coal' })

/**
 * Distances count from the middle. The third number lifts a thing: the question shares the guest's
 * 16 but hangs 21 higher.
 */
const guestAtDoor = (width: number, height: number) =>
  stand(meadow(width, height, 'evening'), [
    [fir, -100],
    [bush, -78],
    [oak, 100],
    [cottage, -30],
    [guest, 16],
    [suitcase, 33],
    [question, 16, 21],
  ])

export default {
  ...inTwoSizes('guest-account-art', 256, 96, guestAtDoor),
}
