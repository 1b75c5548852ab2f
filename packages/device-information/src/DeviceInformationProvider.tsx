import type { ReactNode } from 'react'
import { NO_VALUE, useFacetEffect, useFacetMap, type Facet } from '@pallix/vessa'
import {
  controllerContext,
  InputMethodsContext,
  platformContext,
  screenTypeContext,
  VRPlatformContext,
} from './contexts'
import { decideControllerType, decideScreenType } from './platformFacts'
import { useInputMethods } from './useInputMethods'
import { InputMethod, type ARVRPlatform, type Platform } from './vocabulary'

export interface DeviceInformationProviderProps {
  /** Null until the player has used anything. */
  lastInputMethodUsed: Facet<InputMethod | null>
  supportedInputMethods: Facet<readonly InputMethod[]>
  platform: Facet<Platform>
  arvrPlatform: Facet<ARVRPlatform>
  children?: ReactNode
}

/** Tells everything below it which device this is and how the player is working it. */
export function DeviceInformationProvider({
  lastInputMethodUsed,
  supportedInputMethods,
  platform,
  arvrPlatform,
  children,
}: DeviceInformationProviderProps) {
  const inputMethods = useInputMethods(lastInputMethodUsed, supportedInputMethods, platform)
  // An unknown platform leaves both without a value, rather than handing out an undefined one.
  const screenType = useFacetMap((p) => decideScreenType(p) ?? NO_VALUE, [], [platform])
  const controller = useFacetMap((p) => decideControllerType(p) ?? NO_VALUE, [], [platform])
  useUpdateBodyCursor(lastInputMethodUsed)

  return (
    <InputMethodsContext.Provider value={inputMethods}>
      <platformContext.Provider value={platform}>
        <VRPlatformContext.Provider value={arvrPlatform}>
          <screenTypeContext.Provider value={screenType}>
            <controllerContext.Provider value={controller}>{children}</controllerContext.Provider>
          </screenTypeContext.Provider>
        </VRPlatformContext.Provider>
      </platformContext.Provider>
    </InputMethodsContext.Provider>
  )
}

/** The mouse pointer shows only while the mouse is what the player uses. */
export function useUpdateBodyCursor(lastInputMethodUsed: Facet<InputMethod | null>): void {
  useFacetEffect(
    (method) => {
      document.body.style.cursor = method === InputMethod.MOUSE ? 'auto' : 'none'
    },
    [],
    [lastInputMethodUsed],
  )
}
