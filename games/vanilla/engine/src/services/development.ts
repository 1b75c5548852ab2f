import { sharedFacet } from '@pallix/vessa'

/** Settings of a new world that only development builds have. */
export interface DebugSettingsFacet {
  flatUnderworld: boolean
  enableGameVersionOverride: boolean
  /** Dotted numbers. */
  gameVersionOverride: string
  /** A random place in the overworld. */
  defaultSpawnBiome: boolean
  /** Whose biomes are offered for the spawn. */
  spawnDimensionId: BiomeDimension
  spawnBiomeId: number
  /** The whole world is made of the biome `biomeOverrideId`. */
  isBiomeOverrideActive: boolean
  biomeOverrideId: number
  allBiomes: ArrayLike<Biome>
}

export interface Biome {
  id: number
  label: string
  dimension: BiomeDimension
}

export enum BiomeDimension {
  OVERWORLD = 0,
  UNDERWORLD = 1,
}

export const DEBUG_SETTINGS_FACET = 'vanilla.debugSettings'
export const debugSettingsFacet = sharedFacet<DebugSettingsFacet>(DEBUG_SETTINGS_FACET)

export interface DeveloperOptionsFacet {
  /** The game talks to a test environment of the hosted-server service. */
  isVantalsPreproductionEnvironment: boolean
}

export const DEVELOPER_OPTIONS_FACET = 'vanilla.developerOptionsFacet'
export const developerOptionsFacet = sharedFacet<DeveloperOptionsFacet>(DEVELOPER_OPTIONS_FACET)
