/*
 * Draws the scenes of the inbox: those for a list with nothing in it, and default pictures for
 * messages. Both kinds are built with `stand` on a meadow of their own size and light. The default
 * pictures are enlarged on export, the others leave as they were drawn.
 */
import {
  bubble,
  cottage,
  enlarge,
  finish,
  fir,
  grid,
  meadow,
  mirror,
  oak,
  paint,
  placeAll,
  player,
  stand,
  type Picture,
} from '@build/pictures'
import { letter, mailbox } from '../mailbox'
import { skyIsland } from '../skyIsland'

const WIDTH = 130
const HEIGHT = 64

/** Nobody has put anything up yet. */
const noticeBoard = finish(
  paint(46, 32, (x, y) => {
    // From top to bottom: a roof in the rows 1 to 3, the board in its frame down to row 23, then
    // two legs. The roof is tested first because it is wider than the board, whose sides are cut
    // off further down.
    if (x < 1 || x > 44 || y < 1 || y > 30) return '.'
    if (y < 4) return x % 12 < 11 ? 'r' : '4'
    if (y > 23) return (x > 5 && x < 9) || (x > 36 && x < 40) ? 'n' : '.'
    if (x < 3 || x > 42) return '.'
    const isFrame = x < 6 || x > 39 || y < 6 || y > 21
    return isFrame ? 'n' : 's'
  }),
)
const pins = grid`
  r...............b
  r...............b
`

const dots = grid`
  22.22.22
  22.22.22
`

const bulb = grid`
  .oooo.
  ooYYoo
  ooYyoo
  .oooo.
  ..22..
`

const heart = grid`
  .rr.rr.
  rRrrrrr
  rrrrrrr
  .rrrrr.
  ..rrr..
  ...r...
`

const emptyStates = {
  'no-news': stand(meadow(WIDTH, HEIGHT, 'day'), [
    [oak, -48],
    [noticeBoard, 6],
    [pins, 6, 20],
    [player({ clothes: 'orange', hair: 'coal', right: 'half up' }), -26, -2],
    [fir, 52],
  ]),
  'no-invites': stand(meadow(WIDTH, HEIGHT, 'evening'), [
    [cottage, 38],
    [mailbox, -8],
    [player({ clothes: 'green', hair: 'orange' }), -30, -2],
    [bubble(dots), -24, 18],
    [fir, -54],
  ]),
  'no-vantals-news': stand(meadow(WIDTH, HEIGHT, 'night'), [
    [skyIsland, 16, 6],
    [player({ clothes: 'purple', left: 'down', right: 'up' }), -34, -2],
    [fir, -54],
  ]),
  'feedback-ideas': stand(meadow(WIDTH, HEIGHT, 'day'), [
    [oak, -50],
    [player({ clothes: 'red', hair: 'coal', right: 'out' }), -16, -2],
    [bubble(heart), -22, 20],
    [player({ clothes: 'cyan', hair: 'orange', left: 'out' }), 16, -2],
    [mirror(bubble(bulb)), 22, 20],
    [fir, 52],
  ]),
}

/**
 * These are columns and rows from the top left, as `placeAll` takes them, and not distances from
 * the middle as in the scene below them. That is why they are added after `stand` has finished.
 */
const FLYING = [
  [letter, 70, 8],
  [letter, 58, 22],
  [letter, 42, 11],
] as const

/** They are shown at any size, so their pixels are large enough to be scaled. */
const defaults: Record<string, Picture> = {
  message: placeAll(
    stand(meadow(128, 72, 'day'), [
      [oak, -44],
      [mailbox, 2, -2],
      [player({ right: 'up' }), -20, -2],
      [cottage, 39],
    ]),
    FLYING,
  ),
  'vantals-invitation': stand(meadow(128, 72, 'evening'), [
    [skyIsland, 18, 10],
    [fir, -54],
    [player({ clothes: 'purple', right: 'up' }), -32, -2],
    [player({ clothes: 'green', hair: 'orange', isChild: true }), -16, -2],
  ]),
}

/**
 * Names from `defaults` are spread last, so they would replace the same name in `emptyStates`.
 */
export default {
  ...emptyStates,
  ...Object.fromEntries(
    Object.entries(defaults).map(([name, picture]) => [name, enlarge(picture, 4)]),
  ),
}
