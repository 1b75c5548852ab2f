// @vitest-environment jsdom
import { click, leave, settle, show, sounds, spoken } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Toggles } from './Toggles'

/**
 * One option is plain, one has a description and one has a suffix, so the tests can tell where
 * each text is spoken.
 */
const options = [
  { value: 0, label: 'Easy' },
  { value: 1, label: 'Medium', description: 'Balanced' },
  { value: 2, label: 'Hard', narrationSuffix: 'Take care' },
]
/**
 * Read each time an element is measured, so a test resizes the page by setting this and then
 * calling `measure`.
 */
let width = 0

beforeEach(() => {
  vi.useFakeTimers()
  // `width && 100` makes the height 0 along with the width: 0 gives an empty box, 450 gives 450 by
  // 100.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(
    () => new DOMRect(0, 0, width, width && 100),
  )
  width = 450
})
afterEach(() => {
  leave()
  vi.useRealTimers()
  vi.restoreAllMocks()
})

/**
 * Leaves out disabled elements, so in an enabled row the indexes here are those of the options.
 */
const items = () => [...document.querySelectorAll('[data-focusable-id]:not(.disabled)')]
const measure = () => {
  window.dispatchEvent(new Event('resize'))
  vi.advanceTimersByTime(200)
  settle()
}

it('is a dropdown where its segments have no room, with the same value', () => {
  const onMountComplete = vi.fn()
  width = 0
  show(<Toggles options={options} value={1} title="Nights" onMountComplete={onMountComplete} />)
  measure()
  // Without a width the row is a skeleton. The title and the chosen option's description stand
  // outside the part that is swapped, so they are the only text.
  expect(document.body.textContent).toBe('NightsBalanced')
  expect(onMountComplete).not.toHaveBeenCalled()

  // Three options need 3 × 15 = 45 rem. The row fits at 450 px and not at 449 px, so a rem counts
  // as 10 px here.
  width = 450
  measure()
  expect(document.querySelectorAll('.segment')).toHaveLength(3)
  expect(document.querySelector('.segment.sunk')?.textContent).toBe('Medium')

  width = 449
  measure()
  expect(document.querySelector('.segment')).toBeNull()
  expect(items()[0].textContent).toBe('Medium')
  // Going from row to dropdown does not call it again, because the width was already known.
  expect(onMountComplete).toHaveBeenCalledOnce()
})

it('asks its owner also for the chosen option, without a sound', () => {
  const onChange = vi.fn()
  const value = createFacet({ initialValue: 0 })
  show(<Toggles options={options} value={value} onChange={onChange} soundEffectPressed="press" />)
  measure()
  click(items()[1])
  vi.advanceTimersByTime(200)
  expect(spoken).toContain(
    'hbui.Toggle.narrationComponentType . Medium . hbui.Toggle.narrationOptionType . hbui.Toggle.count . hbui.Toggle.narrationUnselected . Balanced',
  )
  // The test owns the value: the click on 'Medium' only reported 1, and nothing is chosen until
  // the facet is set. The next click then hits the option that is already chosen, which is
  // reported but adds no second 'press'.
  value.set(2)
  click(items()[2])
  vi.advanceTimersByTime(200)
  expect(onChange.mock.calls).toEqual([[1], [2]])
  expect(sounds).toEqual(['press'])
  expect(spoken.at(-1)).toBe('hbui.Toggle.narrationSelected . Take care')
})

// The value 9 matches no option, so the text goes from the disabled notice straight to 'Locked'.
it.each([
  [
    1,
    'Medium . hbui.Toggle.narrationOptionType . hbui.Toggle.narrationSelected . Balanced . Locked',
  ],
  [9, 'Locked'],
])('is one stop that says why while it is disabled, with the value %i', (value, end) => {
  show(
    <Toggles
      options={options}
      value={value}
      title="Nights"
      disabled
      disabledNarrationSuffix="Locked"
    />,
  )
  measure()
  expect(items()).toHaveLength(1)
  click(items()[0])
  vi.advanceTimersByTime(200)
  expect(spoken.at(-1)).toBe(
    `Nights . hbui.Toggle.narrationComponentType . hbui.Toggle.narrationDisabled . ${end}`,
  )
})
