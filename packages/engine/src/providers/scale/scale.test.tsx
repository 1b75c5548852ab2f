// @vitest-environment jsdom
import { ScreenType } from '@pallix/device-information'
import { createFacet, createStaticFacet, render, type Facet } from '@pallix/vessa'
import { describe, expect, it } from 'vitest'
import type { DeviceInformationFacet } from '../facets'
import { calculateScale, SCREEN_TYPE_BASE_PPM, type ScalingMode } from './calculateScale'
import { useScale } from './useScale'

const { DESKTOP_SCREEN_TYPE, HANDHELD_SCREEN_TYPE, TV_SCREEN_TYPE, VR_SCREEN_TYPE } = ScreenType
const PPM = SCREEN_TYPE_BASE_PPM

describe('interface scale', () => {
  // The factor times the base is rounded, then the modifier in the same way. At 960 x 540 the
  // factor is 0.5: 7 steps give 3.5, rounded to 4, and the modifier -1 gives -0.5, rounded to 0,
  // so 4. Enlarging 7 gives 8.75, rounded up to 9. A handheld at 1000 x 700 is still a phone,
  // since both limits must be exceeded; at 1001 x 701 it is a tablet with base 6.
  it.each<[ScalingMode, ScreenType, number, number, number, number, boolean, number]>([
    // mode, screen, modifier, width, height, density, accessible, result
    ['legacy', DESKTOP_SCREEN_TYPE, 0, 1920, 1080, PPM, false, 7],
    ['legacy', DESKTOP_SCREEN_TYPE, 0, 3840, 2160, PPM, false, 14],
    ['legacy', DESKTOP_SCREEN_TYPE, 0, 1920, 1200, PPM, false, 7],
    ['legacy', DESKTOP_SCREEN_TYPE, -1, 960, 540, PPM, false, 4],
    ['legacy', DESKTOP_SCREEN_TYPE, 0, 1920, 1080, PPM, true, 9],
    ['default', DESKTOP_SCREEN_TYPE, 0, 1366, 768, PPM, false, 4],
    ['legacy', TV_SCREEN_TYPE, 0, 2560, 1440, PPM, false, 9],
    ['legacy', VR_SCREEN_TYPE, 0, 1920, 1080, PPM, false, 4],
    ['legacy', HANDHELD_SCREEN_TYPE, 0, 1000, 700, PPM, false, 4],
    ['legacy', HANDHELD_SCREEN_TYPE, 0, 1001, 701, PPM, false, 6],
    ['legacy', HANDHELD_SCREEN_TYPE, 0, 2400, 1600, 2 * PPM, false, 12],
    ['default', HANDHELD_SCREEN_TYPE, 0, 2048, 1536, 264 / 25.4, false, 6],
    ['fixed', TV_SCREEN_TYPE, 2, 3840, 2160, 2 * PPM, false, 6],
    ['fixed', TV_SCREEN_TYPE, 0, 3840, 2160, 2 * PPM, true, 5],
  ])('%s, screen %i, %+i at %i x %i, density %d, enlarged %s: %i', (...row) => {
    const [mode, screen, modifier, width, height, density, accessible, result] = row
    expect(calculateScale(mode, screen, modifier, width, height, density, accessible)).toBe(result)
  })

  it('follows the window and the device, and the enlargement with the next of these', () => {
    // Holds just the two fields that the scale reads, hence the cast.
    const device = (guiScaleModifier: number) =>
      ({ guiScaleModifier, pixelsPerMillimeter: PPM }) as DeviceInformationFacet
    const deviceInformation = createFacet({ initialValue: device(0) })
    const accessible = createFacet<boolean>({ initialValue: false })
    let scale!: Facet<number>
    function Probe() {
      scale = useScale(
        createStaticFacet<ScalingMode>('legacy'),
        createStaticFacet<ScreenType>(DESKTOP_SCREEN_TYPE),
        deviceInformation,
        createStaticFacet(0),
        accessible,
      )
      return null
    }
    const resizeTo = (width: number, height: number) => {
      // The sizes are set by hand and the event is sent after them, because the calculation reads
      // the window when the event arrives.
      Object.assign(window, { innerWidth: width, innerHeight: height })
      window.dispatchEvent(new Event('resize'))
    }
    resizeTo(1920, 1080)
    render(<Probe />, document.createElement('div'))
    const seen: number[] = []
    // An observer is called at once with the current value, which is the first 7 in the list.
    scale.observe((value) => seen.push(value))
    // A render runs what the one before it has left to do after drawing.
    render(null, document.createElement('div'))()

    // The smaller ratio counts, here 1930 / 1920, and 7.04 rounds to 7 again, so observers hear
    // nothing. Doubling the window then gives 14.
    resizeTo(1930, 1090)
    resizeTo(3840, 2160)
    accessible.set(true)
    expect(seen).toEqual([7, 14])
    // Now the enlargement counts as well: 14 - 2 = 12, and 12 * 1.25 = 15. With -20 the sum is 14
    // - 40 = -26, which is raised to 1.
    deviceInformation.set(device(-1))
    // A setting far below what can be read stops at the smallest scale.
    deviceInformation.set(device(-20))
    expect(seen).toEqual([7, 14, 15, 1])
  })
})
