/*
 * Holds the settings of a world that does not exist yet and turns them into one. The page edits
 * worldCreationData directly, while a text snapshot of it serves to tell whether the player has
 * changed anything. Templates and resets both go through fill, which merges values into the
 * existing sections and takes a new snapshot. Creating checks for errors first, then records the
 * request, enters the world and resets the settings for the next one. A listener on the router
 * resets them as well when the player comes back after leaving.
 */
import type { DeviceInformationFacet } from '@pallix/engine'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  CREATE_NEW_WORLD_FACET,
  CreateOnVantalsError,
  CreateWorldError,
  DifficultyEnum,
  GameMode,
  type BuildSettingsFacet,
  type CreateNewWorldFacet,
  type WorldCreationData,
  type WorldSettingsData,
} from '@vanilla/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { failureOf, isLost, runTask } from '../tasks'
import type { creationPacks } from './creationPacks'
import harbour from './images/harbour.png?inline'
import redrock from './images/redrock.png?inline'
import { firstPacks } from './packLists'
import { enterWorld } from './running'
import { findTemplate } from './templates'
import { areAchievementsOff, defaultSettings } from './worldSettings'
import type { worlds as allWorlds } from './worlds'

/**
 * Both sections are partial: a template names what differs, and applyTemplate lays that over the
 * default settings.
 */
interface Template {
  isLocked: boolean
  picture: string
  general: Partial<WorldCreationData['general']>
  advanced: Partial<WorldCreationData['advanced']>
}

/** The others give a world their name and picture. */
const templates: Record<string, Template | undefined> = {
  harbour: {
    isLocked: false,
    picture: harbour,
    general: { worldName: 'The Harbour Town' },
    advanced: { worldSeed: '1852', startWithMap: true },
  },
  'red-canyon': {
    isLocked: true,
    picture: redrock,
    general: {
      worldName: 'Race through the Red Canyon',
      gameMode: GameMode.ADVENTURE,
      difficulty: DifficultyEnum.EASY,
    },
    advanced: { worldSeed: '-77', showCoordinates: true },
  },
}

/**
 * For ids that the table above does not know. Such a template is not locked and changes no
 * advanced settings; an id that findTemplate does not know either gives undefined, which makes
 * applyTemplate fail.
 */
function describeTemplate(id: string): Template | undefined {
  const template = findTemplate(id)
  return (
    template && {
      isLocked: false,
      picture: template.thumbnailPath,
      general: { worldName: template.name },
      advanced: {},
    }
  )
}

/** The world that is about to be created. */
export function creation(
  game: Game,
  history: History,
  device: DeviceInformationFacet,
  build: BuildSettingsFacet,
  worlds: ReturnType<typeof allWorlds>,
  { packs }: ReturnType<typeof creationPacks>,
) {
  // The settings as text at the last fill, which checkIfUserHasChangedSettings compares with. Text
  // is used because the page changes the object itself, so a reference would change along with it.
  let beginning = ''
  const remember = (data: WorldCreationData) => (beginning = JSON.stringify(data))

  /** Into the sections that the page holds already. */
  function fill({ general, advanced, cheats, multiplayer, betaFeatures }: WorldSettingsData) {
    // Assigned section by section, so the section objects stay the same ones. Keys keep their
    // place too, which matters because the snapshot is compared as text. The scriptingCoding
    // section is left as it is.
    const data = state.worldCreationData
    Object.assign(data.general, general)
    Object.assign(data.advanced, advanced)
    Object.assign(data.cheats, cheats)
    Object.assign(data.multiplayer, multiplayer)
    data.betaFeatures = betaFeatures
    remember(data)
  }

  // The packs are reset in place, since the getter for disabled achievements goes on reading this
  // same object.
  function forget() {
    fill(defaultSettings())
    state.worldPreviewImagePath = ''
    state.isUsingTemplate = state.isLockedTemplate = false
    Object.assign(packs, firstPacks())
  }

  /** For the next world, while the screen may still be there. */
  function startOver() {
    forget()
    // The flag is up until the next timer turn, long enough for a page that is still there to
    // notice, and then falls so that later settings are not taken for a reset.
    state.consumeResetFlag = true
    setTimeout(() => (state.consumeResetFlag = false))
  }

  const state = game.facet<CreateNewWorldFacet>(CREATE_NEW_WORLD_FACET, {
    worldCreationData: { ...defaultSettings(), scriptingCoding: { codeBuilderEnabled: false } },
    inWorldCreation: false,
    isUsingTemplate: false,
    isLockedTemplate: false,
    isEditorWorld: false,
    isRandomSeedAllowed: false,
    worldPreviewImagePath: '',
    consumeResetFlag: false,
    // Worked out at each read, from the settings and the active behaviour packs as they are then.
    get isAchievementsDisabled() {
      return areAchievementsOff(this.worldCreationData, packs.activeBehaviorPacks)
    },
    // Setting a value and then setting it back counts as unchanged, because just the resulting
    // text is compared.
    checkIfUserHasChangedSettings() {
      return JSON.stringify(this.worldCreationData) !== beginning
    },

    applyTemplateTaskState: FacetTaskState.IDLE,
    applyTemplate(id) {
      // The table wins over findTemplate when both know the id.
      const template = templates[id] ?? describeTemplate(id)
      runTask('applyTemplate', this, 'applyTemplateTaskState', {
        time: 1500,
        fails: !template,
        done: () => {
          // A missing template is already reported through fails; this check lets the compiler
          // rely on it inside the callback.
          if (!template) return
          // Begins from the defaults, not from what the player has set. The red canyon thus gets
          // its own name, mode, difficulty, seed and coordinates, and default values for the rest.
          const { general, advanced, ...others } = defaultSettings()
          fill({
            ...others,
            general: { ...general, ...template.general },
            advanced: { ...advanced, ...template.advanced },
          })
          this.worldPreviewImagePath = template.picture
          this.isUsingTemplate = true
          this.isLockedTemplate = template.isLocked
        },
      })
    },
    // Lifts the lock alone; the values of the template and isUsingTemplate stay.
    unlockTemplateSettings() {
      this.isLockedTemplate = false
    },

    createWorldError: null,
    createWorld() {
      const { NOT_ENOUGH_STORAGE } = CreateWorldError
      // An error from failureOf comes before the check of the storage. Null means that the world
      // can be created.
      this.createWorldError =
        failureOf('createWorld', NOT_ENOUGH_STORAGE) ??
        (device.isStorageFull ? NOT_ENOUGH_STORAGE : null)
      // Before the record and the reset, so a failed attempt leaves the player's settings as they
      // were.
      if (this.createWorldError !== null) return
      const { worldName, gameMode, isHardcore } = this.worldCreationData.general
      game.record('create-world', { worldName })
      // The request is on record by now, but nothing follows it: no world, no error and no reset.
      if (isLost('createWorld')) return
      const previewImgPath = this.worldPreviewImagePath ?? ''
      enterWorld(
        history,
        worlds.add(worldName || 'My World', { gameMode, isHardcore, previewImgPath }),
      )
      // Last, because the name, mode and picture used above come from the very settings that this
      // clears.
      startOver()
    },
    createOnVantalsError: null,
    createOnVantals() {
      this.createOnVantalsError = failureOf('createOnVantals', CreateOnVantalsError.UNKNOWN)
      if (this.createOnVantalsError != null) return
      game.record('create-on-vantals', {})
      if (isLost('createOnVantals')) return
      // In preview builds the page finds the way itself.
      if (!build.isPreviewBuild) history.push('/vantals-choose-vantal/preview-vantals', '')
    },
    createWorldOnPreviewVantal(id) {
      this.createOnVantalsError = failureOf(
        'createWorldOnPreviewVantal',
        CreateOnVantalsError.CANNOT_CONNECT_TO_VANTAL,
      )
      if (this.createOnVantalsError != null) return
      const { worldName } = this.worldCreationData.general
      game.record('create-on-vantals', { id, worldName })
      if (isLost('createWorldOnPreviewVantal')) return
      this.inWorldCreation = false
      // Unlike createWorld, this adds nothing to the list of local worlds; entering takes just the
      // name.
      enterWorld(history, worldName || 'My World')
      startOver()
    },
    selectVantalToCreateOn: (id) => history.push(`/vantals-choose-slot/${id}`, ''),
    clearErrors() {
      this.createWorldError = null
      this.createOnVantalsError = null
    },
  })
  // The first snapshot, taken from the facet's own data so that it includes scriptingCoding.
  // Without it an untouched page would count as changed.
  remember(state.worldCreationData)

  // Whoever has left without creating the world begins anew. The host hears of the visit before the page.
  let isOpen = false
  // Set when the screen disappears from the history, and kept while the player is elsewhere. The
  // first visit finds it false and resets nothing; open, leave, open again resets once, on the
  // return.
  let isLeft = false
  game.engine.on('facet:updated:core.router', () => {
    const wasOpen = isOpen
    // Looks through the whole history and not just at its top, so a page opened over the screen,
    // such as the pack settings, does not count as leaving.
    isOpen = history.list.some(({ pathname }) => pathname.startsWith('/create-new-world'))
    if (isOpen && isLeft) forget()
    isLeft = !isOpen && (isLeft || wasOpen)
  })
  return state
}
