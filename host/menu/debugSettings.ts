/*
 * Fills the debug settings facet with starting values and a short list of biomes from two
 * dimensions.
 */
import { BiomeDimension, DEBUG_SETTINGS_FACET, type DebugSettingsFacet } from '@vanilla/engine'
import type { Game } from '../game'

const { OVERWORLD, UNDERWORLD } = BiomeDimension

/**
 * The position gives the id, counted from 1: Meadow is 1, the biome that both spawnBiomeId and
 * biomeOverrideId begin with. Reordering the list changes what those ids mean.
 */
const biomes: [label: string, dimension: BiomeDimension][] = [
  ['Meadow', OVERWORLD],
  ['Birch Forest', OVERWORLD],
  ['Salt Desert', OVERWORLD],
  ['Frozen Coast', OVERWORLD],
  ['Ash Plains', UNDERWORLD],
  ['Glowing Caves', UNDERWORLD],
]

/** What developers can set for a world. */
export const debugSettings = (game: Game) =>
  game.facet<DebugSettingsFacet>(DEBUG_SETTINGS_FACET, {
    flatUnderworld: false,
    enableGameVersionOverride: false,
    gameVersionOverride: '',
    defaultSpawnBiome: true,
    spawnDimensionId: OVERWORLD,
    spawnBiomeId: 1,
    isBiomeOverrideActive: false,
    biomeOverrideId: 1,
    allBiomes: biomes.map(([label, dimension], index) => ({ id: index + 1, label, dimension })),
  })
