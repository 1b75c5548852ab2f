import type { RouterFacet } from '@pallix/engine'
import {
  MARKETPLACE_SUGGESTIONS_FACET,
  PackActionError,
  PromptActionVariant,
  RESOURCE_PACKS_FACET,
  ResourcePacksFacetStatus,
  type MarketplaceSuggestionsFacet,
  type ResourcePack,
  type ResourcePacksFacet,
  type WorldPacksData,
} from '@vanilla/engine'
import type { Game } from '../game'
import { runTask } from '../tasks'

const pictures = import.meta.glob<string>('./images/packs/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})
const picture = (name: string) => pictures[`./images/packs/${name}.png`]

const pack = (
  details: Pick<ResourcePack, 'id' | 'name' | 'description'> & Partial<ResourcePack>,
): ResourcePack => ({
  contentId: details.id,
  creator: 'Northwind Workshop',
  size: '2.1 MB',
  isMarketplaceItem: false,
  isPlatformLocked: false,
  hasSettings: false,
  ...details,
})

/** A pack of the store has an id with its version behind. */
const storePack = (details: Parameters<typeof pack>[0]) =>
  pack({ size: '48.2 MB', isMarketplaceItem: true, ...details })

const meadow = pack({
  id: 'painted-meadows',
  name: 'Painted Meadows',
  image: picture('meadows'),
  description: 'Grass, leaves and flowers as if by brush. Choose the season in its settings.',
  hasSettings: true,
})
const glass = pack({
  id: 'clear-glass',
  name: 'Clear Glass',
  description: 'Panes without a frame between them.',
})
const caves = pack({
  id: 'quiet-caves',
  name: 'Quiet Caves',
  image: picture('caves'),
  description: 'Drops and echoes in place of the louder sounds below the ground.',
})
const lanterns = storePack({
  id: '3c7f6f0e-5b0d-4d3c-9a64-1f0d4c1a9e22_1.2.0',
  name: 'Lantern Festival',
  image: picture('lanterns'),
  description: 'Paper lights for every street of your town.',
})
const rays = pack({
  id: 'living-light',
  name: 'Living Light',
  image: picture('light'),
  description: 'Light that falls through leaves and water. Only for this platform.',
  isPlatformLocked: true,
})
const stones = pack({
  id: 'first-stones',
  name: 'First Stones',
  description: 'The blocks as they looked at the very beginning.',
  error: PackActionError.VersionTooLow,
})
const wings = storePack({
  id: 'b51f3f5a-7d1b-4f4e-8a39-60c2f0c1d5b7_2.0.1',
  name: 'Wings of the North',
  image: picture('wings'),
  description: 'Owls, eagles and a dragon. It is downloaded when you activate it.',
  size: '112 MB',
})
const tides = pack({
  id: 'tides',
  name: 'Ebb and Flow',
  image: picture('tides'),
  description: 'The sea comes and goes, and takes with it what lies on the beach.',
})
const wolves = pack({
  id: 'kinder-wolves',
  name: 'Kinder Wolves',
  image: picture('wolves'),
  description: 'They only ever bark.',
})
const trains = storePack({
  id: '0b9d2c6e-3a5f-4e0a-b1c7-9f27d8a4e610_1.0.0',
  name: 'Rails and Stations',
  image: picture('trains'),
  description: 'Trains that keep to a timetable.',
})

/** In order of the player's decision: what becomes of the pack that asks. */
const ask = [
  { id: 'activate', label: 'Activate it', variant: PromptActionVariant.Primary },
  { id: 'cancel', label: 'Leave it out', variant: PromptActionVariant.Secondary },
]

type PackList = {
  [Key in keyof WorldPacksData]: WorldPacksData[Key] extends readonly ResourcePack[] ? Key : never
}[keyof WorldPacksData]

const inactive: readonly PackList[] = [
  'availableTexturePacks',
  'vantalsTexturePacks',
  'availableBehaviorPacks',
]
const active: readonly PackList[] = ['activeTexturePacks', 'activeBehaviorPacks']

/** The packs of the world that is about to be created. */
export function creationPacks(game: Game, history: RouterFacet['history']) {
  /** Where an active pack goes back to. */
  const homes = new Map<string, PackList>([meadow, glass, caves].map(({ id }) => [id, inactive[0]]))
  const missing = new Set([wings.id])
  const download = { state: 0 }
  let asking = ''

  const find = (lists: readonly PackList[], id: string) => {
    const list = lists.find((list) => packs[list].some((pack) => pack.id === id))
    return list && { list, pack: packs[list].find((pack) => pack.id === id)! }
  }
  const without = (list: PackList, id: string) => packs[list].filter((pack) => pack.id !== id)

  function activateNow(id: string) {
    const found = find(inactive, id)
    if (!found) return
    const target = found.list === 'availableBehaviorPacks' ? active[1] : active[0]
    homes.set(id, found.list)
    packs[found.list] = without(found.list, id)
    packs[target] = [found.pack, ...packs[target]]
    packs.lastActivatedPackId = id
  }

  function downloadFirst({ id, name }: ResourcePack) {
    const end = () => {
      packs.status = ResourcePacksFacetStatus.Idle
      packs.resourcePackToDownload = null
    }
    packs.resourcePackToDownload = { title: name }
    packs.status = ResourcePacksFacetStatus.DownloadingResourcePacks
    packs.downloadProgress = packs.importProgress = 0
    runTask('downloadPack', download, 'state', {
      time: 4000,
      progress: (part) => {
        packs.downloadProgress = Math.min(part * 2, 1)
        packs.importProgress = Math.max(part * 2 - 1, 0)
      },
      done: () => {
        missing.delete(id)
        end()
        activateNow(id)
      },
      failed: end,
    })
  }

  const packs = game.facet<ResourcePacksFacet>(RESOURCE_PACKS_FACET, {
    activeTexturePacks: [meadow, glass, caves],
    availableTexturePacks: [lanterns, rays, stones, wings],
    activeBehaviorPacks: [],
    availableBehaviorPacks: [tides, wolves, trains],
    globalTexturePacks: [
      pack({
        id: 'soft-sky',
        name: 'Soft Sky',
        image: picture('sky'),
        description: 'Clouds with rounded edges, in every world of yours.',
      }),
      pack({
        id: 'large-letters',
        name: 'Large Letters',
        description: 'Signs that can be read from afar.',
      }),
    ],
    vantalsTexturePacks: [
      storePack({
        id: '6d0f2b94-8c1e-4a7b-a5d3-2e9b7c4f1a08_1.4.0',
        name: 'Harvest Time',
        image: picture('harvest'),
        description: 'Golden fields and full barns.',
      }),
      storePack({
        id: 'e2a4c6b8-1d3f-4b5a-9c7e-8f0a2b4c6d1e_3.1.0',
        name: 'City of Brass',
        image: picture('brass'),
        description: 'Gears, pipes and polished roofs.',
      }),
    ],
    sharedPacks: false,
    vantalsPlusSupported: true,

    activate(id, force) {
      const found = find(inactive, id)
      if (!found) return
      if (missing.has(id)) return downloadFirst(found.pack)
      if (id !== tides.id || force) return activateNow(id)
      asking = id
      this.status = ResourcePacksFacetStatus.WaitingForPrompt
      this.prompt.active = true
    },
    deactivate(id) {
      const found = find(active, id)
      if (!found) return
      const home = homes.get(id) ?? inactive[0]
      this[found.list] = without(found.list, id)
      this[home] = [...this[home], found.pack]
    },
    changePackPriority(id, _fromIndex, toIndex) {
      const found = find(active, id)
      if (!found) return
      const others = without(found.list, id)
      this[found.list] = [...others.slice(0, toIndex), found.pack, ...others.slice(toIndex)]
    },
    showSettings: (id) => history.push(`/pack-settings/${id}`, ''),
    lastActivatedPackId: null,
    clearLastActivatedPackId() {
      this.lastActivatedPackId = null
    },

    prompt: {
      active: false,
      title: 'This pack changes the sea',
      body: 'What Ebb and Flow has washed away stays away, also when you deactivate the pack later.',
      actions: ask,
      handleAction(action) {
        this.active = false
        packs.status = ResourcePacksFacetStatus.Idle
        if (action === ask[0].id) activateNow(asking)
      },
    },

    status: ResourcePacksFacetStatus.Idle,
    resourcePackToDownload: null,
    downloadProgress: 0,
    importProgress: 0,
    cancelDownload() {
      download.state = 0
      this.status = ResourcePacksFacetStatus.Idle
      this.resourcePackToDownload = null
    },
  })
  game.facet<MarketplaceSuggestionsFacet>(MARKETPLACE_SUGGESTIONS_FACET, {
    getMorePacks: { title: 'Packs', pageId: 'ResourcePacks' },
  })
  return { packs }
}
