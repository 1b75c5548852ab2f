import { sharedFacet, sharedSelector } from '@pallix/vessa'
import type { GameVersionInfo } from './gameVersion'

/** Facts about the running game; they do not change after its start. */
export interface BuildSettingsFacet {
  isDevBuild: boolean
  /** Early access to the next version. */
  isPreviewBuild: boolean
  isBetaBuild: boolean
  /** The schools edition. */
  isTuviBuild: boolean
  currentGameVersion: GameVersionInfo
}

export const BUILD_SETTINGS_FACET = 'vanilla.buildSettings'
export const buildSettingsFacet = sharedFacet<BuildSettingsFacet>(BUILD_SETTINGS_FACET)

export const isDevBuildSelector = sharedSelector(
  ({ isDevBuild }: BuildSettingsFacet) => isDevBuild,
  [buildSettingsFacet],
)
export const isTuviBuildSelector = sharedSelector(
  ({ isTuviBuild }: BuildSettingsFacet) => isTuviBuild,
  [buildSettingsFacet],
)
export const isPreviewBuildSelector = sharedSelector(
  ({ isPreviewBuild }: BuildSettingsFacet) => isPreviewBuild,
  [buildSettingsFacet],
)
