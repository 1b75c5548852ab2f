import { servePacks } from './addresses'

/**
 * Style rules that the page writes into its head may name pack textures and the view's colour
 * matrix. A browser drops what it doesn't know, so the text is put into its terms before it paints.
 */
export function readStyleRules() {
  new MutationObserver(() => {
    for (const style of Array.from(document.head.getElementsByTagName('style'))) {
      const text = style.textContent
      const known = inBrowserTerms(text)
      if (known !== text) style.textContent = known
    }
  }).observe(document.head, { childList: true, subtree: true, characterData: true })
}

function inBrowserTerms(rules: string) {
  return servePacks(rules).replace(
    /coh-color-matrix\(([^)]*)\)/g,
    (_, values: string) => `url("${colourMatrix(values)}")`,
  )
}

function colourMatrix(values: string) {
  const filter =
    `<svg xmlns="http://www.w3.org/2000/svg"><filter id="m" color-interpolation-filters="sRGB">` +
    `<feColorMatrix values="${values.replaceAll(',', ' ')}"/></filter></svg>`
  return `data:image/svg+xml,${encodeURIComponent(filter)}#m`
}
