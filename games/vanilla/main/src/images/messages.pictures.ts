import {
  cloud,
  placeAll,
  cross,
  player,
  house,
  land,
  sky,
  tree,
  type Picture,
} from '@build/pictures'

const hills = (time: Parameters<typeof sky>[2], width = 256, height = 96): Picture =>
  land(
    land(
      placeAll(sky(width, height, time), [
        [cloud, 30, 12],
        [cloud, width - 60, 18],
      ]),
      { colour: 'blue', top: height * 0.55, rise: 10, seed: 3 },
    ),
    { colour: 'green', top: height * 0.78, rise: 4, seed: 5 },
  )

export default {
  'messages/no-internet': placeAll(hills('evening'), [
    [house, 40, 60],
    [cross('r'), 124, 40],
  ]),
  'messages/error': placeAll(hills('cave'), [[cross('r'), 124, 40]]),
  'messages/generic-error-art': placeAll(hills('night', 260, 100), [[cross('y'), 124, 40]]),
  'messages/guest-account-art': placeAll(hills('evening'), [
    [house, 120, 60],
    [player(), 90, 60],
  ]),
  'messages/online-safety-adult': placeAll(hills('day'), [[player(), 120, 60]]),
  'messages/online-safety-child': placeAll(hills('day'), [
    [player(), 110, 60],
    [player({ clothes: 'red' }), 126, 67],
  ]),
  'messages/under-construction-art-cropped': placeAll(hills('day', 260, 72), [[house, 120, 40]]),
  'messages/under-construction-art-vantals-cropped': placeAll(hills('evening', 260, 120), [
    [house, 120, 80],
    [tree, 90, 80],
  ]),
}
