// @vitest-environment jsdom
import { leave, settle, show } from '@pallix/testing'
import { createFacet, createStaticFacet } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { Typography, type TypographyProps } from '.'

afterEach(leave)

// Each row gives props, the expected tag and one class that must be among those of the element.
// The same type makes a `P` when it is plain and a `DIV` when it comes in a facet, and a given
// `tag` decides for itself.
it.each<[Partial<TypographyProps>, string, string]>([
  [{ type: 'paragraphs' }, 'P', 'paragraphs'],
  [{ type: createStaticFacet('paragraphs' as const) }, 'DIV', 'paragraphs'],
  [{ type: 'body', tag: 'span' }, 'SPAN', 'body'],
  // The first of the weights is 0.
  [{ type: 'subtitle1', fontWeight: Typography.FontWeight.Normal }, 'DIV', 'weightNormal'],
])('with %o is a %s', (props, tag, className) => {
  const { firstElementChild: text } = show(<Typography {...props}>Text</Typography>)
  expect([text?.tagName, text?.classList.contains(className)]).toEqual([tag, true])
})

it('has a space between the items of a list, also when it grows', () => {
  const items = createFacet({ initialValue: ['one'] })
  const container = show(<Typography.List items={items} />)
  expect(container.children).toHaveLength(1)
  items.set(['one', 'two', 'three'])
  settle()
  // Three items and the two spaces between them make 3 + 2 = 5 children, while the single item
  // above stood alone. The spaces add nothing to the text.
  expect(container.children).toHaveLength(5)
  expect(container.textContent).toBe('• one• two• three')
})

it('shows only the latest of its formatted texts', () => {
  const text = createFacet({ initialValue: '§aone' })
  const container = show(<Typography.FormattingCodes>{text}</Typography.FormattingCodes>)
  settle()
  expect(container.innerHTML).toContain('>one</span>')
  // The old text must be gone at once: this change is read without settling, and `toBe` would fail
  // if "one" were still there.
  text.set('two §cthree')
  expect(container.textContent).toBe('two three')
})
