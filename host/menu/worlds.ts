/*
 * Keeps the worlds that the menu lists, the player's own and those hosted nearby, and lets other
 * code add to or multiply the former. A fixed set of examples fills the list at first and stays
 * the source for repeating it later. For that to work, changes put a new array on the facet and
 * leave the examples alone. Ids must stay unique, because deleting and other operations find a
 * world by its id.
 */
import {
  GameMode,
  LAN_SERVER_WORLD_LIST_FACET,
  LOCAL_WORLD_LIST_FACET,
  type LanServerWorldListFacet,
  type LocalWorld,
  type LocalWorldListFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import harbour from './images/harbour.png?inline'
import redrock from './images/redrock.png?inline'
import vale from './images/vale.png?inline'

const version = (major: number, minor: number) => ({
  ...{ major, minor, patch: 0, revision: 0 },
  isBeta: false,
})
const current = version(1, 21)
const old = version(1, 16)
/**
 * All zeros, for a world that was made from no template.
 */
const withoutTemplate = version(0, 0)

/**
 * Seconds, the unit of lastSaved throughout.
 */
const DAY = 24 * 60 * 60
const NEW_YEAR = 1_767_225_600

/**
 * The details come last, so whatever a world names replaces the default here.
 */
const world = (details: Pick<LocalWorld, 'id' | 'name'> & Partial<LocalWorld>): LocalWorld => ({
  lastSaved: NEW_YEAR,
  fileSize: '12.4 MB',
  previewImgPath: '',
  gameMode: GameMode.SURVIVAL,
  isExperimental: false,
  isHardcore: false,
  isMultiplayerEnabled: true,
  requiresCloudSync: false,
  gameVersion: current,
  templateVersion: current,
  isTemplateCompatibleWithAnyVersion: true,
  ...details,
})

/** One of each kind that a player can own. */
const owned = [
  world({ id: 'mossy-vale', name: 'Mossy Vale', previewImgPath: vale }),
  world({
    id: 'one-heart',
    name: 'One Heart Only',
    isHardcore: true,
    isMultiplayerEnabled: false,
    previewImgPath: redrock,
    lastSaved: NEW_YEAR - 2 * DAY,
  }),
  world({
    id: 'old-harbour',
    name: 'Old Harbour',
    gameVersion: old,
    templateVersion: withoutTemplate,
    isTemplateCompatibleWithAnyVersion: false,
    previewImgPath: harbour,
    lastSaved: NEW_YEAR - 900 * DAY,
    fileSize: '148 MB',
  }),
  world({
    id: 'cloud-laboratory',
    name: 'Laboratory',
    gameMode: GameMode.CREATIVE,
    isExperimental: true,
    requiresCloudSync: true,
    gameVersion: old,
    previewImgPath: vale,
    lastSaved: NEW_YEAR - 700 * DAY,
  }),
  world({
    id: 'cloud-islands',
    name: 'Islands in the Cloud',
    requiresCloudSync: true,
    lastSaved: NEW_YEAR - 5 * DAY,
  }),
  world({
    // Names end up in ids as the player wrote them.
    id: 'dragons and/or castles',
    name: 'Dragons and/or Castles, the Very Long Story of Both',
    gameMode: GameMode.ADVENTURE,
    lastSaved: NEW_YEAR - 9 * DAY,
    fileSize: '1.2 GB',
  }),
  world({
    id: 'cloud-lost',
    name: 'Lost in the Cloud',
    requiresCloudSync: true,
    lastSaved: 0,
    fileSize: '',
  }),
]

/** The worlds that the player can choose from: their own, and those that others host nearby. */
export function worlds(game: Game) {
  // This is the very array of examples, not a copy, so sorting or pushing in place would also
  // change what own repeats.
  const local = game.facet<LocalWorldListFacet>(LOCAL_WORLD_LIST_FACET, {
    localWorlds: owned,
    otherStorageTypeHasWorlds: false,
  })
  const nearby = game.facet<LanServerWorldListFacet>(LAN_SERVER_WORLD_LIST_FACET, {
    lanServerWorlds: [
      {
        id: 'lan-mira',
        name: 'Mira’s Treehouse',
        ownerName: 'Mira',
        playerCount: 2,
        capacity: 8,
        gameMode: GameMode.SURVIVAL,
      },
      {
        id: 'lan-full',
        name: 'Arena',
        ownerName: '',
        playerCount: 5,
        capacity: 5,
        gameMode: GameMode.CREATIVE,
      },
    ],
  })
  return {
    local,
    nearby,
    /** Puts a new world in front of the others, and tells its id. */
    add(name: string, { id: wanted = name, ...details }: Partial<Omit<LocalWorld, 'name'>>) {
      const isTaken = (id: string) => local.localWorlds.some((world) => world.id === id)
      let id = wanted
      // Numbering starts at 2: adding 'Harbour' three times gives 'Harbour', 'Harbour-2' and
      // 'Harbour-3'. The name itself stays the same, and the id of a deleted world is free again.
      for (let number = 2; isTaken(id); number++) id = `${wanted}-${number}`
      // Date.now() counts milliseconds, hence the division. Given details may still replace the
      // time and size, but not the id settled above.
      const added = world({ id, name, lastSaved: Date.now() / 1000, fileSize: '1 MB', ...details })
      local.localWorlds = [added, ...local.localWorlds]
      return id
    },
    /** Gives the player so many worlds in all, by repeating those that they have. */
    own(count: number) {
      // Builds from the examples and not from the current list, so added worlds disappear. A count
      // of 3 keeps the first three, and 0 leaves none.
      local.localWorlds = Array.from({ length: count }, (_, index) => {
        const { id, name, ...details } = owned[index % owned.length]
        // Which round this is. With seven examples, index 9 is the third of them in round 1, so it
        // becomes 'old-harbour-2', named 'Old Harbour 2'; round 0 keeps the examples as they are.
        const copy = Math.floor(index / owned.length)
        return copy === 0
          ? owned[index]
          : { ...details, id: `${id}-${copy + 1}`, name: `${name} ${copy + 1}` }
      })
    },
  }
}
