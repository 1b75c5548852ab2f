/*
 * What the game's view lacks and libraries take for granted. Must run before any other module of
 * the page, so the package's index imports it first. Nothing that a view brings itself is replaced.
 */

if (typeof window !== 'undefined' && !('HTMLIFrameElement' in window)) {
  Object.assign(window, { HTMLIFrameElement: class {} })
}

const clientSizes = {
  clientTop: () => 0,
  clientLeft: () => 0,
  clientWidth: (element: HTMLElement) => element.offsetWidth,
  clientHeight: (element: HTMLElement) => element.offsetHeight,
}

if (typeof Element !== 'undefined') {
  for (const [name, read] of Object.entries(clientSizes)) {
    if (name in Element.prototype) continue
    Object.defineProperty(Element.prototype, name, {
      configurable: true,
      get(this: HTMLElement) {
        return read(this)
      },
    })
  }
}

export {}
