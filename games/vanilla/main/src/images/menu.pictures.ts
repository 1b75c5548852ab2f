import { paint } from '@build/pictures'

const FRAMES = 8

/** A band of light that crosses a square icon, and an empty frame at the end. */
const shine = (size: number) =>
  paint(size * (FRAMES + 1), size, (x, y) => {
    const frame = Math.floor(x / size)
    if (frame === FRAMES) return '.'
    const toBand = (x % size) + y - ((frame + 0.5) / FRAMES) * size * 2
    return Math.abs(toBand) < size / 6 || Math.abs(toBand - size / 3) < 1 ? '%' : '.'
  })

export default {
  'menu/shine-small': shine(12),
  'menu/shine-large': shine(20),
}
