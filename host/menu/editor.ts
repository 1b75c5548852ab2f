/*
 * Opens, changes and saves the settings of worlds that exist already. Saved settings are kept as
 * JSON text by world id, and the facet holds a parsed copy that the page may edit freely. Loading
 * goes from read to worldData, saving from worldData through write, which also updates the list of
 * worlds. For a world without saved text, read makes up settings from its list entry. The two
 * helpers returned beside the state copy a world and remove its limits.
 */
import type { DeviceInformationFacet } from '@pallix/engine'
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  GeneratorType,
  ReadWorldError,
  WORLD_EDITOR_FACET,
  WriteWorldError,
  type EditedWorldData,
  type WorldEditorFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { runTask } from '../tasks'
import type { packs as worldPacks } from './packs'
import { areAchievementsOff, defaultSettings } from './worldSettings'
import type { worlds } from './worlds'

/** The files of this one are damaged. */
const DAMAGED = 'cloud-islands'
/** This one was made when worlds still had an end. */
const LIMITED = 'old-harbour'

const { IDLE } = FacetTaskState
/**
 * Both the initial state and what closeWorld goes back to. The worldData is not part of it and so
 * keeps its last content after closing.
 */
const nothing = {
  currentWorldId: 'uninitialized',
  worldIsInitialized: false,
  loadWorldTaskState: IDLE,
  loadWorldError: null,
  saveLocalWorldTaskState: IDLE,
  saveLocalWorldError: null,
}

/** A stored world whose settings are open. */
export function editor(
  game: Game,
  device: DeviceInformationFacet,
  { local, add }: ReturnType<typeof worlds>,
  { downloads: packs }: ReturnType<typeof worldPacks>,
) {
  /** As texts, so that nothing that is open reaches what is stored. */
  const stored = new Map<string, string>()
  // Searched anew at each call, because write replaces the list and its entries; a kept entry
  // would go stale.
  const find = (worldId: string) => local.localWorlds.find(({ id }) => id === worldId)
  let created = 0

  /** What the list of worlds says of one that has never been saved here. */
  function firstSettings(worldId: string): EditedWorldData {
    // Unknown ids work as well, such as the empty one at the start: the name is then empty and the
    // rest comes from the defaults.
    const { general, advanced, multiplayer, ...others } = defaultSettings()
    const world = find(worldId)
    return {
      ...others,
      general: {
        ...general,
        worldName: world?.name ?? '',
        gameMode: world?.gameMode ?? general.gameMode,
        isHardcore: world?.isHardcore ?? false,
      },
      advanced: {
        ...advanced,
        worldSeed: '-4172144997902289642',
        generatorType: worldId === LIMITED ? GeneratorType.Legacy : GeneratorType.Overworld,
      },
      multiplayer: { ...multiplayer, multiplayerGame: world?.isMultiplayerEnabled ?? true },
      isUsingTemplate: false,
      lockedTemplate: false,
    }
  }
  // Gives text and not an object, so that callers either compare it or parse a copy of their own.
  const read = (worldId: string) => stored.get(worldId) ?? JSON.stringify(firstSettings(worldId))

  function write(worldId: string, data: EditedWorldData) {
    // The settings and the list entry are written together, because the list shows name, mode and
    // time of saving without reading the stored text.
    stored.set(worldId, JSON.stringify(data))
    const { worldName, gameMode, isHardcore } = data.general
    const details = {
      ...{ gameMode, isHardcore, isMultiplayerEnabled: data.multiplayer.multiplayerGame },
      lastSaved: Date.now() / 1000,
    }
    // A world from addWorld is not in the list before its first save. It is added under the id it
    // already has, which keeps it tied to the text just stored.
    if (!find(worldId)) return void add(worldName || 'My World', { id: worldId, ...details })
    // Builds a new list with a new entry instead of changing the old one.
    local.localWorlds = local.localWorlds.map((world) =>
      world.id === worldId ? { ...world, name: worldName, ...details } : world,
    )
  }

  const state = game.facet<WorldEditorFacet>(WORLD_EDITOR_FACET, {
    ...nothing,
    worldData: firstSettings(''),
    isEditorWorld: false,
    // The time of saving is in seconds and Date expects milliseconds. Without a matching world the
    // picture is empty and the date falls back to 0, the start of Unix time.
    get worldSummary() {
      const { previewImgPath = '', fileSize, lastSaved } = find(this.currentWorldId) ?? {}
      const day = new Date((lastSaved ?? 0) * 1000)
      return {
        worldIconPath: previewImgPath,
        fileSize,
        lastSaved: day.toLocaleDateString('en', { dateStyle: 'medium' }),
      }
    },
    // Compares texts, so undoing a change by hand counts as unmodified. A world fresh from
    // addWorld is modified at once: it is called "My World", while read still gives an empty name
    // for it.
    get worldHasBeenModified() {
      return this.worldIsInitialized && JSON.stringify(this.worldData) !== read(this.currentWorldId)
    },
    get isAchievementsEditDisabled() {
      return areAchievementsOff(this.worldData, packs.worldPacksData.activeBehaviorPacks)
    },

    loadWorld(worldId) {
      game.record('load-world', { worldId })
      this.loadWorldError = null
      // The damaged world and ids missing from the list fail. The previous world stays in place
      // then, since its fields are replaced in done alone.
      runTask('loadWorld', this, 'loadWorldTaskState', {
        fails: worldId === DAMAGED || !find(worldId),
        done: () => {
          this.worldData = JSON.parse(read(worldId)) as EditedWorldData
          this.currentWorldId = worldId
          this.worldIsInitialized = true
        },
        // The default applies when the task fails without naming an error.
        failed: (error = ReadWorldError.UnexpectedError) => (this.loadWorldError = error),
      })
    },
    saveLocalWorld(worldId) {
      this.saveLocalWorldError = null
      // Copied at the call, so edits made during the 600 milliseconds are not saved along and
      // still show as modifications.
      const data = JSON.parse(JSON.stringify(this.worldData)) as EditedWorldData
      // Fails on a full device, or when the id is not that of the open world, whose data would
      // otherwise land under a foreign id.
      runTask('saveLocalWorld', this, 'saveLocalWorldTaskState', {
        time: 600,
        isUnstoppable: true,
        fails: device.isStorageFull || worldId !== this.currentWorldId,
        done: () => write(worldId, data),
        failed: (
          error = device.isStorageFull
            ? WriteWorldError.InsufficientDiskSpace
            : WriteWorldError.UnknownError,
        ) => (this.saveLocalWorldError = error),
      })
    },
    clearSaveLocalWorldTaskState() {
      this.saveLocalWorldTaskState = IDLE
      this.saveLocalWorldError = null
    },
    // Drops unsaved edits by parsing the stored text again; which world is open does not change.
    reloadWorld(worldId) {
      this.worldData = JSON.parse(read(worldId)) as EditedWorldData
    },
    closeWorld(worldId) {
      game.record('close-world', { worldId })
      Object.assign(this, nothing)
    },
    addWorld() {
      // Counts up and is not reset on closing, so new worlds get different ids: new-world-1, then
      // new-world-2.
      created++
      this.currentWorldId = `new-world-${created}`
      this.worldData = firstSettings(this.currentWorldId)
      this.worldData.general.worldName = 'My World'
      this.worldIsInitialized = true
    },
  })
  return {
    state,
    /** Copies what is stored, under a name of its own. */
    copy(worldId: string) {
      const world = find(worldId)
      if (!world) return
      const settings = JSON.parse(read(worldId)) as EditedWorldData
      // Id and name are taken out so that the copy gets its own, while the other details of the
      // entry carry over.
      const { id, name, ...details } = world
      settings.general.worldName = `${name} (copy)`
      stored.set(
        add(settings.general.worldName, { ...details, id: `${id}+copy` }),
        JSON.stringify(settings),
      )
    },
    /** Takes the end away, from what is stored and from what is open. */
    makeInfinite(worldId: string) {
      // Stored and open settings change alike. Were just one of them changed, worldHasBeenModified
      // would report an edit that the player did not make.
      const settings = JSON.parse(read(worldId)) as EditedWorldData
      settings.advanced.generatorType = GeneratorType.Overworld
      stored.set(worldId, JSON.stringify(settings))
      state.worldData.advanced.generatorType = GeneratorType.Overworld
    },
  }
}
