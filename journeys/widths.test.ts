import { expect, test } from './player'

/** Widths in rem on both sides of every point at which screens change their layout. */
const WIDTHS = [130, 100, 90, 69, 52]

/** Texts that lie over each other or leave the window. */
function findFaults(): string[] {
  const places: { text: string; box: DOMRect }[] = []
  const walker = document.createTreeWalker(document.querySelector('#root')!, NodeFilter.SHOW_TEXT)
  while (walker.nextNode()) {
    const { parentElement, textContent } = walker.currentNode
    if (!textContent?.trim() || !parentElement?.checkVisibility({ opacityProperty: true })) continue
    const range = document.createRange()
    range.selectNodeContents(walker.currentNode)
    // A text that is cut with an ellipsis ends where its box does.
    const isCut = getComputedStyle(parentElement).textOverflow === 'ellipsis'
    const box = (isCut ? parentElement : range).getBoundingClientRect()
    places.push({ text: textContent, box })
  }
  return places.flatMap(({ text, box }, index) => [
    ...(box.left < -1 || box.right > window.innerWidth + 1 ? [`${text} leaves the window`] : []),
    ...places
      .slice(index + 1)
      .filter(
        (other) =>
          Math.min(box.right, other.box.right) - Math.max(box.left, other.box.left) > 1 &&
          Math.min(box.bottom, other.box.bottom) - Math.max(box.top, other.box.top) > 3,
      )
      .map((other) => `${text} lies over ${other.text}`),
  ])
}

for (const name of ['Grid', 'ListItem', 'Cards', 'DisplayPieces', 'NavigationBarLayout']) {
  for (const locale of ['en_US', 'ar_SA']) {
    test(`${name} at all widths in ${locale}`, async ({ player, page }) => {
      await player.open(name, { locale })
      await page.evaluate(() => {
        window.host.device.scaling.scalingModeOverride = 'fixed'
      })
      for (const width of WIDTHS) {
        await page.setViewportSize({ width: width * 10, height: 720 })
        await expect.poll(() => page.evaluate(findFaults), `${width} rem`).toEqual([])
      }
    })
  }
}
