import type { ReactNode } from 'react'
import { useDeviceScreenType } from '@pallix/device-information'
import { useIsLocaleRtl, useLocale } from '@pallix/localization'
import { UIProvider } from '@pallix/ui'
import type { Facet } from '@pallix/vessa'
import { trigger } from '../../bridge'
import type { DeviceInformationFacet } from '../facets'
import type { ScalingMode } from './calculateScale'
import { useScale } from './useScale'

export interface ScaleProviderProps {
  scalingMode: Facet<ScalingMode>
  deviceInformationFacet: Facet<DeviceInformationFacet>
  screenAnimationEnabled: Facet<boolean>
  /** Scale steps added in the "fixed" mode. */
  fixedGuiScaleModifier: Facet<number>
  accessibleGuiScale: Facet<boolean>
  children?: ReactNode
}

/** Decides the interface scale and hands it to the page, with the language and the animations. */
export function ScaleProvider({
  scalingMode,
  deviceInformationFacet,
  screenAnimationEnabled,
  fixedGuiScaleModifier,
  accessibleGuiScale,
  children,
}: ScaleProviderProps) {
  const guiScale = useScale(
    scalingMode,
    useDeviceScreenType(),
    deviceInformationFacet,
    fixedGuiScaleModifier,
    accessibleGuiScale,
  )
  return (
    <UIProvider
      guiScale={guiScale}
      onGuiScaleApplied={sendResizeHack}
      screenAnimationEnabled={screenAnimationEnabled}
      isRtl={useIsLocaleRtl()}
      locale={useLocale()}
    >
      {children}
    </UIProvider>
  )
}

/** The game corrects the proportions of the view's elements after a new root font size. */
function sendResizeHack() {
  trigger('core:gui:resize-hack')
}
