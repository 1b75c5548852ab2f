// @vitest-environment jsdom
import { existsSync, readFileSync } from 'node:fs'
import { Platform, platformContext } from '@pallix/device-information'
import { KeyboardKey } from '@pallix/gamepad-visual'
import { ButtonType } from '@pallix/navigation-focus-tree'
import { createFacet, render } from '@pallix/vessa'
import type { ReactNode } from 'react'
import { expect, it } from 'vitest'
import { ButtonIcon, mapPlatformEnumToImages } from '.'

/**
 * Returns the live element, so a test can change a facet and read the new class from the same
 * reference.
 */
function draw(children: ReactNode) {
  const page = document.createElement('div')
  render(children, page)
  return page.firstElementChild as HTMLElement
}

it('shows the buttons of the gamepad that belongs to the platform', () => {
  const platform = createFacet({ initialValue: Platform.PS4 })
  const button = createFacet({ initialValue: ButtonType.SELECT })
  // The class names the shared size, the picture, the picture's size and the theme. One button
  // changes picture with the platform: SELECT is `Touchpad` on PS4 and `Select` on Nintendo.
  const glyph = draw(
    <platformContext.Provider value={platform}>
      <ButtonIcon.Gamepad button={button} theme="large" />
    </platformContext.Provider>,
  )
  expect(glyph.className).toBe('iconSize Touchpad sharePS4 large')
  platform.set(Platform.NX_TV)
  expect(glyph.className).toBe('iconSize Select minusNintendo large')
  platform.set(Platform.WIN32)
  button.set(ButtonType.START)
  expect(glyph.className).toBe('iconSize Menu startZentro large')
  button.set(ButtonType.LEFT_ANALOG_UP)
  // A button without a glyph gets no class at all, not even that of the theme.
  expect(glyph.className).toBe('')
  expect(draw(<ButtonIcon.Gamepad button={ButtonType.A} />).className).toBe('iconSize A ABXY')
})

it.each([
  [KeyboardKey.UP, 'light', 'ButtonIconKeyboardKey W', ''],
  [KeyboardKey.CTRL, 'small', 'ButtonIconKeyboardKey Ctrl ButtonIconKeyboardSpecialKey small', ''],
  [KeyboardKey.KEY_B, 'light', 'ButtonIconKeyboard', 'B'],
  [KeyboardKey.F10, 'large', 'ButtonIconKeyboard', 'y'],
] as const)('shows key %i (%s)', (keyCode, theme, className, text) => {
  // Some keys are drawn by a class and have no text, others are written as text. The theme adds a
  // class to the small Ctrl key, but none to F10 with "large".
  const glyph = draw(<ButtonIcon.Keyboard keyCode={keyCode} theme={theme} />)
  expect([glyph.className, glyph.textContent]).toEqual([className, text])
})

it.each([
  ['ZentroImages', Platform.ZENTRO],
  ['PS4Images', Platform.PS4],
  ['PS5Images', Platform.PS5],
  ['NintendoImages', Platform.NX_HANDHELD],
])('%s has a picture and a size for each of its glyphs', (name, platform) => {
  const folder = `packages/ui/src/ButtonIcon/${name}`
  // The size classes may stand in the set's own sheet or in the shared one, so both are read as
  // one text. The paths are relative to the root of the repository.
  const sheet = [`${name}/${name}`, 'glyphs']
    .map((sheet) => readFileSync(`packages/ui/src/ButtonIcon/${sheet}.module.css`, 'utf8'))
    .join('')
  // `large` and `small` are the theme classes kept in the same map, not glyphs.
  const glyphs = Object.entries(mapPlatformEnumToImages(platform)).filter(
    ([button]) => button !== 'large' && button !== 'small',
  )
  // The exact number also keeps the loop below from passing on an empty map.
  expect(glyphs).toHaveLength(18)
  for (const [, glyph] of glyphs) {
    const [, picture, size] = glyph.split(' ')
    // The space and brace after the name make sure that a longer class name starting the same way
    // does not count.
    expect(sheet).toContain(`.${size} {`)
    expect(existsSync(`${folder}/images/${picture}.png`), picture).toBe(true)
  }
})
