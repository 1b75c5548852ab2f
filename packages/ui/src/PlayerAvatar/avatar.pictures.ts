import { grid } from '@build/pictures'

export default {
  'images/online-badge': grid`
    ######
    #GGgg#
    #Gggg#
    #gggg#
    #gggg#
    #7777#
    #7777#
    ######
  `,
}
