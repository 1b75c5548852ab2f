/*
 * Holds the online badge as rows of characters, keyed by image path.
 */
import { grid } from '@build/pictures'

export default {
  'images/online-badge': grid`
    ######
    #GGGg#
    #Gggg#
    #ggg7#
    #g777#
    ######
    ......
    ......
  `,
}
