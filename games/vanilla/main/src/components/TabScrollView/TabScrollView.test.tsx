// @vitest-environment jsdom
import { leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { TabScrollView } from '.'

afterEach(leave)

it('begins at the top of what is chosen next, and stays where it is while that loads again', () => {
  const shown = createFacet({ initialValue: 'one' })
  const loading = createFacet({ initialValue: false })
  const page = show(
    <TabScrollView shown={shown} loading={loading}>
      Content
    </TabScrollView>,
  )
  const scroller = page.querySelector('[data-testid="scroll-view"]')!
  // The player has scrolled down to 40. Loading then goes on and off while shown keeps its value,
  // so the scroll position must survive.
  scroller.scrollTop = 40
  loading.set(true)
  loading.set(false)
  settle()
  expect(scroller.scrollTop).toBe(40)
  // Only a change of shown may run the effect that sets scrollTop to 0.
  shown.set('two')
  settle()
  expect(scroller.scrollTop).toBe(0)
})
