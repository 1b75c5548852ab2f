const properties = ['top', 'right', 'bottom', 'left', 'width', 'height'] as const

/** The game's view takes pixels as plain numbers, by names of its own: `topPX`, `widthPX`. */
export function takePixels() {
  for (const property of properties) {
    Object.defineProperty(CSSStyleDeclaration.prototype, `${property}PX`, {
      get(this: CSSStyleDeclaration) {
        return parseFloat(this[property])
      },
      set(this: CSSStyleDeclaration, pixels: number | null | undefined) {
        this[property] = pixels == null ? '' : `${pixels}px`
      },
    })
  }
}
