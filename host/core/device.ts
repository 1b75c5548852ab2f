import type {
  AnimationFacet,
  CustomScalingFacet,
  DeviceInformationFacet,
  FeatureFlagsFacet,
  SafeZoneFacet,
  SplitScreenFacet,
  StorageType,
  VRModeFacet,
} from '@pallix/engine'
import { ARVRPlatform, InputMethod, Platform } from '@pallix/device-information'
import { FeatureFlag, REWARD_FEATURE_FLAG } from '@vanilla/engine'
import type { Game } from '../game'

const gigabyte = 2 ** 30

/** Those that open a screen or a part of one. Trials and variants are situations: `flag:NAME`. */
const flags = [
  FeatureFlag.FeedbackLandingEnabled,
  FeatureFlag.FriendsDrawer,
  FeatureFlag.HardcoreMode,
  FeatureFlag.HasVantalsEnabled,
  FeatureFlag.HasVantalsStoriesEnabled,
  FeatureFlag.ListLanWorlds,
  FeatureFlag.MarketplaceDiscoveryProduction,
  FeatureFlag.ProfileFeedback,
  FeatureFlag.ScreenshotsGallery,
  FeatureFlag.TemplateScreen,
  FeatureFlag.TrovelEnabled,
  REWARD_FEATURE_FLAG,
]

/** The device that the game runs on: a desktop computer, until a situation says otherwise. */
export function device(game: Game) {
  // What a page has made of the window's width holds until the next resize, so a new scale asks for one.
  game.engine.on('core:gui:resize-hack', () => {
    setTimeout(() => window.dispatchEvent(new Event('resize')))
  })

  return {
    information: game.facet<DeviceInformationFacet>('core.deviceInformation', {
      platform: Platform.WIN32,
      arvrPlatform: ARVRPlatform.ARVR_None,
      inputMethods: [InputMethod.GAMEPAD, InputMethod.MOUSE, InputMethod.TOUCH],
      guiScaleModifier: 0,
      pixelsPerMillimeter: 6.4,
      isOnline: true,
      storageType: 2 satisfies StorageType.APPDATA,
      storageSize: 256 * gigabyte,
      storageUsed: 180 * gigabyte,
      storageAvailableSize: 76 * gigabyte,
      isStorageLow: false,
      isStorageFull: false,
      supportsSizeQuery: true,
      supportsManualAddedServers: true,
      onlyCellularAvailable: false,
      showCellularDataFee: false,
    }),
    animation: game.facet<AnimationFacet>('core.animation', { screenAnimationEnabled: true }),
    scaling: game.facet<CustomScalingFacet>('core.customScaling', {
      scalingModeOverride: '',
      fixedGuiScaleModifier: 0,
      guiAccessibilityScaling: false,
    }),
    splitScreen: game.facet<SplitScreenFacet>('core.splitScreen', {
      numActivePlayers: 1,
      splitScreenDirection: 0,
      splitScreenPosition: 0,
    }),
    safeZone: game.facet<SafeZoneFacet>('core.safeZone', {
      safeAreaX: 0,
      safeAreaY: 0,
      screenPositionX: 0,
      screenPositionY: 0,
    }),
    flags: game.facet<FeatureFlagsFacet>('core.featureFlags', { flags }),
    vr: game.facet<VRModeFacet>('core.vrMode', { mode: 0 }),
  }
}
