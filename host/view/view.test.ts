// @vitest-environment jsdom
import './index'
import { expect, it } from 'vitest'

// Importing the index is what installs the properties: jsdom has no topPX on its styles, so the
// condition there holds.
it('takes styles in plain pixels', () => {
  const { style } = document.createElement('div')
  // Object.assign goes through the setters, so 12.5 is stored as 12.5px under top, fraction
  // included.
  Object.assign(style, { topPX: 12.5, widthPX: 3 })
  expect(style.cssText).toBe('top: 12.5px; width: 3px;')
  // Undefined becomes an empty string, which removes the declaration instead of writing
  // undefinedpx.
  Object.assign(style, { topPX: undefined })
  // The width must survive the removal of top, and it reads back as the number 3, parsed from 3px.
  expect(style).toMatchObject({ cssText: 'width: 3px;', widthPX: 3 })
})

// Both sides of the translation are checked: the property tells what the page assigned, the
// attribute what the browser was told to load.
it('loads textures of a pack and still tells the address that was given', () => {
  const image = new Image()
  image.src = 'pack://ui/button.png?filtering=point'
  expect(image.src).toBe('pack://ui/button.png?filtering=point')
  // Just the scheme is exchanged; the query behind the path stays as it was.
  expect(image.getAttribute('src')).toBe('/packs/ui/button.png?filtering=point')
  // Reusing the image shows that the remembered pack address is dropped. Otherwise the getter
  // would still answer with the button.
  image.src = 'data:,plain'
  expect(image.src).toBe('data:,plain')
})

it('puts the rules that the page writes into the terms of a browser', async () => {
  const style = document.createElement('style')
  style.textContent =
    '.a{border-image-source: url(pack://a.png);\nfilter: coh-color-matrix(1, 0, 0, 0, 0);}'
  // The observer watches the head, so the style is looked at only once it is attached there;
  // setting its text before that has no effect.
  document.head.append(style)
  // Observers are called in a microtask, which the append has queued. Awaiting a resolved promise
  // lets it run first, so the rewritten text is there on the next line.
  await Promise.resolve()
  expect(style.textContent).toContain('url(/packs/a.png)')
  // The filter is percent-encoded inside its address, so it has to be decoded to be compared. The
  // double spaces are right: each comma turns into a space, and the space that followed it
  // remains.
  expect(decodeURIComponent(style.textContent)).toContain('<feColorMatrix values="1  0  0  0  0"/>')
})
