import {
  NetworkWorldType,
  type ExportType,
  type GetMorePacksData,
  type SeeMoreRouteData,
} from '@vanilla/engine'
import {
  networkWorldTypeToTabName,
  type PlayScreenTabs,
  type StartFromTemplateTabValues,
} from './playScreen'

/**
 * The paths of screens that take parameters. A local world's id is any text, a slash included, and
 * travels encoded; servers and hosted servers have plain ids, which the game reads as they stand.
 */
export const playScreenPath = (tab: PlayScreenTabs) => `/play/${tab}`

export const vantalPath = (id: string | number) => `/play/vantals/${id}`

export const serverPath = (id: string, type: NetworkWorldType) =>
  `/play/servers/${id}/${networkWorldTypeToTabName(type)}`

/** The form for a server that the player knows the address of. */
export const ADD_SERVER_PATH = '/play/servers/add'

/** The same form, for a server that the player has added before. */
export const editServerPath = (id: string) => `${serverPath(id, NetworkWorldType.External)}/edit`

export const editWorldPath = (id: string) => `/edit-world/${encodeURIComponent(id)}`

export const exportWorldPath = (id: string, type: ExportType) =>
  `/export-world/${encodeURIComponent(id)}/${type}`

export const startFromTemplatePath = (tab: StartFromTemplateTabValues) =>
  `/start-from-template/${tab}`

/** A new world, filled from a template that is on the device. */
export const createFromTemplatePath = (templateId: string) =>
  `/create-new-world/general/${encodeURIComponent(templateId)}`

/** Asks for the touch controls, then starts the world. */
export const touchControlSelectionPath = (worldId: string) =>
  `/play/touch-control-selection/${encodeURIComponent(worldId)}`

export const composeProfileRoute = (zuid: string) => `/profile?zuid=${encodeURIComponent(zuid)}`

/** The form in which players name somebody who has behaved badly. */
export const reportPlayerPath = (player: { gamertag: string; zuid: string; isFriend: boolean }) =>
  `/player-report${toQuery(player)}`

/** The values travel encoded: names hold any sign, and a name that was cut may end in half of one. */
export const toQuery = (values: Record<string, string | number | boolean>) =>
  `?${Object.entries(values)
    .map(([name, value]) => `${name}=${encodeURIComponent(withWholeSigns(String(value)))}`)
    .join('&')}`

const withWholeSigns = (text: string) => text.replace(/[\uD800-\uDFFF]/gu, '\uFFFD')

export const achievementDetailPath = (id: string) => `/achievement-detail/${id}`

/** The numbers say how the gallery is sorted and filtered that the player goes through. */
export const screenshotDetailsPath = (
  id: number,
  sortOrder: number | string,
  filter: number | string,
) => `/screenshot-details/${id}/${sortOrder}/${filter}`

/** The game's own screen for how players look, opened at one of its items. */
export const personaItemPath = (id: string) => `/persona?itemId=${encodeURIComponent(id)}`

/** Stands between a join button and the join. Without an id the server is the one whose details show. */
export const onlinePlayWarningPath = (type: NetworkWorldType, id?: string) =>
  `/online-play-warning/${networkWorldTypeToTabName(type)}${id ? `/${id}` : ''}`

/** The game's own sign-in screen, for players whom the play screen sends there. */
export const playScreenSignInPath = '/sign-in?signInSource=PlayScreen_NotLoggedInWarning_PallixUI'

/** The game's own screen, where players make room or choose where their worlds lie. */
export const storageSettingsPath = '/settings/storage'

/** The game's own page about the files of a pack. */
export const manifestValidationPath = (contentId: string) => `/manifest-validation/${contentId}`

const UUID_LENGTH = 36

/** A pack's page in the store, which knows it without the version behind its id. */
export const marketPlacePackRouteFromPackId = (packId: string) =>
  `/marketplace?packId=${packId.slice(0, UUID_LENGTH)}`

/** The store, at the page that fits. The game has made title and id ready for the address. */
export const marketplacePath = (page: GetMorePacksData | null | undefined) =>
  page ? `/marketplace?title=${page.title}&pageId=${page.pageId}` : '/marketplace'

/** A page of the store that lists products of a kind. */
export const storePagePath = ({ title, pageId }: SeeMoreRouteData) =>
  `/marketplace${toQuery({ title, pageId })}`

export const storeProductPath = (productId: string) => `/marketplace${toQuery({ productId })}`

/** Where the player says how good a template is. */
export const rateTemplatePath = (packId: string) =>
  `/marketplace${toQuery({ packId })}&focusRateSection`

/** A message of the inbox in full. */
export const inboxMessagePath = (instanceId: string | number) => `/message/${instanceId}/`

/** The game's own store, at a product that the inbox has told of. */
export const inboxOfferPath = (productId: string) =>
  `/marketplace?productId=${encodeURIComponent(productId)}&origin=Inbox`

/** The two plans of the hosted-server service side by side. */
export const vantalsPlanPickerPath = '/vantals-plan-picker'

/** Where players read about the hosted-server service before they buy. */
export const vantalsPDPPath = '/vantals-pdp'

/** Where a world goes: onto a preview server, or one that is made from a subscription. */
export const chooseVantalPath = (tab: 'vantal-subscriptions' | 'preview-vantals') =>
  `/vantals-choose-vantal/${tab}`

/** The places for worlds on a preview server. */
export const chooseSlotPath = (vantalId: string | number) => `/vantals-choose-slot/${vantalId}`

/**
 * Where players enter the link that invites them to a hosted server. The game shows a screen of its
 * own.
 */
export const joinVantalPath = '/join-vantals-server'

export const inboxInvitesPath = '/inbox/invites'

/** A screen of a hosted server's stories. Some links don't name the server. */
const storiesPath = (screen: string, vantalId: string | undefined) =>
  `/${screen}${vantalId ? `/${vantalId}` : ''}`

export const vantalsStoriesPath = (tab: string, vantalId?: string) =>
  storiesPath(`vantals-stories/${tab}`, vantalId)

/** Every way into the stories leads through here. */
export const vantalStoryEntryPath = (tab: string, vantalId?: string) =>
  storiesPath(`vantals-story-entry-route/${tab}`, vantalId)

export enum VantalsStoryOptInRouteDetailPane {
  /** The menu of the others. */
  Default = 'defaultPane',
  Social = 'socialPane',
  Members = 'membersPane',
  History = 'historyPane',
}

export const vantalStoryOptInPath = (
  detailPane: VantalsStoryOptInRouteDetailPane,
  vantalId?: string,
) => storiesPath(`vantals-story-opt-in/${detailPane}`, vantalId)

export const vantalsStoriesSettingsPath = (vantalId?: string) =>
  storiesPath('vantals-stories-settings', vantalId)

export const vantalStoryCommentsPath = (storyId: string, vantalId?: string) =>
  storiesPath(`vantals-story-comments/${encodeURIComponent(storyId)}`, vantalId)

/** What a report is about. */
export enum PostType {
  Post = 'story',
  Comment = 'comment',
}

/** For a post as for a comment, whose id is `postId` then. */
export const vantalStoryReportPath = (postType: PostType, postId: string, vantalId?: string) =>
  `${storiesPath(`vantals-stories-report-feed-item/${postType}`, vantalId)}${toQuery({ postId })}`

export const vantalsNewStoryPath = (vantalId?: string) => storiesPath('vantals-new-story', vantalId)

/** Where the picture of a new story is chosen. */
export const vantalsNewStoryPicturePath = (
  picker: 'image-select' | 'screenshot-gallery',
  vantalId?: string,
) => storiesPath(`vantals-new-story/${picker}`, vantalId)

/** The game's own screen about the timeline of a hosted server. */
export const timelineInformationPath = '/vantals-stories-timeline-information'

/** The game's own screen for who may do what on a hosted server. */
export const manageMembersPath = (isInGame: boolean, vantalId = '') =>
  `/${isInGame ? 'game-settings' : 'settings'}/members/${vantalId}`
