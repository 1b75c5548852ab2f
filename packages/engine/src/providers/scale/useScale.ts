import { useCallback, useEffect, useState } from 'react'
import type { ScreenType } from '@pallix/device-information'
import { onWindowResize } from '@pallix/scaling'
import {
  createFacet,
  NO_VALUE,
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  type Facet,
} from '@pallix/vessa'
import type { DeviceInformationFacet } from '../facets'
import { calculateScale, type ScalingMode } from './calculateScale'

/** Below this the player could read nothing, not even to undo the setting that led there. */
const SMALLEST_SCALE = 1

/**
 * The interface scale as it follows the window and the device. A change of the mode, the screen type
 * or the accessibility setting alone shows with the next of these.
 */
export function useScale(
  scalingMode: Facet<ScalingMode>,
  screenType: Facet<ScreenType>,
  deviceInformation: Facet<DeviceInformationFacet>,
  fixedGuiScaleModifier: Facet<number>,
  accessibleGuiScale: Facet<boolean>,
): Facet<number> {
  const modifier = useFacetMap(
    (mode, device, fixed) => (mode === 'fixed' ? fixed : device.guiScaleModifier),
    [],
    [scalingMode, deviceInformation, fixedGuiScaleModifier],
  )
  const calculate = useFacetCallback(
    (mode, screenType, device, modifier, accessible) => () => {
      const { innerWidth: width, innerHeight: height } = window
      const density = device.pixelsPerMillimeter
      return Math.max(
        SMALLEST_SCALE,
        calculateScale(mode, screenType, modifier, width, height, density, accessible),
      )
    },
    [],
    [scalingMode, screenType, deviceInformation, modifier, accessibleGuiScale],
  )
  // Calculated during the first render, so that nothing is ever drawn at another scale.
  const [scale] = useState(() => createFacet<number>({ initialValue: calculate() }))

  const recalculate = useCallback(() => {
    const next = calculate()
    if (next !== NO_VALUE) scale.set(next)
  }, [scale, calculate])

  useFacetEffect(recalculate, [recalculate], [deviceInformation, fixedGuiScaleModifier])
  useEffect(() => onWindowResize(recalculate), [recalculate])

  return scale
}
