import { drawCode, servePacks } from './addresses'

/** Images load from the addresses that only the game's view knows. */
export function drawPictures() {
  const source = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src')
  if (!source?.get || !source.set) return
  const { get: read, set: write } = source
  /** The page finds an image by the address it gave. */
  const given = new WeakMap<HTMLImageElement, string>()

  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    ...source,
    get(this: HTMLImageElement) {
      return given.get(this) ?? read.call(this)
    },
    set(this: HTMLImageElement, address: string) {
      const known = address.startsWith('qr://') ? drawCode(address) : servePacks(address)
      if (known === address) given.delete(this)
      else given.set(this, address)
      write.call(this, known)
    },
  })
}
