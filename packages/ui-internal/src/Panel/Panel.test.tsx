// @vitest-environment jsdom
import { leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { Panel } from './Panel'

/**
 * Runs `settle()` before the query, so that the answer reflects the facet change made just before.
 */
function canFocus() {
  settle()
  return document.querySelector('[data-focusable-id]') !== null
}

afterEach(leave)

// `focusable` is left out, so `onClick` and `disabled` decide alone.
it('is a control only while it has something to do', () => {
  const disabled = createFacet({ initialValue: false })
  show(<Panel onClick={() => {}} disabled={disabled} />)
  expect(canFocus()).toBe(true)
  disabled.set(true)
  expect(canFocus()).toBe(false)
  disabled.set(false)
  expect(canFocus()).toBe(true)
})

// The narration text defaults to false, which is neither undefined nor null and so does not hold
// back `focusable`.
it('can take focus with nothing to do', () => {
  const focusable = createFacet({ initialValue: false })
  show(<Panel focusable={focusable} />)
  expect(canFocus()).toBe(false)
  focusable.set(true)
  expect(canFocus()).toBe(true)
})
