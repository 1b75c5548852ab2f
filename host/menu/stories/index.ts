/*
 * Holds the facets for the stories of one hosted server at a time, and the service of actions that
 * the page calls on them. `init` names the server; after that the fetch actions copy what
 * `servers` has for it into the facets, and the settings are written back when they are posted.
 * The actions for posts and comments come from `feed`, which is given a function that looks up the
 * server and not the server itself, so it follows each `init`. `request` carries the status of
 * most calls in a field of the facet concerned, and the clear actions set those fields back to
 * idle.
 */
import {
  FetchStatus,
  LOCAL_SCREENSHOTS_FACET,
  optInState,
  PostStatus,
  VANTAL_ACTIONS_FACET,
  VANTAL_DATA_FACET,
  VANTAL_PERSISTENT_DATA_FACET,
  VANTAL_SESSIONS_FACET,
  VANTAL_STORIES_PLAYERS_FACET,
  VANTAL_STORIES_SETTINGS_FACET,
  VantalMemberFilterOption,
  VantalMemberSortOption,
  type LocalScreenshotsFacet,
  type VantalActionsFacet,
  type VantalDataFacet,
  type VantalPersistentDataFacet,
  type VantalSessionsFacet,
  type VantalStoriesPlayersFacet,
  type VantalStoriesSettingsFacet,
} from '@vanilla/engine'
import type { Game } from '../../game'
import { arriveLater } from '../../tasks'
import { ZUID } from '../account'
import { feed } from './feed'
import { pictureNamed } from './posts'
import { request } from './requests'
import { servers, type Settings } from './servers'
import { sessionsOf } from './sessions'

/**
 * Made for `map`: the index numbers the file and the day, so the first is `captures/1.png`. The
 * paths have to differ, because both lookup and deletion go by them.
 */
const screenshot = (name: string, index: number) => ({
  filePath: `captures/${index + 1}.png`,
  image: pictureNamed(name),
  printableModifiedTime: `${index + 1} December 2025`,
})

/** The stories of hosted servers, of which the page names one at a time. `servers.ts` holds them all. */
export function stories(
  game: Game,
  gallery: { pictureOf: (filePath: string) => string | undefined },
) {
  // What the last `init` named, whether or not there is a server of that id.
  let currentId = ''
  // Looks the server up anew at each call. A callback that calls it on arrival therefore gets the
  // server that is current then, not the one at the time of asking.
  const getServer = () => servers[currentId]

  const begun = game.facet<VantalPersistentDataFacet>(VANTAL_PERSISTENT_DATA_FACET, {
    currentStoryId: '',
    postInProgressBody: '',
    storyScreenshotSelectionFilePath: '',
    commentInProgressBody: '',
    newPostAvailable: false,
    currentMemberFilterOption: VantalMemberFilterOption.All,
    currentMemberSortOption: VantalMemberSortOption.MostRecent,
    currentMemberSearchText: '',
  })
  const data = game.facet<VantalDataFacet>(VANTAL_DATA_FACET, {
    name: '',
    isFetchingVantalWorld: false,
    isVantalWorldValid: false,
    userZuid: ZUID,
    ownerZuid: '',
  })
  // The choices as the page shows and edits them. They reach a server only through `saveSettings`.
  const settings = game.facet<VantalStoriesSettingsFacet>(VANTAL_STORIES_SETTINGS_FACET, {
    currentFetchState: FetchStatus.Idle,
    currentPostState: PostStatus.Idle,
    playerOptIn: optInState.None,
    vantalOptIn: optInState.None,
    vantalNotificationsStatus: false,
    vantalEventsStatus: false,
    vantalCoordinatesStatus: false,
    vantalTimelineStatus: false,
  })
  const members = game.facet<VantalStoriesPlayersFacet>(VANTAL_STORIES_PLAYERS_FACET, {
    players: [],
    fetchMembersStatus: FetchStatus.Idle,
    fetchOnlineMembersStatus: FetchStatus.Idle,
  })
  const sessions = game.facet<VantalSessionsFacet>(VANTAL_SESSIONS_FACET, {
    sessions: [],
    fetchSessionStatus: FetchStatus.Idle,
  })
  const local = game.facet<LocalScreenshotsFacet>(LOCAL_SCREENSHOTS_FACET, {
    // Two are the same picture in different files.
    localScreenshots: ['stars', 'building', 'summit', 'building', 'campfire'].map(screenshot),
  })
  // A picture is looked for among the local screenshots first and in the gallery after that.
  const { actions, forget } = feed(
    game,
    begun,
    getServer,
    (filePath) =>
      local.localScreenshots.find((screenshot) => screenshot.filePath === filePath)?.image ??
      gallery.pictureOf(filePath),
  )

  // Picks out the choices and leaves the two states of loading behind. The result is a new object,
  // which later edits on the page don't touch.
  const readSettings = (): Settings => ({
    playerOptIn: settings.playerOptIn,
    vantalOptIn: settings.vantalOptIn,
    vantalNotificationsStatus: settings.vantalNotificationsStatus,
    vantalEventsStatus: settings.vantalEventsStatus,
    vantalCoordinatesStatus: settings.vantalCoordinatesStatus,
    vantalTimelineStatus: settings.vantalTimelineStatus,
  })
  // Without an id it saves to the current server; with an id that no server has, it does nothing.
  const saveSettings = (id: string | undefined, choices: Settings) => {
    const server = servers[id ?? currentId]
    if (!server) return
    server.settings = choices
    // The player's own entry among the members repeats the choice to opt in, so it has to change
    // with the settings or the member list would contradict them.
    const myself = server.members.find(({ zuid }) => zuid === ZUID)
    if (myself) myself.hasOptedIn = choices.playerOptIn === optInState.OptedIn
  }

  game.service<VantalActionsFacet>(VANTAL_ACTIONS_FACET, {
    /**
     * What is known of the same server stays. The settings do so in any case, with the state of their
     * loading: a page that doesn't fetch them again decides with those of another server.
     */
    init(id = '') {
      // Going to another server empties the lists at once, so nothing of the old one shows until
      // the page fetches again. The drafts in `begun` are left alone.
      if (id !== currentId) {
        data.isVantalWorldValid = false
        members.players = []
        sessions.sessions = []
        forget()
      }
      // Set before the answer comes, so that fetches made in the meantime already read the new
      // server.
      currentId = id
      data.isFetchingVantalWorld = true
      // Name and owner are filled in even when the call fails, provided the server exists;
      // `isVantalWorldValid` is what tells the two outcomes apart.
      const finish = (isValid: boolean) => {
        data.isFetchingVantalWorld = false
        data.isVantalWorldValid = isValid
        data.name = getServer()?.name ?? ''
        data.ownerZuid = getServer()?.ownerZuid ?? ''
      }
      arriveLater('init', {
        // An id without a server is answered too, but as invalid.
        done: () => finish(getServer() !== undefined),
        failed: () => finish(false),
      })
    },

    // The id is fixed at the call, so the answer brings the settings of the server that was asked
    // for. For an unknown id `Object.assign` gets undefined and leaves the settings as they were.
    fetchSettings(id = currentId) {
      request('fetchSettings', settings, 'currentFetchState', () => {
        Object.assign(settings, servers[id]?.settings)
      })
    },
    setPlayerOptInStatus: (state) => void (settings.playerOptIn = state),
    setVantalsOptInStatus: (state) => void (settings.vantalOptIn = state),
    setVantalNotificationStatus: (isOn) => void (settings.vantalNotificationsStatus = isOn),
    setVantalEventsStatus: (isOn) => void (settings.vantalEventsStatus = isOn),
    setVantalCoordinatesStatus: (isOn) => void (settings.vantalCoordinatesStatus = isOn),
    setVantalTimelineStatus: (isOn) => void (settings.vantalTimelineStatus = isOn),
    postSettings(id) {
      // Read before the request, so what the player changes while it is on its way isn't saved
      // with it.
      const choices = readSettings()
      request('postSettings', settings, 'currentPostState', () => saveSettings(id, choices), true)
    },
    // Writes at once, with no request and so no status to wait for.
    postSettingsOnExit: (id) => saveSettings(id, readSettings()),
    clearSettingsStatus() {
      settings.currentFetchState = FetchStatus.Idle
      settings.currentPostState = PostStatus.Idle
    },

    // Two requests with a status each. The first brings the whole list, with `isOnline` in every
    // entry, so the second has nothing to deliver but its status.
    fetchMembers() {
      request('fetchMembers', members, 'fetchMembersStatus', () => {
        members.players = getServer()?.members ?? []
      })
      request('fetchOnlineMembers', members, 'fetchOnlineMembersStatus')
    },
    clearFetchMembersStatus() {
      members.fetchMembersStatus = FetchStatus.Idle
      members.fetchOnlineMembersStatus = FetchStatus.Idle
    },
    fetchSessions() {
      request('fetchSessions', sessions, 'fetchSessionStatus', () => {
        // The sessions are worked out from the members at each fetch and not stored with the
        // server. No server means no members, and so an empty list.
        sessions.sessions = sessionsOf(getServer()?.members ?? [])
      })
    },
    clearFetchSessionsStatus: () => void (sessions.fetchSessionStatus = FetchStatus.Idle),

    ...actions,

    // Goes by path, so of the two equal pictures the other stays. A post made from the screenshot
    // keeps its picture, as `postStory` has looked that up already.
    deleteLocalScreenshot(filePath) {
      local.localScreenshots = local.localScreenshots.filter(
        (screenshot) => screenshot.filePath !== filePath,
      )
    },
    joinVantalFromInvite: () => game.record('join-vantal', { vantalId: currentId }),
  })

  return { begun, data, settings, members, sessions, local }
}
