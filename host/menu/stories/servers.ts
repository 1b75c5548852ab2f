/*
 * Puts together the hosted servers that the stories can show, once, when the module loads.
 * `server` joins settings, members, posts and comments into one record, and `servers` finds it by
 * id. These records are the lasting state: the actions of the stories read them and write to them,
 * so changes stay when the page turns to another server and back.
 */
import {
  optInState,
  type StoryComment,
  type VantalPlayer,
  type VantalStoriesSettingsFacet,
} from '@vanilla/engine'
import { ZUID } from '../account'
import { crowdOf, membersOf, zuidOf } from './members'
import { commentsOn, fullFeed, smallFeed, type Post } from './posts'

/**
 * Without the two states of loading, which belong to the page and not to a server.
 */
export type Settings = Omit<VantalStoriesSettingsFacet, 'currentFetchState' | 'currentPostState'>

/** A hosted server as its stories know it. */
export interface Server {
  name: string
  ownerZuid: string
  settings: Settings
  members: VantalPlayer[]
  /**
   * Newest first, as new posts are put in front.
   */
  feed: Post[]
  comments: StoryComment[]
}

const { None, OptedIn } = optInState

/**
 * The comments are made from the feed that is passed in, so their `parentId` fits its posts.
 * Members follow from the owner unless a list is given, as for the server with 400 of them.
 */
const server = (
  name: string,
  ownerZuid: string,
  choices: Pick<Settings, 'playerOptIn' | 'vantalOptIn'>,
  feed: Post[],
  members = membersOf(ownerZuid),
): Server => ({
  name,
  ownerZuid,
  settings: {
    ...choices,
    vantalNotificationsStatus: true,
    vantalEventsStatus: true,
    vantalCoordinatesStatus: true,
    vantalTimelineStatus: true,
  },
  members,
  feed,
  comments: commentsOn(feed),
})

/**
 * Shared by two servers, but `server` spreads it into a new object for each.
 */
const both = { playerOptIn: OptedIn, vantalOptIn: OptedIn }
const mira = zuidOf('MiraBuilds')
const sparrow = zuidOf('SaltySparrow')

/** By the ids that these servers have in the player's list. The last is known by its link only. */
export const servers: Partial<Record<string, Server>> = {
  4101: server('Hearth and Harbour', ZUID, both, fullFeed()),
  4104: server(
    'Mira’s Full House',
    mira,
    { playerOptIn: None, vantalOptIn: OptedIn },
    smallFeed('MiraBuilds'),
  ),
  4105: server(
    'The Long Winter in the Valley behind the Seven Mountains',
    sparrow,
    { playerOptIn: OptedIn, vantalOptIn: None },
    smallFeed('SaltySparrow'),
  ),
  4106: server('The Great Library', mira, both, [], crowdOf(mira, 400)),
}
