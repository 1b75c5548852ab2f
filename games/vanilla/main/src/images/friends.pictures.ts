import { placeAll, player, land, sky } from '@build/pictures'

export default {
  'friends/no-friends': placeAll(
    land(sky(112, 56, 'night'), { colour: 'green', top: 44, rise: 2 }),
    [[player(), 40, 26]],
  ),
}
