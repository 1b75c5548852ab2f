/** Textures of the active packs; the local server keeps them under this path. */
export const servePacks = (text: string) => text.replaceAll('pack://', '/packs/')

/**
 * The game draws QR codes itself, in the colours that the address asks for. This one only looks
 * like a code: three corners, and dots that differ from address to address.
 */
export function drawCode(address: string) {
  const { searchParams, host, pathname } = new URL(address)
  const size = 25
  let seed = 7
  for (const letter of host + pathname) seed = (seed * 31 + letter.charCodeAt(0)) % 65521
  const isCorner = (x: number, y: number) =>
    (x < 8 && y < 8) || (x > size - 9 && y < 8) || (x < 8 && y > size - 9)

  let path = ''
  for (let place = 0; place < size * size; place++) {
    const [x, y] = [place % size, Math.floor(place / size)]
    seed = (seed * 17364 + 1) % 65521
    if (seed % 2 === 0 && !isCorner(x, y)) path += `M${x} ${y}h1v1h-1z`
  }
  for (const [x, y] of [
    [0, 0],
    [size - 7, 0],
    [0, size - 7],
  ]) {
    path += `M${x} ${y}h7v7h-7zm1 1v5h5v-5zm1 1h3v3h-3z`
  }
  const colour = (name: string, otherwise: string) => searchParams.get(name) ?? otherwise
  return `data:image/svg+xml,${encodeURIComponent(
    `<svg xmlns="http://www.w3.org/2000/svg" viewBox="-2 -2 ${size + 4} ${size + 4}">` +
      `<path fill="${colour('backgroundColor', '#fff')}" d="M-2-2h${size + 4}v${size + 4}h-${size + 4}z"/>` +
      `<path fill="${colour('foregroundColor', '#000')}" d="${path}"/></svg>`,
  )}`
}
