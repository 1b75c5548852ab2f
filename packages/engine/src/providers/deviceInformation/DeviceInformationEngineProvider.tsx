/*
 * Narrows the game's device and input facets to single fields and hands them to the page through
 * DeviceInformationProvider. The platform fields pass straight through, while the input methods
 * first go through the hook, which adds the page's own keyboard detection to them.
 */
import type { ReactNode } from 'react'
import { DeviceInformationProvider } from '@pallix/device-information'
import { useFacetMap, useSharedFacet } from '@pallix/vessa'
import { deviceInformationFacet, inputFacet } from '../facets'
import {
  useLastUsedAndSupportedInputMethods,
  type InputDetectionOptions,
} from './useLastUsedAndSupportedInputMethods'

export interface DeviceInformationEngineProviderProps extends InputDetectionOptions {
  children?: ReactNode
}

/** Tells the page which device it runs on and how the player works it, the keyboard included. */
export function DeviceInformationEngineProvider({
  children,
  ...options
}: DeviceInformationEngineProviderProps) {
  const device = useSharedFacet(deviceInformationFacet)
  const input = useSharedFacet(inputFacet)
  // The options object is new at each render, but the hook takes the boolean out of it, so its
  // dependency lists stay equal.
  const inputMethods = useLastUsedAndSupportedInputMethods(
    useFacetMap(({ currentInputType }) => currentInputType, [], [input]),
    useFacetMap(({ inputMethods }) => inputMethods, [], [device]),
    options,
  )

  return (
    <DeviceInformationProvider
      {...inputMethods}
      platform={useFacetMap(({ platform }) => platform, [], [device])}
      arvrPlatform={useFacetMap(({ arvrPlatform }) => arvrPlatform, [], [device])}
    >
      {children}
    </DeviceInformationProvider>
  )
}
