// @vitest-environment jsdom
import { leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'
import { ProgressBar } from './ProgressBar'

afterEach(() => {
  leave()
  vi.restoreAllMocks()
})

/**
 * Looks the element up anew at each call, so it needs a bar on the page.
 */
const fill = () => document.querySelector<HTMLElement>('.fill')!.style
const warnings = () => vi.spyOn(console, 'warn').mockImplementation(() => {})

it('fills whole per cents and follows the progress', () => {
  const percentage = createFacet({ initialValue: 0.004 })
  show(<ProgressBar percentage={percentage} />)
  // 0.005 and 0.555 round up, the next two are clamped, and 0 / 0 is NaN, which counts as empty.
  // Each width is read right after `set`, so the style must follow the facet at once.
  const widths = [0.005, 0.555, 1.2, -0.1, 0 / 0].map((part) => {
    percentage.set(part)
    return fill().width
  })
  expect(widths).toEqual(['1%', '56%', '100%', '0%', '0%'])
})

it('takes the colour of the highest threshold reached', () => {
  // Out of order on purpose of the sorting: the first threshold not above the fraction wins, so
  // 0.99 must meet 0.5 before 0.25.
  const thresholds = { '0.5': 'yellow', 1: 'green', '0.25': 'red' }
  const percentage = createFacet({ initialValue: 0 })
  show(<ProgressBar percentage={percentage} fillColor="blue" fillColorThresholds={thresholds} />)
  const colors = [0.2, 0.25, 0.5, 0.99, 1].map((part) => {
    percentage.set(part)
    return fill().backgroundColor
  })
  expect(colors).toEqual(['blue', 'red', 'yellow', 'yellow', 'green'])
})

it('warns of a fraction out of range and of no thresholds', () => {
  const warn = warnings()
  show(<ProgressBar percentage={1.2} fillColorThresholds={{}} />)
  expect(warn.mock.calls.map(([text]) => text)).toEqual([
    'Percentage needs to be a valid number from 0 to 1',
    'Empty thresholds object passed to ProgressBar.',
  ])
  // The default fill, #2e6be5, as jsdom writes it.
  expect(fill().backgroundColor).toBe('rgb(46, 107, 229)')
})
