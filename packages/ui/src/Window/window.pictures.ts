/*
 * Describes the two pictures that the window header imports as icons.
 */
import { check, grid } from '@build/pictures'

export default {
  'images/window-check': check('W'),
  'images/window-lock': grid`
    ..WWWW..
    .WW..WW.
    .WW..WW.
    WWWWWWWW
    WWW..WWW
    WWW..WWW
    WWWWWWWW
    WWWWWWWW
  `,
}
