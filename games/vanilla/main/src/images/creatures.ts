/*
 * Draws a creature of the night from an outlined body with a face laid on it, and a second one by
 * recolouring the whole, so a change of the shape reaches both.
 */
import { finish, grid, place, recolour } from '@build/pictures'

/** What comes out at night. */
export const gloom = place(
  finish(grid`
    ..................
    ..p............p..
    ..pp..........pp..
    ..pppppppppppppp..
    .pppppppppppppppp.
    .pppppppppppppppp.
    .pppppppppppppppp.
    .pppppppppppppppp.
    .pppppppppppppppp.
    .pppppppppppppppp.
    .pppppppppppppppp.
    ..pppppppppppppp..
    ..ppp..pppp..ppp..
    ..................
  `),
  grid`
    YY......YY
    .YY....YY.
    ..........
    ##########
    #W##WW##W#
  `,
  4,
  4,
)
export const fieryGloom = recolour(gloom, { purple: 'red' })
