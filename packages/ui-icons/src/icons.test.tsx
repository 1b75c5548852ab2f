// @vitest-environment jsdom
import { readFileSync } from 'node:fs'
import type { ReactNode } from 'react'
import { collectionCreator, SemanticTokensProvider } from '@pallix/semantic-tokens'
import { createFacet, NO_VALUE, render } from '@pallix/vessa'
import { describe, expect, it } from 'vitest'
import {
  Icon,
  IconArrowBack,
  IconClock,
  IconExternalLink,
  IconGridWhite,
  IconPlayerOnline,
  IconPlayWhite,
} from '.'

/**
 * The id, the role and the kind of colour make up the class names expected below, such as
 * game-neutral-icon.
 */
const collection = collectionCreator({
  id: 'game',
  color: { neutral: { icon: { regular: { default: 'white', disabled: 'grey' } } } },
})

/**
 * Draws into a new element of its own, so no test sees the icons of another. The expectations read
 * it right after the call.
 */
function draw(children: ReactNode) {
  const page = document.createElement('div')
  render(<SemanticTokensProvider collection={collection}>{children}</SemanticTokensProvider>, page)
  return page
}
const drawOne = (children: ReactNode) => draw(children).firstElementChild as HTMLElement

describe('a mask icon', () => {
  // A row gives the width and height as one text, then the classes; undefined skips that check. On
  // is 2 by 12 pixels, hence 0.2rem 1.2rem. A width of 0 is kept, because only null and undefined
  // fall back to the picture's size. In the colour row the base class is gone, while the disabled
  // ones stay.
  it.each([
    ['nothing given', <Icon.On />, '0.2rem 1.2rem', 'icon game-neutral-icon'],
    ['a width of nothing', <Icon.Player width={0} height={24} />, '0rem 2.4rem', undefined],
    ['a style of its own', <Icon.Player style={{ width: '5px' }} />, '5px 1.2rem', undefined],
    ['a variant', <Icon.On variant="dimmer" className="x" />, undefined, / dimmer x$/],
    [
      'disabled',
      <Icon.On disabled />,
      undefined,
      'icon game-neutral-icon game-neutral-icon-disable disabled',
    ],
    [
      'a colour',
      <Icon.On color="red" disabled />,
      undefined,
      'icon game-neutral-icon-disable disabled',
    ],
  ])('with %s', (_, icon, size, classNames) => {
    const { style, className } = drawOne(icon)
    if (size) expect(`${style.width} ${style.height}`).toBe(size)
    if (classNames) expect(className).toMatch(classNames)
  })

  it('follows its facets on the same element', () => {
    const disabled = createFacet<boolean>({ initialValue: NO_VALUE })
    const color = createFacet<string | undefined>({ initialValue: 'red' })
    const icon = drawOne(<Icon.Check disabled={disabled} color={color} />)
    // The classes depend on both facets, so none are written until disabled has a value, although
    // the colour has one.
    expect(icon.className).toBe('')
    disabled.set(false)
    expect(icon.className).toBe('icon')
    expect(icon.style.backgroundColor).toBe('red')
    // Without a colour the base class returns and the inline background is emptied, so that it
    // doesn't cover the class.
    color.set(undefined)
    expect(icon.className).toBe('icon game-neutral-icon')
    expect(icon.style.backgroundColor).toBe('')
  })

  it.each(Object.entries(Icon))('%s has the size of its picture', (_, MaskIcon) => {
    const { style } = drawOne(<MaskIcon />)
    // The address may come with or without quotes, and from the plain or the prefixed mask
    // property.
    const [, address] = /url\("?(.+?)"?\)/.exec(style.maskImage || style.webkitMaskImage) ?? []
    const picture = readFileSync(`.${address}`)
    // A PNG file holds its width at byte 16 and its height at byte 20, both as big-endian 32-bit
    // numbers. A width of 8 there has to show as 0.8rem.
    expect([style.width, style.height]).toEqual(
      [16, 20].map((place) => `${picture.readUInt32BE(place) / 10}rem`),
    )
  })
})

describe('a picture icon', () => {
  // Lists the pictures shown by bare file name, without folders and ending: a path ending in
  // /arrowBack.png gives arrowBack.
  const pictures = (page: HTMLElement) =>
    Array.from(page.querySelectorAll('img'), (image) => image.src.replace(/.*\/|\.png$/g, ''))

  it('keeps its own picture and class, whatever it is given', () => {
    // The src and imageRendering given here have to lose, while the class is added to the icon's
    // own.
    const icon = drawOne(<IconClock className="mine" src="other.png" imageRendering="auto" />)
    expect(icon.className).toBe('icon mine pixelated')
    expect(icon.style.imageRendering).toBe('pixelated')
    expect(icon.getAttribute('src')).toContain('IconClock.png')
    expect(drawOne(<IconPlayWhite className="mine" />).className).toBe('icon mine pixelated')
    expect(drawOne(<IconGridWhite />).className).toBe('icon pixelated')
    expect(IconExternalLink.imgSrc).toContain('external-link.png')
  })

  it('changes its picture with its state', () => {
    const disabled = createFacet<boolean>({ initialValue: NO_VALUE })
    const page = draw(<IconArrowBack disabled={disabled} />)
    // Neither state is known yet, so no picture may show, not even the enabled one.
    expect(pictures(page)).toEqual([])
    disabled.set(true)
    expect(pictures(page)).toEqual(['arrowBackDisabled'])
    disabled.set(false)
    expect(pictures(page)).toEqual(['arrowBack'])
    expect(pictures(draw(<IconArrowBack disabled={undefined} />))).toEqual(['arrowBack'])

    // The variant other stands for no known look and has to fall back to the regular picture.
    const online = ['dimmer', 'other'].map((variant) => (
      <IconPlayerOnline key={variant} variant={variant} />
    ))
    expect(pictures(draw(online))).toEqual(['player-online-icon-dimmer', 'player-online-icon'])
  })
})
