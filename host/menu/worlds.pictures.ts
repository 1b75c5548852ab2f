import { cloud, house, land, place, sky, tree } from '@build/pictures'

const width = 256
const height = 144

const day = place(place(sky(width, height, 'day'), cloud, 40, 20), cloud, 170, 34)
const hills = land(day, { colour: 'cyan', top: 80, rise: 16, seed: 3 })
const meadow = land(hills, { colour: 'green', top: 108, rise: 6, seed: 1 })

const dusk = land(sky(width, height, 'evening'), { colour: 'purple', top: 74, rise: 20, seed: 6 })
const cliffs = land(dusk, { colour: 'red', top: 102, rise: 14, seed: 2 })

const night = land(sky(width, height, 'night'), { colour: 'blue', top: 84, rise: 12, seed: 4 })

export default {
  'images/vale': place(place(meadow, house, 150, 92), tree, 60, 96),
  'images/redrock': cliffs,
  'images/harbour': land(place(night, house, 60, 82), {
    colour: 'blue',
    top: 116,
    rise: 2,
    seed: 9,
  }),
}
