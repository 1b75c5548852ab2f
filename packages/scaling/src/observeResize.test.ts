// @vitest-environment jsdom
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createResizeRecalculation, observeResize } from '.'

/**
 * Callbacks waiting for the next frame, by id. Its size shows whether the observer is still asking
 * for frames.
 */
let frames: Map<number, () => void>
let element: HTMLElement
let width: number
let reads: number

beforeEach(() => {
  frames = new Map()
  let id = 0
  vi.stubGlobal('requestAnimationFrame', (work: () => void) => {
    frames.set(++id, work)
    return id
  })
  vi.stubGlobal('cancelAnimationFrame', (id: number) => frames.delete(id))
  width = 100
  reads = 0
  element = document.createElement('div')
  // jsdom does no layout, so the test supplies the width and counts how often it is read.
  element.getBoundingClientRect = () => {
    reads++
    return new DOMRect(0, 0, width, 0)
  }
})
afterEach(() => vi.unstubAllGlobals())

function drawFrames(count: number) {
  for (let i = 0; i < count; i++) {
    // The queue is copied and emptied before the work runs, so a callback that asks for another
    // frame gets the next one, as in a browser.
    const waiting = [...frames.values()]
    frames.clear()
    waiting.forEach((work) => work())
  }
}

it('reports each new rectangle once, two frames after what may have changed it', async () => {
  const widths: number[] = []
  const recalculation = createResizeRecalculation()
  const stop = observeResize(element, (rectangle) => widths.push(rectangle.width), recalculation)
  drawFrames(1)
  expect(widths).toEqual([])
  drawFrames(1)
  expect(widths).toEqual([100])

  // The width is still 100, so this resize must add nothing to the list.
  window.dispatchEvent(new Event('resize'))
  drawFrames(2)
  width = 200
  recalculation.recalculate()
  drawFrames(2)
  width = 300
  element.append('more')
  // Mutation observers report in a microtask; waiting lets the added text be noticed before the
  // frames are drawn.
  await Promise.resolve()
  drawFrames(2)
  expect(widths).toEqual([100, 200, 300])

  stop()
  width = 400
  recalculation.recalculate()
  drawFrames(2)
  expect(widths).toEqual([100, 200, 300])
})

it('reads a hidden element once per frame until it has a box', () => {
  const widths: number[] = []
  width = 0
  observeResize(element, (rectangle) => widths.push(rectangle.width), createResizeRecalculation())
  // Five events before the first frame must not start five loops: ten frames later there are ten
  // reads.
  for (let i = 0; i < 5; i++) window.dispatchEvent(new Event('resize'))
  drawFrames(2)
  reads = 0
  drawFrames(10)
  expect(reads).toBe(10)
  width = 50
  drawFrames(3)
  // Once there is a box, it is reported once and the queue is empty, so the reading in every frame
  // has ended.
  expect([widths, frames.size]).toEqual([[50], 0])
})

it('asks for no more frames once stopped, whichever of them were waiting', () => {
  const recalculation = createResizeRecalculation()
  const stop = observeResize(element, () => {}, recalculation)
  drawFrames(1)
  recalculation.recalculate()
  recalculation.recalculate()
  // Stops between the two frames of the first measurement, with further requests just made. No
  // reads means that nothing pending got as far as measuring.
  stop()
  drawFrames(3)
  expect([frames.size, reads]).toEqual([0, 0])
})
