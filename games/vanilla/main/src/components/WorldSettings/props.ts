import type { Facet, FacetProp } from '@pallix/vessa'
import type {
  AdvancedWorldSettings,
  CheatsWorldSettings,
  ExperimentalFeature,
  GeneralWorldSettings,
  MultiplayerWorldSettings,
  PackType,
  WorldPacksData,
  WorldSummary,
} from '@vanilla/engine'

/**
 * What a route knows of its world, and what can be done with that. A tab begins anew when one of its
 * facets is another object than before, so a route hands in facets that stay the same.
 */
export interface WorldSettingsProps extends NoticeProps, PackActions {
  /** The sections of the settings. They are live: assigning a field changes the setting. */
  generalData: Facet<GeneralWorldSettings>
  advancedData: Facet<AdvancedWorldSettings>
  cheatsData: Facet<CheatsWorldSettings>
  experimentsData: Facet<ArrayLike<ExperimentalFeature>>
  multiplayerData: Facet<MultiplayerWorldSettings>
  worldPacks: Facet<WorldPacksData>

  isUsingTemplate: Facet<boolean>
  /** The picture's address; empty for the default one. */
  worldPreviewImage: Facet<string>
  worldSummary?: Facet<WorldSummary>

  /** While it is false nothing is mounted; then the screen begins anew. */
  renderPage: Facet<boolean>
  /** Covers the side menu with a spinner. */
  isPageLoading?: Facet<boolean>

  backButtonCallback: () => void
  backButtonDisabled: FacetProp<boolean>
  /** Creates or plays the world. */
  mainActionCallback: () => void
  /** Does so on the hosted-server service. */
  vantalsActionCallback: () => void
  isVantalsButtonDisabled?: Facet<boolean>

  /** Without it the seed can only be read. */
  onSeedValueChange?: (seed: string) => void
  isSeedChangeLocked: Facet<boolean>

  /** What can be done with a stored world. */
  onMakeWorldInfinite?: () => void
  onDuplicateWorld?: () => void
  onDeleteWorld?: () => void
  onExportWorld?: () => void
  onExportTemplate?: () => void
  onClearPlayerData?: () => void
  /** Goes back to the older screen for editing worlds. */
  onOptOut?: () => void
}

/** What every tab hands to its frame, which tells the player. */
export interface NoticeProps {
  /** The world's template does not let its settings be changed. */
  isLockedTemplate: Facet<boolean>
  isAchievementsDisabled: Facet<boolean>
  /** Why they are, in the player's language. */
  achievementsDisabledMessages: Facet<readonly string[]>
  onUnlockTemplateSettings: () => void
  /** Made for the game's editor. */
  isEditorWorld: Facet<boolean>
}

export interface PackActions {
  onActivatePack: (
    packId: string,
    packType: PackType,
    packName: Facet<string>,
    packSize: Facet<string>,
  ) => void
  onDeactivatePack: (packId: string, packType: PackType) => void
  /** From one place among the active packs to another. */
  onChangePackPriority: (
    packId: string,
    packType: PackType,
    fromIndex: number,
    toIndex: number,
  ) => void
  onClickPackSettings: (packId: string) => void
}

export interface HardcoreProps {
  /**
   * The world is a hardcore one and the game has that mode. What the mode forces is shown and locked,
   * and never written: the settings come back with the end of it.
   */
  isHardcoreMode: Facet<boolean>
}

/** Resource packs and behaviour packs have the same tab twice. */
export type PackTabProps = NoticeProps &
  PackActions &
  Pick<WorldSettingsProps, 'worldPacks' | 'multiplayerData'>
