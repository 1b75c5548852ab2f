// @vitest-environment jsdom
import { leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { Badge } from '.'

afterEach(leave)

it.each([
  [{ children: 120 }, '+99'],
  [{ children: 99 }, '99'],
  [{ children: 0 }, '0'],
  [{ children: 120, overflowCount: 0 }, '120'],
  [{ children: createFacet({ initialValue: 10 }), overflowCount: 9 }, '+9'],
  [{}, ''],
])('counts %o', (props, text) => {
  const page = show(<Badge {...props} />)
  expect(page.textContent).toBe(text)
  // The row without `children` is the one that must give a dot; the row with 0 makes sure that
  // zero is counted and not taken for a missing number.
  expect(page.querySelector('.dot') === null).toBe('children' in props)
})
