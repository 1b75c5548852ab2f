/*
 * Offers the templates that a world can be made from: two lists of the store, and the player's
 * own. The fixed lists at the top are only read; `templates` copies from them into `offers`, which
 * is what the store would answer, and into the facets, which are what the page sees. A refresh
 * carries `offers` into the facets, while a finished download goes through `install`, which marks
 * the template in both places. `have` replaces the lists with longer or shorter ones.
 */
import { FacetTaskState } from '@pallix/vessa/useFacetCoroutine'
import {
  DownloadWorldTemplateError,
  DownloadWorldTemplateStatus,
  FEATURED_WORLD_TEMPLATE_LIST_FACET,
  OWNED_WORLD_TEMPLATE_LIST_FACET,
  TROVEL_WOLRD_TEMPLATE_LIST_FACET,
  WORLD_TEMPLATE_OPERATIONS_FACET,
  type FeaturedWorldTemplateListFacet,
  type OwnedWorldTemplate,
  type OwnedWorldTemplateData,
  type OwnedWorldTemplateListFacet,
  type TrovelWorldTemplateListFacet,
  type TrovelWorldTemplateOffer,
  type WorldTemplateOperationsFacet,
} from '@vanilla/engine'
import type { Game } from '../game'
import { runTask } from '../tasks'
import harbour from './images/harbour.png?inline'
import redrock from './images/redrock.png?inline'
import vale from './images/vale.png?inline'

/**
 * `id` names the product in the store and `packId` the template itself. Downloads go by the first,
 * `findTemplate` by the second.
 */
const offer = (
  id: string,
  name: string,
  creator: string,
  details: Partial<TrovelWorldTemplateOffer> = {},
): TrovelWorldTemplateOffer => ({
  id: `store-${id}`,
  packId: id,
  name,
  creator,
  thumbnailPath: '',
  ratingData: { averageRating: 4.25, totalRatingsCount: 1289 },
  isInstalled: false,
  ...details,
})

/**
 * The ratings run through the cases that a page has to show: many, a perfect few, an empty object,
 * and zeros.
 */
const ofSubscription = [
  offer('harbour', 'The Harbour Town', 'Salt & Timber', {
    thumbnailPath: harbour,
    isInstalled: true,
  }),
  offer('red-canyon', 'Race through the Red Canyon', 'Canyon Club', { thumbnailPath: redrock }),
  offer('sky/garden+2', 'Sky Garden', 'Cloudberry', {
    thumbnailPath: vale,
    ratingData: { averageRating: 5, totalRatingsCount: 3 },
  }),
  offer('submarine', 'Submarine', 'Deep Down', { ratingData: {} }),
  offer('night-train', 'Night Train', 'Iron & Steam', {
    ratingData: { averageRating: 0, totalRatingsCount: 0 },
  }),
]

const ofCreators = [
  offer('lanterns', 'A Thousand Lanterns', 'Lou Lights', { thumbnailPath: vale }),
  offer('museum', 'Museum of Everything That Was Ever Built Out of Blocks', 'The Curators'),
  offer('otters', 'Otter Island', 'Fern & Friends', { thumbnailPath: harbour }),
  offer('desert', 'Desert Market', 'Canyon Club', { thumbnailPath: redrock }),
]

/**
 * What stands under `data` goes into the inner record, the rest beside it.
 */
const owned = (
  localId: string,
  name: string,
  details: Partial<OwnedWorldTemplate> & { data?: Partial<OwnedWorldTemplateData> } = {},
): OwnedWorldTemplate => {
  // Taken apart so that the partial `data` doesn't end up on the template as a field of its own.
  // `canBeRated` follows from it: only what is both premium and installed can be rated, unless the
  // details say otherwise.
  const { data, ...others } = details
  return {
    ownedWorldTemplateData: {
      localId,
      marketplaceId: `store-${localId}`,
      name,
      creator: 'Salt & Timber',
      isPremium: true,
      isInstalled: true,
      ...data,
    },
    thumbnailPath: '',
    canBeRated: data?.isInstalled !== false && data?.isPremium !== false,
    ...others,
  }
}

/** What the store has to fetch first, and what came from a file. */
const inStore = { isInstalled: false }
/**
 * Replaces the product id that `owned` would derive from the local id, since the store doesn't
 * sell these.
 */
const imported = { isPremium: false, marketplaceId: '', creator: 'You' }

/** It stands for every download that goes wrong. */
const LOST_PRODUCT = 'store-lost-city'

/**
 * The canyon and the harbour are in the store's list too, under the same product ids, so `install`
 * marks the canyon in both lists.
 */
const ofPlayer = [
  owned('red-canyon', 'Race through the Red Canyon', {
    thumbnailPath: redrock,
    data: { ...inStore, creator: 'Canyon Club' },
  }),
  owned('harbour', 'The Harbour Town', { thumbnailPath: harbour }),
  owned('lost-city', 'Lost City', { data: inStore }),
  owned('my castle/old+new', 'My Castle', { data: imported }),
  owned('archipelago', 'Archipelago', { thumbnailPath: vale }),
]

/** What an import brings. */
const fromFile = owned('from-a-file', 'From a File', { data: imported })

/** What a world takes over from any of them. */
export function findTemplate(id: string) {
  // The store's lists come first, so `harbour` gives the offer and not the player's own entry. The
  // search goes through the fixed lists and not the facets, so it works before any refresh, but
  // doesn't tell what has been installed since.
  const offered = [...ofSubscription, ...ofCreators].find(({ packId }) => packId === id)
  if (offered) return offered
  const template = [...ofPlayer, fromFile].find(
    ({ ownedWorldTemplateData }) => ownedWorldTemplateData.localId === id,
  )
  // Lifts the inner fields to the top, so that `name` and the others are read in the same way as
  // on an offer. An unknown id gives undefined.
  return template && { ...template, ...template.ownedWorldTemplateData }
}

/** As many as asked for; beyond those that there are, they repeat under numbers. */
const repeat = <T>(list: readonly T[], count: number, renumber: (entry: T, copy: number) => T) =>
  Array.from({ length: count }, (_, index) => {
    // The first round gives the entries as they are, and numbering starts with 2. Of a list of
    // five, index 5 is the first entry again as number 2, and index 10 the same as number 3.
    const entry = list[index % list.length]
    const copy = Math.floor(index / list.length)
    return copy ? renumber(entry, copy + 1) : entry
  })

const MEGABYTES = 24

/** Everything that the player can make a world from: the store's templates, and their own. */
export function templates(game: Game) {
  const { IDLE, CANCELLED } = FacetTaskState
  const { Initialising, Downloading, Importing, Success, Fail } = DownloadWorldTemplateStatus

  // The store's side of the lists. The facets start empty and get these at a refresh, or when
  // `install` or `have` writes to both.
  let offers = { ofSubscription, ofCreators }
  const trovel = game.facet<TrovelWorldTemplateListFacet>(TROVEL_WOLRD_TEMPLATE_LIST_FACET, {
    trovelWorldTemplates: [],
    seeMoreTrovelRouteData: { title: 'Trovel Pass: Worlds & more', pageId: 'trovel/worlds' },
    refreshTaskState: IDLE,
    // `offers` is read when the task is done, so an installation that ends in the meantime is
    // included.
    refreshOffers() {
      runTask('refreshOffers', this, 'refreshTaskState', {
        done: () => (this.trovelWorldTemplates = offers.ofSubscription),
      })
    },
    clearRefreshTaskState() {
      this.refreshTaskState = IDLE
    },
  })
  const featured = game.facet<FeaturedWorldTemplateListFacet>(FEATURED_WORLD_TEMPLATE_LIST_FACET, {
    featuredWorldTemplates: [],
    seeMoreFeaturedRouteData: { title: 'Creators & their worlds', pageId: 'creators' },
    refreshTaskState: IDLE,
    refreshOffers() {
      runTask('refreshOffers', this, 'refreshTaskState', {
        done: () => (this.featuredWorldTemplates = offers.ofCreators),
      })
    },
    clearRefreshTaskState() {
      this.refreshTaskState = IDLE
    },
  })
  const mine = game.facet<OwnedWorldTemplateListFacet>(OWNED_WORLD_TEMPLATE_LIST_FACET, {
    ownedTemplateWorldList: ofPlayer,
  })

  // Makes new lists and entries and changes none in place, because the fixed lists serve
  // `findTemplate` and later calls of `have`. The player's copies made by `have` keep their
  // product id, so one installation marks all of them.
  function install(productId: string) {
    offers = {
      ...offers,
      ofSubscription: offers.ofSubscription.map((entry) =>
        entry.id === productId ? { ...entry, isInstalled: true } : entry,
      ),
    }
    // Shown at once, without waiting for another refresh.
    trovel.trovelWorldTemplates = offers.ofSubscription
    mine.ownedTemplateWorldList = mine.ownedTemplateWorldList.map((template) => {
      const data = template.ownedWorldTemplateData
      return data.marketplaceId === productId
        ? { ...template, ownedWorldTemplateData: { ...data, isInstalled: true } }
        : template
    })
  }

  // The status is `Success` before the first download too, so it is the task state that tells
  // whether anything has run.
  game.facet<WorldTemplateOperationsFacet>(WORLD_TEMPLATE_OPERATIONS_FACET, {
    downloadingTaskState: IDLE,
    downloadingStatus: Success,
    downloadingTaskResult: null,
    downloadingProgressPercent: 0,
    downloadingProgressBytes: 0,
    downloadTotalBytes: MEGABYTES,
    canDownloadBeCancelled: false,
    downloadWorldTemplate(productId) {
      game.record('download-template', { productId })
      // Set here so that the status of an earlier download is gone before the first progress comes
      // in.
      this.downloadingStatus = Initialising
      runTask('downloadWorldTemplate', this, 'downloadingTaskState', {
        time: 2000,
        fails: productId === LOST_PRODUCT,
        progress: (part) => {
          // Two steps of preparation, five of download, and what is left to unpack it.
          const isDownloading = part < 0.7
          // Up to 0.2 it prepares, and from 0.7 on it imports. Between 0.6 and 0.7 it is still
          // downloading but can't be cancelled any more.
          this.downloadingStatus =
            part < 0.2 ? Initialising : isDownloading ? Downloading : Importing
          // The end of a download is too near to turn back.
          this.canDownloadBeCancelled = part < 0.6
          // Download and import each count from 0 to 1 on their own: half of the way is reached at
          // 0.45, and again at 0.85. The bytes follow, with 12 of 24 both times.
          this.downloadingProgressPercent = isDownloading ? (part - 0.2) / 0.5 : (part - 0.7) / 0.3
          this.downloadingProgressBytes = Math.round(this.downloadingProgressPercent * MEGABYTES)
        },
        done: () => {
          this.downloadingStatus = Success
          install(productId)
        },
        // A failure that brings no error of its own counts as `DownloadFailed`.
        failed: (error = DownloadWorldTemplateError.DownloadFailed) => {
          this.downloadingStatus = Fail
          this.downloadingTaskResult = error
        },
      })
    },
    // Touches the task state alone; `resetDownloadTask` is what puts status and result back.
    cancelDownload() {
      this.downloadingTaskState = CANCELLED
    },
    resetDownloadTask() {
      this.downloadingTaskState = IDLE
      this.downloadingStatus = Success
      this.downloadingTaskResult = null
    },

    importingTaskState: IDLE,
    importWorldTemplate() {
      runTask('importWorldTemplate', this, 'importingTaskState', {
        done: () => {
          // A new array takes the place of the old one, which at first is the fixed list
          // `ofPlayer` and must not grow. `findTemplate` knows the added entry as well.
          mine.ownedTemplateWorldList = [...mine.ownedTemplateWorldList, fromFile]
        },
      })
    },
    resetImportTask() {
      this.importingTaskState = IDLE
    },
  })

  return {
    mine,
    /** Gives the player and the store so many each. */
    have(count: number) {
      // Gives copies a product id of their own but leaves `packId`, so `findTemplate` still leads
      // from a copy to its original.
      const renumber = (entry: TrovelWorldTemplateOffer, copy: number) => ({
        ...entry,
        id: `${entry.id}-${copy}`,
        name: `${entry.name} ${copy}`,
      })
      // Starts from the fixed lists each time, so calls don't add up: `have(3)` after `have(40)`
      // leaves three, and installations and imports made before are gone. With 7 the five offers
      // of the subscription come once and the first two again.
      offers = {
        ofSubscription: repeat(ofSubscription, count, renumber),
        ofCreators: repeat(ofCreators, count, renumber),
      }
      // Goes straight into the facets, so the page needs no refresh to see the new number.
      trovel.trovelWorldTemplates = offers.ofSubscription
      featured.featuredWorldTemplates = offers.ofCreators
      // Only the name gets a number here. The local id stays, so `findTemplate` finds the original
      // for a copy too.
      mine.ownedTemplateWorldList = repeat(ofPlayer, count, (entry, copy) => {
        const { ownedWorldTemplateData: data } = entry
        return { ...entry, ownedWorldTemplateData: { ...data, name: `${data.name} ${copy}` } }
      })
    },
  }
}
