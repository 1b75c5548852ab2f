import type { ARVRPlatform, InputMethod, Platform } from '@pallix/device-information'
import { sharedFacet } from '@pallix/vessa'

/** Where the player's worlds are kept. */
export enum StorageType {
  NONE = 0,
  EXTERNAL = 1,
  APPDATA = 2,
}

export interface DeviceInformationFacet {
  platform: Platform
  arvrPlatform: ARVRPlatform
  /** What the device supports, as far as the game knows: never the keyboard. */
  inputMethods: ArrayLike<InputMethod>
  /** Scale steps that the player has added in the settings. */
  guiScaleModifier: number
  pixelsPerMillimeter: number
  isOnline: boolean
  storageType: StorageType
  /** Sizes are in bytes. */
  storageSize: number
  storageUsed: number
  storageAvailableSize: number
  isStorageLow: boolean
  isStorageFull: boolean
  /** The device can tell how much storage is free. */
  supportsSizeQuery: boolean
  supportsManualAddedServers: boolean
  onlyCellularAvailable: boolean
  /** The player is to be warned that mobile data costs money. */
  showCellularDataFee: boolean
}

export const DEVICE_INFORMATION_FACET = 'core.deviceInformation'
export const deviceInformationFacet = sharedFacet<DeviceInformationFacet>(DEVICE_INFORMATION_FACET)
