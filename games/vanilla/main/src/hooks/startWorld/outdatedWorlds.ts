import { compareGameVersions, type GameVersionInfo, type LocalWorld } from '@vanilla/engine'

/** The version that changes every world made before it. */
export const WORLD_UPDATE_GAME_VERSION: GameVersionInfo = {
  major: 1,
  minor: 18,
  patch: 0,
  revision: 0,
  isBeta: false,
}
const NO_TEMPLATE: GameVersionInfo = { major: 0, minor: 0, patch: 0, revision: 0, isBeta: false }

const isOlder = (version: GameVersionInfo, other: GameVersionInfo) =>
  compareGameVersions(version, other) < 0

/** Experiments may have changed since the world was saved. */
export const hasOldExperiments = (
  { isExperimental, gameVersion }: LocalWorld,
  currentGameVersion: GameVersionInfo,
) => isExperimental && isOlder(gameVersion, currentGameVersion)

/** The next start changes the world for good, unless its template holds it at its version. */
export const willBeUpdated = (world: LocalWorld, currentGameVersion: GameVersionInfo) =>
  isOlder(world.gameVersion, WORLD_UPDATE_GAME_VERSION) &&
  !isOlder(currentGameVersion, WORLD_UPDATE_GAME_VERSION) &&
  !isHeldByTemplate(world)

const isHeldByTemplate = ({ isTemplateCompatibleWithAnyVersion, templateVersion }: LocalWorld) =>
  !isTemplateCompatibleWithAnyVersion &&
  compareGameVersions(templateVersion, NO_TEMPLATE) !== 0 &&
  isOlder(templateVersion, WORLD_UPDATE_GAME_VERSION)
