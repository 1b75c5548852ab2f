/*
 * Picks one of four sets that are built once, on import, so a platform gets the same object on
 * each call.
 */
import { Platform } from '@pallix/device-information'
import type { GamepadImages } from './createGlyphSet'
import { NintendoImages } from './NintendoImages'
import { PS4Images } from './PS4Images'
import { PS5Images } from './PS5Images'
import { ZentroImages } from './ZentroImages'

/** The glyphs of the gamepads that players of a platform hold. */
export function mapPlatformEnumToImages(platform: Platform): GamepadImages {
  switch (platform) {
    case Platform.PS4:
      return PS4Images
    case Platform.PS5:
      return PS5Images
    case Platform.NX_HANDHELD:
    case Platform.NX_TV:
      return NintendoImages
    // Platforms not named above get this set, so a new one needs a case if its gamepads differ.
    default:
      return ZentroImages
  }
}
