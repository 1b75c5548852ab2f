/*
 * Keeps the packs chosen for a new world and decides what happens when one is activated. A pack
 * may be activated at once, be downloaded first, or wait for the player's answer to a prompt;
 * these paths meet in activateNow. The facet's status tells the page which of them is under way,
 * so whatever ends a download or a prompt has to set it back to Idle.
 */
import {
  MARKETPLACE_SUGGESTIONS_FACET,
  PromptActionVariant,
  RESOURCE_PACKS_FACET,
  ResourcePacksFacetStatus,
  type MarketplaceSuggestionsFacet,
  type ResourcePack,
  type ResourcePacksFacet,
} from '@vanilla/engine'
import type { History } from '../core/router'
import type { Game } from '../game'
import { runTask } from '../tasks'
import { tides, wings } from './packCatalogue'
import { activate, changePriority, deactivate, findInactive, firstPacks } from './packLists'

/** In order of the player's decision: what becomes of the pack that asks. */
const ask = [
  { id: 'activate', label: 'Activate it', variant: PromptActionVariant.Primary },
  { id: 'cancel', label: 'Leave it out', variant: PromptActionVariant.Secondary },
]

/** The packs of the world that is about to be created. */
export function creationPacks(game: Game, history: History) {
  // Packs that have to be downloaded before use. An id leaves the set when its download is done,
  // so the next activation is immediate.
  const missing = new Set([wings.id])
  const download = { state: 0 }
  let asking = ''

  function activateNow(id: string) {
    activate(packs, id)
    packs.lastActivatedPackId = id
  }

  function downloadFirst({ id, name }: ResourcePack) {
    // Shared by success and failure, so that neither leaves the page in the downloading state.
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
        // One running part feeds two bars, first the download and then the import: at 0.25 they
        // show 0.5 and 0, at 0.75 they show 1 and 0.5.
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
    ...firstPacks(),
    activate(id, force) {
      // A pack that is not among the inactive ones is ignored, so activating twice has no effect.
      const pack = findInactive(this, id)
      if (!pack) return
      if (missing.has(id)) return downloadFirst(pack)
      // Just one pack asks first, and force skips its question.
      if (id !== tides.id || force) return activateNow(id)
      // Kept for handleAction, which is told the chosen action but not the pack.
      asking = id
      this.status = ResourcePacksFacetStatus.WaitingForPrompt
      this.prompt.active = true
    },
    deactivate(id) {
      deactivate(this, id)
    },
    // The pack is found by its id, so the index it came from is not needed.
    changePackPriority(id, _fromIndex, toIndex) {
      changePriority(this, id, toIndex)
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
      // Here this is the prompt and not the facet, which is why the status is set through packs.
      // Whatever the answer, the prompt closes; the first action alone activates the pack.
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
