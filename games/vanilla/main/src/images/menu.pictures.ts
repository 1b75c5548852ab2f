import { paint } from '@build/pictures'

const FRAMES = 8

/** A gleam of a broad and a thin line that crosses a square icon, and an empty frame at the end. */
const shine = (size: number) =>
  paint(size * (FRAMES + 1), size, (column, y) => {
    const frame = Math.floor(column / size)
    if (frame === FRAMES) return '.'
    const ahead = (column % size) + y - Math.round((frame * size * 2) / FRAMES)
    const width = Math.round(size / 5)
    return (ahead >= 0 && ahead < width) || ahead === width + 1 ? 'W' : '.'
  })

export default {
  'menu/shine-small': shine(12),
  'menu/shine-large': shine(20),
}
