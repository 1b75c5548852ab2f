import { finish, frames, land, paint, placeAll, player, sky } from '@build/pictures'

const night = land(sky(130, 64, 'night'), { colour: 'green', top: 52, rise: 2 })

const draw = (frame: number) =>
  placeAll(night, [
    [player({ clothes: 'red', hair: 'yellow', right: frame % 8 < 4 ? 'up' : 'out' }), 34, 38],
    [player({ clothes: 'green' }), 78, 38],
  ])

const barrier = finish(
  paint(60, 14, (x, y) =>
    x < 1 || x > 58 || y < 1 || y > 12 ? '.' : (x + y) % 16 < 8 ? 'o' : 'w',
  ),
)

export default {
  'friendsDrawer/Sign-in_Prompts_Friends': draw(0),
  'friendsDrawer/Sign-in_Prompts_Friends Animated': frames(32, draw),
  'friendsDrawer/under-construction': placeAll(
    land(sky(130, 64, 'day'), { colour: 'green', top: 52, rise: 2 }),
    [[barrier, 35, 36]],
  ),
}
