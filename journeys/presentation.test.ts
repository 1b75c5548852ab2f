/*
 * Checks what a player sees and hears of the pages: colours, sizes, sharp pictures, writing
 * direction and spoken texts. Tests open a page, change one condition through `window.host`, the
 * viewport or the page's own requests, then compare computed styles, positions or the log of
 * speech. Changes take effect some time later, so most checks are retried until they hold. The
 * speech check empties the log as it reads, which makes the order of its calls part of each test.
 */
import { expect, test, type Player } from './player'

const DEATH = '/gameplay/?at=/gameplay/death'

test('without its language a page draws nothing, then texts in the colours of their roles', async ({
  player: { page },
}) => {
  // Everything is answered at once, but the language waits for an event.
  await page.addInitScript(() => {
    type Bridge = Window['host']['game']['engine']
    let engine: Bridge
    // Init scripts run before the page's own, so this accessor is in place when the bridge is
    // assigned to `window.engine` and can wrap it at that moment.
    Object.defineProperty(window, 'engine', {
      get: () => engine,
      set(bridge: Bridge) {
        const { trigger } = bridge
        bridge.trigger = (event, ...parameters) => {
          const send = () => trigger(event, ...parameters)
          // Only the request for the language is held back, until the event below. Whatever else
          // is triggered goes straight through.
          if (event === 'facet:request' && parameters[0] === 'core.locale')
            window.addEventListener('language', send, { once: true })
          else send()
        }
        engine = bridge
      },
    })
  })
  await page.goto(DEATH)
  // An empty root is also what a page has before it starts, so without this pause the next check
  // would pass at once.
  await page.waitForTimeout(300)
  await expect(page.locator('#root')).toBeEmpty()

  await page.evaluate(() => window.dispatchEvent(new Event('language')))
  const face = (role: string, text: string) =>
    page.locator(`[class*=vanilla-${role}-background]`, { hasText: text })
  await expect(face('primary', 'Respawn')).toHaveCSS('background-color', 'rgb(60, 133, 39)')
  await expect(face('secondary', 'Game menu')).toHaveCSS('background-color', 'rgb(208, 209, 212)')
  const label = face('secondary', 'Game menu').getByText('Game menu')
  await expect(label).toHaveCSS('color', 'rgb(30, 30, 31)')
  await expect(page.locator('#root')).not.toContainText('hbui.')
})

test('the head holds the colours of each collection once, as the page would make them', async ({
  player: { page },
}) => {
  const open = async () => {
    await page.goto(DEATH)
    await expect(page.getByText('Respawn').first()).toBeVisible()
    const blocks = page.locator('head style[id^=semantic-tokens-collection-id-]')
    // The last part of the id names the collection: `semantic-tokens-collection-id-vanilla` gives
    // `vanilla`.
    return blocks.evaluateAll((styles) =>
      styles.map(({ id, textContent }) => ({ id: id.split('-').at(-1), css: textContent })),
    )
  }
  const delivered = await open()
  const ids = delivered.map(({ id }) => id)
  expect(ids).toEqual(['vanilla', 'vantals', 'gameplayInputLegendCollection'])

  // From here on the page comes without its ready-made colours and has to make them itself. The
  // `s` flag lets the pattern run across line breaks, and the lazy `.*?` ends it at the nearest
  // closing tag.
  await page.route(/\/gameplay\/\?/, async (route) => {
    const response = await route.fetch()
    const file = (await response.text()).replace(/<style id="semantic.*?<\/style>/gs, '')
    await route.fulfill({ response, body: file })
  })
  const made = await open()
  // Sorted, as the order in which the page makes them doesn't matter. On this screen it makes two
  // of the three.
  expect(made.map(({ id }) => id).sort()).toEqual(['gameplayInputLegendCollection', 'vanilla'])
  for (const block of made) expect(delivered).toContainEqual(block)
})

test('another interface scale changes sizes, lines and layout', async ({ player, page }) => {
  await player.open('NavigationBarLayout')
  const panel = page.locator('[class*=_panel]', { hasText: /^Part 1$/ })
  // The root's font size is 2.5px per step of the scale: 7 gives 17.5px and 4 gives 10px. The
  // first scale comes again at the end to show that the change can be undone.
  for (const { scale, fontSize, line, hasSideBar } of [
    { scale: 7, fontSize: '17.5px', line: '4px', hasSideBar: false },
    { scale: 4, fontSize: '10px', line: '2px', hasSideBar: true },
    { scale: 7, fontSize: '17.5px', line: '4px', hasSideBar: false },
  ]) {
    await page.evaluate((steps) => {
      const { scaling } = window.host.device
      scaling.scalingModeOverride = 'fixed'
      scaling.fixedGuiScaleModifier = steps
    }, scale - 4)
    await expect(page.locator('html')).toHaveCSS('font-size', fontSize)
    await expect(panel).toHaveCSS('border-top-width', line)
    await expect(page.getByText('Places')).toBeVisible({ visible: hasSideBar })
  }
})

test('each pixel of a picture takes a whole number of pixels on the screen', async ({
  player,
  page,
}) => {
  const sizes = () => {
    // Pictures without a width on the screen are left out, as they would only add zeros.
    const pictures = Array.from(document.images).filter(
      ({ style, clientWidth }) => style.imageRendering === 'pixelated' && clientWidth > 0,
    )
    const all = pictures.flatMap((picture) => {
      // A picture 16 pixels wide and drawn 48 wide gives 3.00. One not loaded yet has no natural
      // size, gives no such number, and keeps the poll going.
      const { width, height } = picture.getBoundingClientRect()
      return [width / picture.naturalWidth, height / picture.naturalHeight]
    })
    return Array.from(new Set(all.map((size) => size.toFixed(2)))).join(' ')
  }
  for (const [width, height] of [
    [1280, 720],
    [1920, 1080],
  ]) {
    await page.setViewportSize({ width, height })
    for (const name of ['Icon', 'DisplayPieces', 'Switch', 'Checkbox']) {
      await player.open(name)
      // `1.00 3.00` passes and `2.50` doesn't. An empty text fails too, so each entry has to show
      // at least one such picture.
      await expect.poll(() => page.evaluate(sizes), name).toMatch(/^\d\.00( \d\.00)*$/)
    }
  }
})

test('Arabic turns the page round, and English turns it back', async ({ player, page }) => {
  await player.open('NavigationBarLayout')
  const speak = (language: string) =>
    page.evaluate((language) => void (window.host.locale.locale = language), language)
  const left = async (text: string) => (await page.getByText(text).boundingBox())!.x
  const styleSheet = page.locator('link[rel=stylesheet]')
  const fonts = () =>
    page.evaluate(async () => {
      const { fontFamily } = getComputedStyle(document.body)
      // Loading with a sample text fetches the faces that cover its letters, so the first result
      // tells which font Arabic is really drawn with.
      const [arabic] = await document.fonts.load(`16px ${fontFamily}`, 'سلام')
      return [fontFamily.split(',')[0], `${arabic.family} ${arabic.status}`]
    })

  expect(await left('Places')).toBeLessThan(100)
  await speak('ar_SA')
  await expect(styleSheet).toHaveAttribute('href', /\.rtl\.css$/)
  // The same label moves from the left edge to the right one, so the layout itself is mirrored and
  // not just the text.
  await expect.poll(() => left('Places')).toBeGreaterThan(900)
  expect(await fonts()).toEqual(['"Noto Sans AR"', 'Noto Sans AR loaded'])

  await speak('en_US')
  await expect(styleSheet).toHaveAttribute('href', /kit\.css$/)
  await expect.poll(() => left('Places')).toBeLessThan(100)
  expect((await fonts())[0]).toBe('"Noto Sans"')
})

/** Exactly these texts have been spoken since the last question. */
async function hears(player: Player, ...texts: string[]) {
  // Kept outside the poll, because each round takes its texts out of the log for good.
  const heard: unknown[] = []
  await expect
    .poll(async () => {
      for (const { text } of await player.heard('speech')) heard.push(text)
      return heard
    })
    .toEqual(texts)
}

test('the reader says where focus is, then only what is new', async ({ player, page }) => {
  await player.open('NavigationBarLayout')
  await hears(player, 'A screen . First . Button .')
  await player.pad('DOWN')
  // The name of the screen was spoken before and hasn't changed, so it is left out now.
  await hears(player, 'Second . Button .')
  await player.pad('RIGHT')
  await hears(player, 'Part 1')

  // Three presses down, 30 ms apart, lead from Part 1 to Part 4. The parts passed on the way must
  // not be read out.
  await page.evaluate(async () => {
    for (let move = 0; move < 3; move++) {
      window.host.input.press(13)
      await new Promise((resolve) => setTimeout(resolve, 30))
    }
  })
  await hears(player, 'Part 4')
})
