/** The textures of packs, loaded before a button needs them and kept for the page's life. */
export const textureCache: HTMLImageElement[] = []

const addresses = new Set<string>()

export function addToTextureCache(address: string) {
  if (addresses.has(address)) return
  addresses.add(address)
  const image = new Image()
  image.src = address
  textureCache.push(image)
}
