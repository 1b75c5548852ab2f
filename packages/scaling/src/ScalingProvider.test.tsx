// @vitest-environment jsdom
import { createFacet, render, type Facet } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { useContext, useEffect } from 'react'
import { expect, it, vi } from 'vitest'
import {
  resizeRecalculationContext,
  ScalingProvider,
  useCustomBreakpoint,
  useIsWindowNarrowFacet,
  useWindowBreakpoint,
} from '.'

/**
 * The width has to be set before the event, since listeners read it while the event is dispatched.
 */
function resizeTo(width: number) {
  window.innerWidth = width
  window.dispatchEvent(new Event('resize'))
}

it('writes whole, visible lines and the root font size for each new scale', () => {
  const guiScale = createFacet<number>({ initialValue: 4 })
  const applied: string[] = []
  // Called from `onGuiScaleApplied`, so it records what the page holds at that very moment and
  // proves that the styles were written first.
  const page = () => {
    const units = [
      '--base2Scale',
      '--base2ScaleNeg',
      '--base1Scale',
      '--base1ScaleNeg',
      '--pictureScale',
    ]
    const { documentElement, body } = document
    const lines = units.map((unit) => body.style.getPropertyValue(unit))
    return [documentElement.style.fontSize, ...lines].join(' ')
  }
  render(
    <ScalingProvider guiScale={guiScale} onGuiScaleApplied={() => applied.push(page())} />,
    document.createElement('div'),
  )
  runEffects()
  // The repeated 7 must not apply the styles again: five scales, counting the initial 4, give four
  // rows.
  for (const scale of [7, 7, 1, 14]) guiScale.set(scale)
  // For scale 7 the font is 7 * 2.5 = 17.5px, the lines round 3.5 to 4 and 1.75 to 2, and the
  // picture grows by 4 / 3.5. For scale 1 the thinner line would round to 0 and is held at 1px.
  expect(applied).toEqual([
    '10px 2px -2px 1px -1px 1',
    '17.5px 4px -4px 2px -2px 1.1428571428571428',
    '2.5px 1px -1px 1px -1px 2',
    '35px 7px -7px 4px -4px 1',
  ])
})

it('tells style sheets of narrow and low windows, in rem', () => {
  const guiScale = createFacet<number>({ initialValue: 4 })
  // At 10px per rem the window is 70 rem wide, exactly at the bound and so not yet narrow; 699 is.
  // Scale 8 doubles the rem, which leaves 450px at 22.5 rem and makes the window low too.
  Object.assign(window, { innerWidth: 700, innerHeight: 450 })
  const unmount = render(
    <ScalingProvider guiScale={guiScale} onGuiScaleApplied={() => {}} />,
    document.createElement('div'),
  )
  runEffects()
  const { dataset } = document.documentElement
  const seen = [dataset.window]
  resizeTo(699)
  seen.push(dataset.window)
  guiScale.set(8)
  seen.push(dataset.window)
  expect(seen).toEqual(['', 'narrow', 'narrow low'])
  unmount()
  window.innerHeight = 768
})

it('has everything measured again when a font arrives', () => {
  // Has to be in place before rendering, because the provider looks up `document.fonts` when its
  // effect runs.
  const fonts = Object.assign(document, { fonts: new EventTarget() }).fonts
  const measure = vi.fn()
  function Probe() {
    const recalculation = useContext(resizeRecalculationContext)
    useEffect(() => recalculation.subscribe(measure), [recalculation])
    return null
  }
  const page = (
    <ScalingProvider guiScale={createFacet({ initialValue: 4 })} onGuiScaleApplied={() => {}}>
      <Probe />
    </ScalingProvider>
  )
  const unmount = render(page, document.createElement('div'))
  runEffects()
  fonts.dispatchEvent(new Event('loadingdone'))
  unmount()
  // Runs the waiting clean-ups, so that the second event finds no listener and the count stays at
  // one.
  runEffects()
  fonts.dispatchEvent(new Event('loadingdone'))
  expect(measure).toHaveBeenCalledOnce()
})

it('classes the window by its width, in rem', () => {
  const guiScale = createFacet<number>({ initialValue: 4 })
  const seen: string[] = []
  let ranges: readonly boolean[] = []
  let isNarrow!: Facet<boolean>
  let renders = 0
  function Probe() {
    seen.push(useWindowBreakpoint())
    ranges = useCustomBreakpoint([70, 128])
    isNarrow = useIsWindowNarrowFacet(70)
    renders++
    return null
  }
  window.innerWidth = 700
  render(
    <ScalingProvider guiScale={guiScale} onGuiScaleApplied={() => {}}>
      <Probe />
    </ScalingProvider>,
    document.createElement('div'),
  )
  runEffects()
  // Exactly at the bound: no longer "narrow", but still narrow.
  expect([seen[0], seen.at(-1), isNarrow.get()]).toEqual(['desktop', 'tablet', true])
  // Two bounds make three ranges, and a bound belongs to the range above it: 70 rem is in the
  // middle one, 128 rem in the last.
  expect(ranges).toEqual([false, true, false])

  resizeTo(1280)
  expect([seen.at(-1), isNarrow.get()]).toEqual(['desktop', false])
  expect(ranges).toEqual([false, false, true])
  // React renders once more before it knows that a state stays the same.
  resizeTo(1290)
  const before = renders
  for (const width of [1291, 1292, 1300]) resizeTo(width)
  expect(renders).toBe(before)

  // A new scale shows at once in the first, and with the next resize in the others.
  guiScale.set(8)
  runEffects()
  // 1300px are now 65 rem instead of 130. The other two keep their old answers until a resize,
  // even one to the same width.
  expect([seen.at(-1), isNarrow.get(), ranges[2]]).toEqual(['narrow', false, true])
  resizeTo(1300)
  expect([isNarrow.get(), ranges]).toEqual([true, [true, false, false]])
})
