import { createFacet, sharedFacet, sharedSelector } from '@pallix/vessa'
import type { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import type { WorldSettingsData } from './worldSettings'

/** Draws the button that creates a world on a hosted server as a secondary one. */
export const ENABLE_CREATE_WORLD_GRAY_BUTTON = 'vanilla.useGrayCreateOnVantalsButton'

/** The world that is about to be created. */
export interface CreateNewWorldFacet {
  worldCreationData: WorldCreationData
  /** Set to true while a creation goes on in another screen. */
  inWorldCreation: boolean
  isUsingTemplate: boolean
  /** The template's settings cannot be changed until `unlockTemplateSettings`. */
  isLockedTemplate: boolean
  isAchievementsDisabled: boolean
  /** Made for the game's editor. */
  isEditorWorld: boolean
  /** The seed may be changed although a template is used. */
  isRandomSeedAllowed: boolean
  /** Empty or absent for the default picture. Pages write it along with the seed. */
  worldPreviewImagePath?: string | null
  /** True for one update when the creation starts anew under an open screen, which then resets. */
  consumeResetFlag: boolean

  applyTemplate(worldTemplateId: string): void
  applyTemplateTaskState: FacetTaskState
  unlockTemplateSettings(): void
  checkIfUserHasChangedSettings(): boolean

  createWorld(): void
  createWorldError?: CreateWorldError | null
  /** The game leads through this and checks the player's account. */
  createOnVantals(): void
  createOnVantalsError?: CreateOnVantalsError | null
  createWorldOnPreviewVantal(vantalId: string): void
  /** Chooses the server for a creation that waits for it. */
  selectVantalToCreateOn(vantalId: string): void
  clearErrors(): void
}

export interface WorldCreationData extends WorldSettingsData {
  scriptingCoding: ScriptingCodingSettings
}

/** For the schools edition. */
export interface ScriptingCodingSettings {
  codeBuilderEnabled: boolean
}

export enum CreateWorldError {
  NOT_ENOUGH_STORAGE = 0,
}

export enum CreateOnVantalsError {
  UNASSIGNED_DEV_VERSION = 0,
  MEMBER_OF_TOO_MANY_VANTALS = 1,
  CANNOT_CONNECT_TO_VANTAL = 2,
  CROSS_PLATFORM_RESTRICTED = 3,
  UNKNOWN = 4,
}

export const CREATE_NEW_WORLD_FACET = 'vanilla.createNewWorld'
export const createNewWorldFacet = sharedFacet<CreateNewWorldFacet>(CREATE_NEW_WORLD_FACET)

export const isEditorWorldSelector = sharedSelector(
  ({ isEditorWorld }) => isEditorWorld,
  [createNewWorldFacet],
)
export const scriptingCodingSettingsSelector = sharedSelector(
  ({ worldCreationData }) => worldCreationData.scriptingCoding,
  [createNewWorldFacet],
)

/** The first experiment that a player turns on waits here until a warning has been accepted. */
export interface BetaFeatureToggled {
  userTriedToActivateToggle: boolean
  /** Turns the experiment on. */
  doSetToggleValue: () => void
  userHasAcceptedBetaFeatures: boolean
}

/** Of the page itself, not of the game. */
export const betaFeatureToggledFacet = createFacet<BetaFeatureToggled>({
  initialValue: {
    userTriedToActivateToggle: false,
    doSetToggleValue: () => {},
    userHasAcceptedBetaFeatures: false,
  },
})
