/*
 * Checks that screens and pieces of the kit keep their texts apart, inside the window and uncut at
 * every width where the layout changes. The tests resize the window, wait until the screen is
 * whole and at rest, and then let `findFaults` measure all visible texts in the browser; an empty
 * list means that all is well. Waiting comes first, since a half-loaded screen would pass for a
 * good one. Further tests compare single measures, such as paddings or rows, with the value
 * expected at each width.
 */
import type { Page } from '@playwright/test'
import { expect, test, type Player } from './player'

/**
 * Widths in rem on both sides of every point at which screens change their layout. The last is a
 * phone held upright.
 */
const WIDTHS = [130, 100, 90, 69, 52, 39]

/** Texts that lie over each other or leave the window, and labels of buttons that are cut. */
function findFaults(): string[] {
  // The function is handed to `page.evaluate` and runs in the browser, so it can use nothing that
  // is declared outside of it.
  const cut: string[] = []
  const places: { text: string; box: DOMRect }[] = []
  const walker = document.createTreeWalker(document.querySelector('#root')!, NodeFilter.SHOW_TEXT)
  while (walker.nextNode()) {
    const { parentElement, textContent } = walker.currentNode
    // Blank text nodes between elements don't count, nor do texts that are hidden or fully
    // transparent.
    if (!textContent?.trim() || !parentElement?.checkVisibility({ opacityProperty: true })) continue
    const label = parentElement.closest('[class*="Button_"]')
    // Both widths are rounded to whole pixels, so a difference of one is no proof of a cut.
    const isCutIn = (box: Element) => box.scrollWidth > box.clientWidth + 1
    if (label && (isCutIn(label) || isCutIn(parentElement))) cut.push(`${textContent} is cut`)
    // A range measures the words themselves. The box of their element may be much wider, and its
    // empty part would seem to lie over its neighbours.
    const range = document.createRange()
    range.selectNodeContents(walker.currentNode)
    // A text that is cut with an ellipsis ends where its box does.
    const isCut = getComputedStyle(parentElement).textOverflow === 'ellipsis'
    const { left, right, top, bottom } = (isCut ? parentElement : range).getBoundingClientRect()
    // What is scrolled out of a list, or hidden below a line, may lie where something else stands.
    let [start, end] = [top, bottom]
    // Each box around the text that clips or scrolls narrows what is left of its height. A text
    // from 100 to 120 in a list that ends at 110 counts from 100 to 110; one that starts at 115
    // has nothing left and is dropped below.
    for (let around = parentElement.parentElement; around; around = around.parentElement) {
      if (getComputedStyle(around).overflowY === 'visible') continue
      const box = around.getBoundingClientRect()
      start = Math.max(start, box.top)
      end = Math.min(end, box.bottom)
    }
    if (end > start) {
      places.push({ text: textContent, box: new DOMRect(left, start, right - left, end - start) })
    }
  }
  // Each text is compared only with those after it, so a pair is reported once. Slight contact is
  // allowed, since line boxes are taller than their letters: heights of 10 to 30 and 28 to 48
  // share 2 pixels and pass, while 4 would be a fault.
  return places
    .flatMap(({ text, box }, index) => [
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
    .concat(cut)
}

/** Returns once all texts have kept their places for some frames. */
async function untilAllRests() {
  // Runs in the browser as well. The places of all elements that begin with text become one
  // string, so that a single comparison notices any move.
  const look = () =>
    Array.from(document.querySelectorAll('#root *'))
      .filter(({ firstChild }) => firstChild?.nodeType === Node.TEXT_NODE)
      .map((element) => JSON.stringify(element.getBoundingClientRect()))
      .join()
  let seen = look()
  // A change sets the count back, so the loop ends only after a row of frames without one. It has
  // no limit of its own; a text that keeps moving is stopped by the timeout of the test.
  for (let frames = 0; frames < 10; frames++) {
    await new Promise(requestAnimationFrame)
    const now = look()
    if (now !== seen) frames = 0
    seen = now
  }
}

/**
 * Waits until the screen is whole and its layout has followed the window. Before that it has no faults,
 * nor anything else. `lastText` is what it shows only then.
 */
async function untilWhole(page: Page, lastText: string) {
  await expect(page.getByText(lastText).filter({ visible: true }).first()).toBeVisible()
  // Comes after the text has appeared, because an unfinished screen can be at rest too.
  await page.evaluate(untilAllRests)
}

async function setWidth(page: Page, width: number, lastText: string) {
  // One rem is ten pixels here, so 52 rem make a window of 520 pixels. That holds only with the
  // fixed scaling that `openInRem` sets.
  await page.setViewportSize({ width: width * 10, height: 720 })
  await untilWhole(page, lastText)
}

/** An entry of the kit by its name, or a screen of the menu by its path. */
async function openInRem(player: Player, name: string, locale = 'en_US') {
  await player.open(name, { locale, page: name.startsWith('/') ? 'menu' : 'kit' })
  // Otherwise the size of a rem could follow the window, and a narrower window would not mean
  // fewer rem.
  await player.page.evaluate(() => (window.host.device.scaling.scalingModeOverride = 'fixed'))
}

for (const [name, lastText] of [
  ['Grid', 'All the height that is left'],
  ['HeroMessage', 'Ask me later'],
  ['SideMenu', 'Load the menu again'],
  ['ListItem', 'A small row without an action'],
  ['Cards', 'A world with a name that runs over two lines'],
  ['DisplayPieces', 'You saw the sun again.'],
  ['Players', 'Gwen'],
  ['Stories', 'Something went wrong on the way.'],
  ['NavigationBarLayout', 'In the footer'],
  ['Worlds/rows', 'Lost in the Cloud'],
  ['/play/vantals/4104', 'First come, first served.'],
  ['/vantals-stories/feed/4101', 'Recently played'],
  ['/play/servers', 'Night market'],
  ['/play/servers/7/external', 'play.example.org'],
  ['/play/servers/add', 'Add and play'],
  ['/vantals-story-opt-in/defaultPane/4104', 'Join the stories'],
  ['/vantals-stories-settings/4101', 'Members can see who played when.'],
  ['/vantals-choose-vantal/preview-vantals', 'Make another preview server'],
  ['/vantals-choose-slot/4101', 'Beach House'],
  ['/create-new-world/general', 'One life in a hard world, without cheats.'],
  ['/create-new-world/advanced', 'Worlds with the same seed have the same landscape.'],
  ['/create-new-world/multiplayer', 'Players can hurt each other.'],
  ['/create-new-world/cheats', 'Random tick speed'],
  ['/create-new-world/experimental', 'New Lighting'],
  ['/vantals-story-entry-route/timeline/4101', 'TheLongestNameThatAPlayerMayHave'],
  ['/vantals-story-entry-route/members/4101', 'NeverPlayedThis'],
  ['/vantals-plan-picker', 'Get Vantals Plus'],
  ['/achievements', 'Whistle While You Work'],
  ['/achievement-detail/8', 'Meadow Crown'],
  ['/edit-world/mossy-vale/general', 'Last saved'],
  ['/edit-world/mossy-vale/advanced', 'Worlds with the same seed have the same landscape.'],
  ['/inbox/news', 'Something for newer versions of the game'],
  ['/inbox/feedback', 'Tell us what you like, and what you wish for'],
  ['/message/trovel-1', 'Wolves of the North'],
  ['/profile/overview', 'Down We Go'],
]) {
  // Arabic runs from right to left, so every layout is measured in its mirrored form too. The
  // texts to wait for are the same in both.
  for (const locale of ['en_US', 'ar_SA']) {
    test(`${name} at all widths in ${locale}`, async ({ player, page }) => {
      await openInRem(player, name, locale)
      for (const width of WIDTHS) {
        await setWidth(page, width, lastText)
        // Comparing the list itself, not its length, puts the faults into the message of a failed
        // test, next to the width.
        await expect.poll(() => page.evaluate(findFaults), `${width} rem`).toEqual([])
      }
    })
  }
}

// The long language doubles the vowels a, e, i, o and u in the game's own texts: `Seed` becomes
// `Seeeed`, and `Template` becomes `Teemplaatee`. Names of worlds stay as they are, so `Lost in
// the Cloud` is awaited unchanged.
for (const [name, lastText] of [
  ['/play/all', 'Lost in the Cloud'],
  ['/play/vantals/4101', 'The Old Lighthouse'],
  ['/play/servers/copper-canyon/third-party', 'Cart rush'],
  ['/create-new-world/advanced', 'Seeeed'],
  ['/export-world/mossy-vale/template', 'Teemplaatee'],
  ['/vantals-story-opt-in/defaultPane/4104', 'Maaybee laateer'],
  ['/inbox-settings', 'Deeleetee aall reeaad meessaagees'],
]) {
  test(`${name} on a phone in a language of long words`, async ({ player, page }) => {
    // Set before opening, so that the screen is laid out for the phone from the start.
    await page.setViewportSize({ width: 360, height: 800 })
    await player.open(name, { page: 'menu', situation: 'phone,long-texts' })
    await untilWhole(page, lastText)
    await expect.poll(() => page.evaluate(findFaults)).toEqual([])
  })
}

/** Pixels that an element keeps clear at its side, and how many rows two buttons take. */
const paddingOf = (selector: string) => (player: Player) =>
  player.page
    .locator(selector)
    .first()
    .evaluate((element) => parseFloat(getComputedStyle(element).paddingLeft))
const countButtonRows = async ({ page }: Player) => {
  const [first, second] = await Promise.all(
    ['Open a world', 'Ask me later'].map((name) => page.getByText(name).boundingBox()),
  )
  // Equal tops mean one row. Two missing boxes would count as equal too, so the buttons have to be
  // on the screen before this is asked.
  return first?.y === second?.y ? 1 : 2
}

/** Without room beside its picture, a text stands above it. */
const countHeroRows = async ({ page }: Player) => {
  const [text, picture] = await Promise.all([
    page.getByText('A world that never closes').boundingBox(),
    page.locator('[class*="_picture_"]').first().boundingBox(),
  ])
  // Two rows when the text ends at or above the top of the picture; side by side, their heights
  // overlap.
  return text!.y + text!.height <= picture!.y ? 2 : 1
}

// The expected values go with `WIDTHS` by position. For `Grid` that is 24 pixels at 130 rem, 16 at
// 100 and 90, and 8 from 69 down. `as const` keeps each row a tuple, so that `measure` stays a
// function and is not mixed with the other types.
for (const [name, lastText, measure, expected] of [
  ['Grid', 'All the height that is left', paddingOf('[class*="_grid_"]'), [24, 16, 16, 8, 8, 8]],
  ['SideMenu', 'Load the menu again', paddingOf('[class*="_entry_"]'), [16, 16, 16, 8, 8, 8]],
  ['HeroMessage', 'Ask me later', countButtonRows, [2, 2, 1, 1, 1, 1]],
  ['MenuPieces/page', 'A world that never closes', countHeroRows, [1, 1, 1, 1, 2, 2]],
] as const) {
  test(`${name} follows the window`, async ({ player, page }) => {
    await openInRem(player, name)
    for (const [index, width] of WIDTHS.entries()) {
      await setWidth(page, width, lastText)
      await expect.poll(() => measure(player), `${width} rem`).toBe(expected[index])
    }
  })
}

test('the buttons above the worlds show their whole labels', async ({ player, page }) => {
  await player.open('/play/all', { page: 'menu', situation: 'still' })
  // Done here by hand, since `openInRem` passes no situation on.
  await page.evaluate(() => (window.host.device.scaling.scalingModeOverride = 'fixed'))
  // A phone has two of them.
  for (const width of WIDTHS.slice(0, -1)) {
    await setWidth(page, width, 'Lost in the Cloud')
    for (const name of ['Create new world', 'Create from template', 'Import world']) {
      // The label is whole if its content needs no more width than its box has.
      const isWhole = () =>
        page.getByText(name).evaluate((label) => label.scrollWidth <= label.clientWidth)
      await expect.poll(isWhole, `${name} at ${width} rem`).toBe(true)
    }
  }
})

test('a percentage reads the same in every language', async ({ player, page }) => {
  await openInRem(player, 'Achievements', 'ar_SA')
  await untilWhole(page, 'Night Hat')
  const [number, sign] = await Promise.all(
    ['56', '%'].map((text) => page.getByText(text, { exact: true }).first().boundingBox()),
  )
  // Although the page runs from right to left, the sign has to stand to the right of the number,
  // as `x` grows to the right in every language.
  expect(sign!.x).toBeGreaterThan(number!.x)
})
