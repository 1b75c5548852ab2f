// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createFacet, Map, render, type Facet } from '@pallix/vessa'
import { Unwrap } from '@pallix/vessa/Unwrap'
import { SlidingNavigationPane } from '.'

const root = document.createElement('div')
/**
 * Does nothing until `show` replaces it, so the cleanup can call it even if a test rendered
 * nothing.
 */
let unmount = () => {}
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  unmount()
  vi.useRealTimers()
})

function show(activePane: Facet<string>, titles: Facet<string[]>) {
  unmount = render(
    <SlidingNavigationPane
      title="Menu"
      activePane={activePane}
      onNavigationClick={() => {}}
      onBackClick={() => {}}
    >
      <Map array={titles}>
        {(title) => (
          <Unwrap data={title}>
            {(title) => (
              <SlidingNavigationPane.Pane title={title}>about {title}</SlidingNavigationPane.Pane>
            )}
          </Unwrap>
        )}
      </Map>
    </SlidingNavigationPane>,
    root,
  )
  // Another render runs the effects that are still to come.
  render(null, document.createElement('div'))()
}

const texts = (selector: string) =>
  Array.from(root.querySelectorAll(selector), (element) => element.textContent)

it('draws a pane until the panel has slid away from it, or another one takes its place', () => {
  const activePane = createFacet({ initialValue: '' })
  show(activePane, createFacet({ initialValue: ['One', 'Two'] }))
  const shown = () => texts('.content .content')
  expect(shown()).toEqual([])
  // Letter case does not matter: "ONE" finds the pane titled "One".
  activePane.set('ONE')
  expect(shown()).toEqual(['about One'])

  // Returning after 399 ms, before the 400 ms timer has run out, cancels it. The same element must
  // still be there a second later, neither removed nor drawn anew.
  activePane.set('')
  vi.advanceTimersByTime(399)
  const element = root.querySelector('.pane')
  activePane.set('one')
  vi.advanceTimersByTime(1000)
  expect(root.querySelector('.pane')).toBe(element)

  // This time nothing cancels the timer, so the pane survives 399 ms and goes with the next one.
  activePane.set('')
  vi.advanceTimersByTime(399)
  expect(shown()).toEqual(['about One'])
  vi.advanceTimersByTime(1)
  expect(shown()).toEqual([])

  // The empty text starts the timer of "One". When "Two" follows, "One" is no longer the pane that
  // was just left, so it goes at once instead of after 400 ms.
  activePane.set('One')
  activePane.set('')
  activePane.set('Two')
  expect(shown()).toEqual(['about Two'])
})

it('lists each title once, for as long as a pane has it', () => {
  const titles = createFacet({ initialValue: ['One', 'Two', 'Two'] })
  show(createFacet({ initialValue: '' }), titles)
  // Panes register their titles in an effect, so the menu has caught up with a change only after
  // this.
  const flush = () => render(null, document.createElement('div'))()
  expect(texts('.action .action')).toEqual(['One', 'Two'])
  // Just one of the two panes called "Two" is renamed, so that title has to stay. The result is
  // sorted because a renamed pane registers again at the end, which leaves the menu in another
  // order than the panes.
  titles.set(['Eins', 'Zwei', 'Two'])
  flush()
  expect(texts('.action .action').sort()).toEqual(['Eins', 'Two', 'Zwei'])
  titles.set(['Eins'])
  flush()
  expect(texts('.action .action')).toEqual(['Eins'])
})
