import { drawCode, servePacks } from './addresses'

/**
 * An address with neither scheme comes back unchanged, and the src setter relies on that to tell
 * whether anything was translated.
 */
const serve = (address: string) =>
  address.startsWith('qr://') ? drawCode(address) : servePacks(address)

/** Pictures load from the addresses that only the game's view knows. */
export function drawPictures() {
  // Comes before the check of src, so backgrounds work even if the accessor of images can't be
  // replaced.
  drawBackgrounds()
  // The browser's own getter and setter are fetched before the property is redefined, since they
  // are still needed to start the loading and to read plain addresses.
  const source = Object.getOwnPropertyDescriptor(HTMLImageElement.prototype, 'src')
  if (!source?.get || !source.set) return
  const { get: read, set: write } = source
  /** The page finds an image by the address it gave. */
  const given = new WeakMap<HTMLImageElement, string>()

  // Spreading the descriptor keeps its enumerable and configurable flags; only the two accessors
  // change.
  Object.defineProperty(HTMLImageElement.prototype, 'src', {
    ...source,
    get(this: HTMLImageElement) {
      // Without an entry the browser answers, which resolves a relative address to an absolute one
      // as usual. A translated image answers with the exact text that was assigned.
      return given.get(this) ?? read.call(this)
    },
    set(this: HTMLImageElement, address: string) {
      const known = serve(address)
      // An image can be used again for a plain address. Its old entry has to go then, or the
      // getter would still report the pack address from before.
      if (known === address) given.delete(this)
      else given.set(this, address)
      // Calls the browser's setter with the image as this. Assigning to this.src would enter this
      // setter again without end.
      write.call(this, known)
    },
  })
}

function drawBackgrounds() {
  // The camel-case property is routed through getPropertyValue and setProperty with the hyphenated
  // name, which don't pass through these accessors and so can't recurse.
  Object.defineProperty(CSSStyleDeclaration.prototype, 'backgroundImage', {
    configurable: true,
    get(this: CSSStyleDeclaration) {
      return this.getPropertyValue('background-image')
    },
    set(this: CSSStyleDeclaration, value: string) {
      // Matches only when the whole value is a single unquoted url with a qr: address. The result
      // needs quotes because encodeURIComponent leaves parentheses and apostrophes as they are,
      // while a double quote inside becomes %22 and can't end the string early.
      const served = value.replace(
        /^url\((qr:.*)\)$/,
        (_, address: string) => `url("${serve(address)}")`,
      )
      this.setProperty('background-image', servePacks(served))
    },
  })
}
