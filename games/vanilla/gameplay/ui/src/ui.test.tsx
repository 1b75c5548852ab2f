// @vitest-environment jsdom
import { click, leave, settle, show, sounds } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'
import { Button, ContainerItem, Typography } from '.'

afterEach(leave)

// Count and picture follow separate facets, so each can change without the other.
it('shows the count of a slot only where there is something, and its picture where there is one', () => {
  const amount = createFacet<number | undefined>({ initialValue: undefined })
  const image = createFacet({ initialValue: '' })
  const page = show(<ContainerItem amount={amount} image={image} />)
  const look = () => [page.textContent, page.querySelector('img')?.className]
  expect(look()).toEqual(['', 'hidden'])
  amount.set(64)
  image.set('coal.png')
  expect(look()).toEqual(['64', 'picture'])
  // Zero is treated like an absent amount: the count goes, but the picture stays because its
  // address has not changed.
  amount.set(0)
  expect(look()).toEqual(['', 'picture'])
})

it('reserves room for slots', () => {
  // A slot's side is 3.6 rem, and the expected sizes imply 10 pixels per rem here: 9 * 3.6 * 10 =
  // 324 and 3 * 3.6 * 10 = 108.
  const page = show(<ContainerItem.FixedGrid columns={9} rows={3} />)
  expect(page.firstElementChild).toHaveProperty('style.widthPX', 324)
  expect(page.firstElementChild).toHaveProperty('style.heightPX', 108)
})

it('draws formatted text anew for each value', () => {
  const text = createFacet({ initialValue: '§cred§r plain' })
  const page = show(<Typography.FormattingCodes>{text}</Typography.FormattingCodes>)
  // The nested selector skips the outer span and counts only the runs inside it: one for the red
  // word, none for the rest.
  expect([page.textContent, page.querySelectorAll('span span').length]).toEqual(['red plain', 1])
  text.set('next')
  // The run of the former value must be gone, not merely followed by the new text.
  expect([page.textContent, page.querySelectorAll('span span').length]).toEqual(['next', 0])
})

it('presses a button without a sound', () => {
  const onClick = vi.fn()
  const page = show(<Button onClick={onClick}>Go</Button>)
  settle()
  click(page.firstElementChild!)
  expect([onClick.mock.calls.length, sounds]).toEqual([1, []])
})
