/*
 * Carries the facts about the device and the player's input down the React tree and gives
 * components a hook for each. `DeviceInformationProvider` fills all five contexts. The input
 * answers travel together as one object of facets, while platform, VR platform, screen type and
 * controller have a context each. The hooks hand out facets rather than plain values, so a
 * component chooses for itself whether to read, observe or unwrap one. Each context has a default,
 * so the hooks also work without a provider.
 */
import { createContext, useContext } from 'react'
import { createFacetContext, createStaticFacet, type Facet } from '@pallix/vessa'
import { ARVRPlatform, Controller, Platform, ScreenType } from './vocabulary'

/** What is known about the player's input, each a facet that changes only with its answer. */
export interface InputMethods {
  /**
   * The current pointer starts from the platform and outlives a change to gamepad or keyboard. On
   * WIN32 it is the mouse at first; after touch and then gamepad it is still touch.
   */
  isPointerInputMouse: Facet<boolean>
  isPointerInputTouch: Facet<boolean>
  isPointerInputAvailable: Facet<boolean>
  /**
   * Chosen independently of the pointer, so both kinds can be current at once: NX_HANDHELD starts
   * with touch and gamepad.
   */
  isFocusInputGamepad: Facet<boolean>
  isFocusInputKeyboard: Facet<boolean>
  isFocusInputAvailable: Facet<boolean>
  /**
   * These six follow the latest input alone and take no default from the platform.
   */
  isLastInputMouse: Facet<boolean>
  isLastInputTouch: Facet<boolean>
  isLastInputGamepad: Facet<boolean>
  isLastInputKeyboard: Facet<boolean>
  isLastInputPointer: Facet<boolean>
  isLastInputFocus: Facet<boolean>
  isGamepadSupported: Facet<boolean>
  isKeyboardSupported: Facet<boolean>
  isMouseSupported: Facet<boolean>
  isTouchSupported: Facet<boolean>
  isPointerSupported: Facet<boolean>
  isFocusSupported: Facet<boolean>
}

/**
 * One constant facet can stand for all the answers, since none of them ever changes outside a
 * provider.
 */
const no = createStaticFacet(false)

/** Outside a provider no input is known. */
export const InputMethodsContext = createContext<InputMethods>({
  isPointerInputMouse: no,
  isPointerInputTouch: no,
  isPointerInputAvailable: no,
  isFocusInputGamepad: no,
  isFocusInputKeyboard: no,
  isFocusInputAvailable: no,
  isLastInputMouse: no,
  isLastInputTouch: no,
  isLastInputGamepad: no,
  isLastInputKeyboard: no,
  isLastInputPointer: no,
  isLastInputFocus: no,
  isGamepadSupported: no,
  isKeyboardSupported: no,
  isMouseSupported: no,
  isTouchSupported: no,
  isPointerSupported: no,
  isFocusSupported: no,
})

/**
 * These defaults match the ZENTRO row of `PLATFORM_FACTS`, a TV screen and a ZENTRO controller, so
 * the contexts describe one consistent device. Change them together.
 */
export const platformContext = createFacetContext<Platform>(Platform.ZENTRO)
export const VRPlatformContext = createFacetContext<ARVRPlatform>(ARVRPlatform.ARVR_None)
/**
 * Applies only without a provider. Below one, an unknown platform leaves screen type and
 * controller without a value instead of falling back to these.
 */
export const screenTypeContext = createFacetContext<ScreenType>(ScreenType.TV_SCREEN_TYPE)
export const controllerContext = createFacetContext<Controller>(Controller.ZENTRO)

export const usePlatformSelected = () => useContext(platformContext)
export const useVRPlatform = () => useContext(VRPlatformContext)
export const useDeviceScreenType = () => useContext(screenTypeContext)
export const useControllerSelected = () => useContext(controllerContext)

// The pointer and the focus input that are current, whichever of the two the player used last.
export const useIsPointerInputMouse = () => useContext(InputMethodsContext).isPointerInputMouse
export const useIsPointerInputTouch = () => useContext(InputMethodsContext).isPointerInputTouch
export const useIsPointerInputAvailable = () =>
  useContext(InputMethodsContext).isPointerInputAvailable
export const useIsFocusInputGamepad = () => useContext(InputMethodsContext).isFocusInputGamepad
export const useIsFocusInputKeyboard = () => useContext(InputMethodsContext).isFocusInputKeyboard
export const useIsFocusInputAvailable = () => useContext(InputMethodsContext).isFocusInputAvailable

// The very last input.
export const useIsLastInputMouse = () => useContext(InputMethodsContext).isLastInputMouse
export const useIsLastInputTouch = () => useContext(InputMethodsContext).isLastInputTouch
export const useIsLastInputGamepad = () => useContext(InputMethodsContext).isLastInputGamepad
export const useIsLastInputKeyboard = () => useContext(InputMethodsContext).isLastInputKeyboard
/**
 * Not the opposite of `useIsLastInputFocus`: after a motion controller both are false.
 */
export const useIsLastInputPointer = () => useContext(InputMethodsContext).isLastInputPointer
export const useIsLastInputFocus = () => useContext(InputMethodsContext).isLastInputFocus

// What the device has.
export const useIsGamepadSupported = () => useContext(InputMethodsContext).isGamepadSupported
export const useIsKeyboardSupported = () => useContext(InputMethodsContext).isKeyboardSupported
export const useIsMouseSupported = () => useContext(InputMethodsContext).isMouseSupported
export const useIsTouchSupported = () => useContext(InputMethodsContext).isTouchSupported
export const useIsPointerSupported = () => useContext(InputMethodsContext).isPointerSupported
export const useIsFocusSupported = () => useContext(InputMethodsContext).isFocusSupported
