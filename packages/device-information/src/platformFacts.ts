import { Controller, InputMethod, Platform, ScreenType } from './vocabulary'

interface PlatformFacts {
  screenType: ScreenType
  controller: Controller
  /** The pointer that is taken for granted before the player has used one; null where none is. */
  pointer: InputMethod | null
  /** The same for gamepad and keyboard. */
  focus: InputMethod | null
}

const { TV_SCREEN_TYPE, DESKTOP_SCREEN_TYPE, HANDHELD_SCREEN_TYPE } = ScreenType
const { GAMEPAD, KEYBOARD, MOUSE, TOUCH } = InputMethod

function facts(
  screenType: ScreenType,
  controller: Controller,
  pointer: InputMethod | null,
  focus: InputMethod | null,
): PlatformFacts {
  return { screenType, controller, pointer, focus }
}

const PLATFORM_FACTS: Record<Platform, PlatformFacts> = {
  [Platform.IOS]: facts(HANDHELD_SCREEN_TYPE, Controller.ZENTRO, TOUCH, null),
  [Platform.GOOGLE]: facts(HANDHELD_SCREEN_TYPE, Controller.ZENTRO, TOUCH, null),
  [Platform.AMAZON_HANDHELD]: facts(HANDHELD_SCREEN_TYPE, Controller.ZENTRO, TOUCH, null),
  [Platform.UWP]: facts(DESKTOP_SCREEN_TYPE, Controller.ZENTRO, null, KEYBOARD),
  [Platform.ZENTRO]: facts(TV_SCREEN_TYPE, Controller.ZENTRO, null, GAMEPAD),
  [Platform.NX_HANDHELD]: facts(HANDHELD_SCREEN_TYPE, Controller.SWITCH, TOUCH, GAMEPAD),
  [Platform.PS4]: facts(TV_SCREEN_TYPE, Controller.PS, null, GAMEPAD),
  [Platform.GEARVR]: facts(HANDHELD_SCREEN_TYPE, Controller.QUEST, null, GAMEPAD),
  [Platform.WIN32]: facts(DESKTOP_SCREEN_TYPE, Controller.ZENTRO, MOUSE, KEYBOARD),
  [Platform.MACOS]: facts(DESKTOP_SCREEN_TYPE, Controller.ZENTRO, MOUSE, KEYBOARD),
  [Platform.AMAZON_TV]: facts(TV_SCREEN_TYPE, Controller.ZENTRO, null, GAMEPAD),
  [Platform.NX_TV]: facts(TV_SCREEN_TYPE, Controller.SWITCH, null, GAMEPAD),
  [Platform.PS5]: facts(TV_SCREEN_TYPE, Controller.PS, null, GAMEPAD),
}

/** A newer game may send a platform that this page does not know yet. */
function factsOf(platform: Platform): PlatformFacts | undefined {
  return PLATFORM_FACTS[platform]
}

export function decideScreenType(platform: Platform): ScreenType | undefined {
  return factsOf(platform)?.screenType
}

export function decideControllerType(platform: Platform): Controller | undefined {
  return factsOf(platform)?.controller
}

export function isPointerInputMethod(method: InputMethod | null | undefined): boolean {
  return method === MOUSE || method === TOUCH
}

export function isFocusInputMethod(method: InputMethod | null | undefined): boolean {
  return method === GAMEPAD || method === KEYBOARD
}

/** The pointer to start with: what the player just used, or what the platform is known to have. */
export function getDefaultPointerInput(
  lastInput: InputMethod | null,
  platform: Platform,
): InputMethod | null {
  return isPointerInputMethod(lastInput) ? lastInput : (factsOf(platform)?.pointer ?? null)
}

/** The same choice between gamepad and keyboard. */
export function getDefaultFocusInput(
  lastInput: InputMethod | null,
  platform: Platform,
): InputMethod | null {
  return isFocusInputMethod(lastInput) ? lastInput : (factsOf(platform)?.focus ?? null)
}
