/** A way of giving input. The numbers are the game's; it never reports `KEYBOARD` itself. */
export enum InputMethod {
  GAMEPAD = 0,
  TOUCH = 1,
  MOUSE = 2,
  MOTION = 3,
  KEYBOARD = 4,
}

/** The game's platform codes. */
export enum Platform {
  IOS = 0,
  GOOGLE = 1,
  AMAZON_HANDHELD = 2,
  UWP = 3,
  ZENTRO = 4,
  NX_HANDHELD = 5,
  PS4 = 6,
  GEARVR = 7,
  WIN32 = 8,
  MACOS = 9,
  AMAZON_TV = 10,
  NX_TV = 11,
  PS5 = 12,
}

/** The game's codes for a virtual-reality platform. */
export enum ARVRPlatform {
  ARVR_None = 0,
  ARVR_Rift = 1,
  ARVR_Holographic = 2,
  ARVR_WindowsMR = 3,
  ARVR_PSVR = 4,
  ARVR_GearVR = 5,
  ARVR_DesktopXR = 6,
}

export enum ScreenType {
  TV_SCREEN_TYPE = 0,
  DESKTOP_SCREEN_TYPE = 1,
  HANDHELD_SCREEN_TYPE = 2,
  VR_SCREEN_TYPE = 3,
}

export enum HandheldDeviceType {
  PHONE = 0,
  TABLET = 1,
}

/** Families of controllers; glyphs and spoken button names differ between them. */
export enum Controller {
  ZENTRO = 0,
  PS = 1,
  STEAM = 2,
  SWITCH = 3,
  QUEST = 4,
}

/** Steps of the interface scale: quarters, so that 4 is 100 %. */
export enum Scale {
  SCALE_100_PERCENT = 4,
  SCALE_125_PERCENT = 5,
  SCALE_150_PERCENT = 6,
  SCALE_175_PERCENT = 7,
  SCALE_200_PERCENT = 8,
}
