/*
 * Reads three facets that the game shares, narrows two of them to the single values that the scale
 * and the animations depend on, and hands these to the scale provider around the children. The
 * device information goes through whole. Mounting waits until all three facets have a value, so
 * the first scale is calculated from real settings.
 */
import type { ReactNode } from 'react'
import { Mount, useFacetMap, useSharedFacet } from '@pallix/vessa'
import { animationFacet, customScalingFacet, deviceInformationFacet } from '../facets'
import { SCREEN_TYPE_BASE_SCALE, type ScalingMode } from './calculateScale'
import { ScaleProvider } from './ScaleProvider'

export interface UIEngineProviderProps {
  /** Holds unless the game asks for another one. */
  scalingMode: ScalingMode
  children?: ReactNode
}

/** Draws nothing until all is known that the interface scale depends on. */
export function UIEngineProvider({ scalingMode, children }: UIEngineProviderProps) {
  const deviceInformation = useSharedFacet(deviceInformationFacet)
  const customScaling = useSharedFacet(customScalingFacet)
  const animation = useSharedFacet(animationFacet)

  const mode = useFacetMap(
    // A mode that this page does not know has no sizes, so the page keeps its own.
    ({ scalingModeOverride }) =>
      isScalingMode(scalingModeOverride) ? scalingModeOverride : scalingMode,
    [scalingMode],
    [customScaling],
  )
  const fixedGuiScaleModifier = useFacetMap(
    ({ fixedGuiScaleModifier }) => fixedGuiScaleModifier,
    [],
    [customScaling],
  )
  // A field that is null or absent counts as off, because the calculation expects a plain boolean.
  const accessibleGuiScale = useFacetMap(
    ({ guiAccessibilityScaling }) => guiAccessibilityScaling ?? false,
    [],
    [customScaling],
  )
  const screenAnimationEnabled = useFacetMap(
    ({ screenAnimationEnabled }) => screenAnimationEnabled,
    [],
    [animation],
  )
  // The result is always true; what counts is that it has no value while one of the three facets
  // has none.
  const isReady = useFacetMap(() => true, [], [deviceInformation, customScaling, animation])

  return (
    <Mount when={isReady}>
      <ScaleProvider
        scalingMode={mode}
        deviceInformationFacet={deviceInformation}
        screenAnimationEnabled={screenAnimationEnabled}
        fixedGuiScaleModifier={fixedGuiScaleModifier}
        accessibleGuiScale={accessibleGuiScale}
      >
        {children}
      </ScaleProvider>
    </Mount>
  )
}

/**
 * Compares with the table's own keys, so null, undefined and inherited names such as "toString"
 * match nothing.
 */
function isScalingMode(mode: string | null | undefined): mode is ScalingMode {
  return Object.keys(SCREEN_TYPE_BASE_SCALE).some((known) => known === mode)
}
