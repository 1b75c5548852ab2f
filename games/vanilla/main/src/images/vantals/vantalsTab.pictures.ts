import {
  bubble,
  cross,
  enlarge,
  fir,
  inTwoSizes,
  meadow,
  oak,
  player,
  stand,
} from '@build/pictures'
import { barrier } from '../buildingSite'
import { skyIsland } from '../skyIsland'

export default {
  // It is as wide as the tab, whatever that is: its pixels are large enough to be scaled.
  Vantals_Default_Thumbnail_3840: enlarge(
    stand(meadow(200, 60, 'evening'), [
      [fir, -88],
      [oak, 84],
      [skyIsland, 4, 4],
      [player({ clothes: 'purple', right: 'up' }), -46],
      [player({ clothes: 'cyan', skin: 'brown', left: 'half up' }), 52],
    ]),
    4,
  ),
  ...inTwoSizes('preproduction-access-art-vantals', 256, 96, (width, height) =>
    stand(meadow(width, height, 'evening'), [
      [fir, -98],
      [oak, 100],
      [skyIsland, 24, 6],
      [barrier, -12],
      [player({ clothes: 'purple', right: 'half up' }), -38],
      [bubble(cross('r')), -38, 26],
    ]),
  ),
}
