import { HandheldDeviceType, Scale, ScreenType } from '@pallix/device-information'

/**
 * - "default": by screen, resolution or density.
 * - "compat": the same with every base at 100 %.
 * - "legacy": larger, so that new screens keep the proportions of the game's older ones.
 * - "fixed": only the player's own setting counts.
 */
export type ScalingMode = 'default' | 'compat' | 'legacy' | 'fixed'

/** One base for each type of handheld device. */
export type HandheldBaseScale = Record<HandheldDeviceType, number>

type BaseScales = Record<Exclude<ScreenType, ScreenType.HANDHELD_SCREEN_TYPE>, number> &
  Record<ScreenType.HANDHELD_SCREEN_TYPE, HandheldBaseScale>

const { SCALE_100_PERCENT, SCALE_125_PERCENT, SCALE_150_PERCENT, SCALE_175_PERCENT } = Scale

function baseScales(tv: Scale, desktop: Scale, phone: Scale, tablet: Scale, vr: Scale): BaseScales {
  return {
    [ScreenType.TV_SCREEN_TYPE]: tv,
    [ScreenType.DESKTOP_SCREEN_TYPE]: desktop,
    [ScreenType.HANDHELD_SCREEN_TYPE]: {
      [HandheldDeviceType.PHONE]: phone,
      [HandheldDeviceType.TABLET]: tablet,
    },
    [ScreenType.VR_SCREEN_TYPE]: vr,
  }
}

const ALL_100_PERCENT = baseScales(
  SCALE_100_PERCENT,
  SCALE_100_PERCENT,
  SCALE_100_PERCENT,
  SCALE_100_PERCENT,
  SCALE_100_PERCENT,
)

export const SCREEN_TYPE_BASE_SCALE: Record<ScalingMode, BaseScales> = {
  compat: ALL_100_PERCENT,
  legacy: baseScales(
    SCALE_175_PERCENT,
    SCALE_175_PERCENT,
    SCALE_100_PERCENT,
    SCALE_150_PERCENT,
    SCALE_100_PERCENT,
  ),
  default: baseScales(
    SCALE_175_PERCENT,
    SCALE_125_PERCENT,
    SCALE_100_PERCENT,
    SCALE_100_PERCENT,
    SCALE_100_PERCENT,
  ),
  fixed: ALL_100_PERCENT,
}

/** The density of 163 pixels per inch, at which a point is a pixel. */
export const SCREEN_TYPE_BASE_PPM = 6.417322835

const REFERENCE_WIDTH = 1920
const REFERENCE_HEIGHT = 1080
const TABLET_MIN_WIDTH = 1000
const TABLET_MIN_HEIGHT = 700
const ACCESSIBLE_ENLARGEMENT = 1.25

/** The interface scale in quarter steps, for a window in pixels. */
export function calculateScale(
  mode: ScalingMode,
  screenType: ScreenType,
  guiScaleModifier: number,
  width: number,
  height: number,
  pixelsPerMillimeter: number,
  accessibleGuiScale: boolean,
): number {
  if (mode === 'fixed') return calculateFixedGuiScale(guiScaleModifier, accessibleGuiScale)
  const base = SCREEN_TYPE_BASE_SCALE[mode][screenType]
  return isHandheld(base, screenType)
    ? calculatePPIGuiScale(
        mode,
        base,
        guiScaleModifier,
        pixelsPerMillimeter,
        width,
        height,
        accessibleGuiScale,
      )
    : calculateResolutionGuiScale(mode, base, guiScaleModifier, width, height, accessibleGuiScale)
}

export function isHandheld(
  _screenTypeBaseScale: number | HandheldBaseScale,
  screenType: ScreenType,
): _screenTypeBaseScale is HandheldBaseScale {
  return screenType === ScreenType.HANDHELD_SCREEN_TYPE
}

/** Handheld devices scale by density, so that things keep their size in the hand. */
export function calculatePPIGuiScale(
  _mode: ScalingMode,
  screenTypeBaseScale: HandheldBaseScale,
  guiScaleModifier: number,
  pixelsPerMillimeter: number,
  width: number,
  height: number,
  accessibleGuiScale: boolean,
): number {
  const density = pixelsPerMillimeter / SCREEN_TYPE_BASE_PPM
  const isTablet = width / density > TABLET_MIN_WIDTH && height / density > TABLET_MIN_HEIGHT
  const base = screenTypeBaseScale[isTablet ? HandheldDeviceType.TABLET : HandheldDeviceType.PHONE]
  return enlarge(scaleBy(density, base, guiScaleModifier), accessibleGuiScale)
}

/** Other screens scale by resolution, so that things keep their share of the picture. */
export function calculateResolutionGuiScale(
  _mode: ScalingMode,
  screenTypeBaseScale: number,
  guiScaleModifier: number,
  width: number,
  height: number,
  accessibleGuiScale: boolean,
): number {
  const resolution = Math.min(height / REFERENCE_HEIGHT, width / REFERENCE_WIDTH)
  return enlarge(scaleBy(resolution, screenTypeBaseScale, guiScaleModifier), accessibleGuiScale)
}

export function calculateFixedGuiScale(
  guiScaleModifier: number,
  accessibleGuiScale: boolean,
): number {
  return enlarge(SCALE_100_PERCENT + guiScaleModifier, accessibleGuiScale)
}

export function calculateAccessibleGuiScale(guiScale: number): number {
  return Math.ceil(guiScale * ACCESSIBLE_ENLARGEMENT)
}

// Rounded one by one, so that a step in the player's settings is a whole step on the screen.
function scaleBy(factor: number, base: number, modifier: number) {
  return Math.round(factor * base) + Math.round(factor * modifier)
}

function enlarge(guiScale: number, accessibleGuiScale: boolean) {
  return accessibleGuiScale ? calculateAccessibleGuiScale(guiScale) : guiScale
}
