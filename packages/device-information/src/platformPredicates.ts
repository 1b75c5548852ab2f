import { ARVRPlatform, InputMethod, Platform } from './vocabulary'

export function isPlaystationPlatform(platform: Platform): boolean {
  return platform === Platform.PS4 || platform === Platform.PS5
}

export function isZentroPlatform(platform: Platform): boolean {
  return platform === Platform.ZENTRO
}

export function isNintendoPlatform(platform: Platform): boolean {
  return platform === Platform.NX_HANDHELD || platform === Platform.NX_TV
}

export function isConsolePlatform(platform: Platform): boolean {
  return (
    isPlaystationPlatform(platform) || isZentroPlatform(platform) || isNintendoPlatform(platform)
  )
}

export function isWindowsPlatform(platform: Platform): boolean {
  return platform === Platform.WIN32 || platform === Platform.UWP
}

/** A Windows machine without a headset; `MACOS` does not count. */
export function isDesktopPlatform(platform: Platform, arvrPlatform: ARVRPlatform): boolean {
  return isWindowsPlatform(platform) && arvrPlatform === ARVRPlatform.ARVR_None
}

export function isTouchscreenPlatform(inputMethods: ArrayLike<InputMethod>): boolean {
  // The list may be the game's own, which promises no more than a length and an index.
  for (let i = 0; i < inputMethods.length; i++) {
    if (inputMethods[i] === InputMethod.TOUCH) return true
  }
  return false
}

/** The player is expected to open a web page on this device rather than on another one. */
export function isBrowserFriendlyPlatform(platform: Platform): boolean {
  return (
    platform === Platform.GOOGLE ||
    platform === Platform.IOS ||
    platform === Platform.MACOS ||
    isWindowsPlatform(platform)
  )
}

/** A web page can be opened at all. */
export function isBrowserSupportedPlatform(platform: Platform): boolean {
  return isBrowserFriendlyPlatform(platform) || isZentroPlatform(platform)
}
