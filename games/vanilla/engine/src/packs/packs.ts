/** The packs of one world. */
export interface WorldPacksData {
  /** Active packs stand in their order of priority. */
  activeTexturePacks: ArrayLike<ResourcePack>
  availableTexturePacks: ArrayLike<ResourcePack>
  activeBehaviorPacks: ArrayLike<ResourcePack>
  availableBehaviorPacks: ArrayLike<ResourcePack>
  /** Those that the player uses in every world. */
  globalTexturePacks: ArrayLike<ResourcePack>
  /** Those that come with the store subscription. */
  vantalsTexturePacks: ArrayLike<ResourcePack>
  /** The switch of the resource packs tab; true shows the global packs as deactivated. */
  sharedPacks: boolean
  /** The packs of the subscription are offered at all. */
  vantalsPlusSupported: boolean
}

/** A resource pack or a behaviour pack. */
export interface ResourcePack {
  id: string
  /** Names the pack to the game's page of technical details. */
  contentId: string
  name: string
  creator: string
  description: string
  /** Ready to show. */
  size: string
  /** Empty or absent for none. */
  image?: string | null
  isMarketplaceItem: boolean
  /** It cannot be active in a multiplayer game. */
  isPlatformLocked: boolean
  hasSettings: boolean
  error?: PackActionError | null
}

export enum PackType {
  None = 0,
  World = 1,
  WorldTemplate = 2,
  Resource = 3,
  Behavior = 4,
  Skin = 5,
  ItemCollection = 6,
}

/** What keeps a pack from being activated or removed, or what has to be asked first. */
export enum PackActionError {
  InvalidContentType = 0,
  InvalidPackId = 1,
  InvalidWorldId = 2,
  ContentTierIncompatible = 3,
  ContentTierIncompatibleMemory = 4,
  ContentTierIncompatibleRayTracing = 5,
  /** The player must agree that the pack changes the world's data. */
  PackDataWarning = 6,
  /** The player must agree to do without packs that this one needs. */
  PackDependencyWarning = 7,
  PackSelectErrorNoStore = 8,
  PackSelectErrorRequiredDependency = 9,
  NoPackAccess = 10,
  /** The pack can be activated once it has been downloaded. */
  NeedToDownloadPack = 12,
  UnsupportedFileFormat = 13,
  IncompletePack = 14,
  /** From here to `UnsupportedFormatVersion`: the pack's manifest cannot be read. */
  NoManifest = 15,
  MissingProperty = 16,
  WrongTypeProperty = 17,
  EmptyProperty = 18,
  InvalidProperty = 19,
  MalformedPropertyUUID = 20,
  MalformedPropertyVERSION = 21,
  DuplicateUUID = 22,
  InvalidJSON = 23,
  MissingModules = 24,
  MultipleModules = 25,
  UnsupportedFormatVersion = 26,
  VersionTooHigh = 27,
  VersionTooLow = 28,
  UnexpectedError = 29,
}
