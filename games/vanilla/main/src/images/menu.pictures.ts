import { paint } from '@build/pictures'

/** Eight frames of a bright band that crosses a square icon, and an empty one, in one strip. */
const shine = (size: number) =>
  paint(size * 9, size, (x, y) => {
    const frame = Math.floor(x / size)
    const middle = ((frame + 0.5) / 8) * size * 2.5 - size * 0.25
    return frame < 8 && Math.abs((x % size) + y - middle) < size / 6 ? 'W' : '.'
  })

export default {
  'menu/shine-small': shine(12),
  'menu/shine-large': shine(20),
}
