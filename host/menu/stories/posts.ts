/*
 * Writes the posts and comments that the hosted servers start with, and makes the new ones that
 * the player adds. `post` and `comment` fill in every field with the values of something the
 * player has just written; `story`, `event` and the feeds replace what differs. Feeds are made
 * first and `commentsOn` is given them afterwards, because a comment needs the id of its post. The
 * ids come from a counter that runs on for as long as the module lives.
 */
import { FetchStatus, PostStatus, type StoryComment, type VantalStory } from '@vanilla/engine'
import { ZUID } from '../account'
import { zuidOf } from './members'

const files = import.meta.glob<string>('../images/screenshots/*.png', {
  eager: true,
  query: '?inline',
  import: 'default',
})
/**
 * The key has to be written just as in the pattern above; a name without a file gives undefined.
 */
export const pictureNamed = (name: string) => files[`../images/screenshots/${name}.png`]

/** A post with the picture that it shows once the page has asked for that. */
export type Post = VantalStory & { picture: string }

/** Written out for the eyes, and in full for the ears. */
const timeAgo = (hours: number) => {
  // From 24 hours on it counts whole days, rounded down: 5 gives `5 hr. ago` and `5 hours ago`, 50
  // gives `2 days ago` in both styles. The minus sign puts the time in the past.
  const write = (style: Intl.RelativeTimeFormatStyle) => {
    const format = new Intl.RelativeTimeFormat('en', { style })
    return hours < 24
      ? format.format(-hours, 'hour')
      : format.format(-Math.floor(hours / 24), 'day')
  }
  return { timePosted: write('short'), timePostedNarration: write('long') }
}
/**
 * The default for posts and comments. The feeds put `timeAgo` over it.
 */
const justNow = { timePosted: 'Just now', timePostedNarration: 'Just now' }

/**
 * The fields that posts and comments have in common and that the clear actions of the feed set
 * back.
 */
const unchanged = {
  toggleLikeStatus: PostStatus.Idle,
  deleteStatus: PostStatus.Idle,
  reportToClubOwnerStatus: PostStatus.Idle,
  reportToZentroStatus: PostStatus.Idle,
}

/**
 * Shared by posts and comments of every server, so no number comes twice. The feed relies on that:
 * it looks for an id among both kinds and remembers the viewed ones across servers.
 */
let count = 0

/**
 * `picture` holds what the post will show, while `image` stays empty until `fetchStoryImage`
 * copies it over. The details come last and win over the defaults.
 */
const post = (body: string, details: Partial<Post> = {}): Post => ({
  // Ids hold signs that mean something in an address.
  id: `story/${++count}?`,
  body,
  ...justNow,
  image: '',
  imageStatus: FetchStatus.Idle,
  picture: '',
  authorZuid: ZUID,
  hasViewed: true,
  hasLiked: false,
  totalLikes: 0,
  totalComments: 0,
  isEvent: false,
  isEventLoaded: false,
  eventPlayerZuids: [],
  eventHasCoordinates: false,
  eventXCoordinate: 0,
  eventYCoordinate: 0,
  eventZCoordinate: 0,
  commentsStatus: FetchStatus.Idle,
  setViewedStatus: PostStatus.Idle,
  ...unchanged,
  ...details,
})

/**
 * Keeps the default `hasViewed`, so the player's own post doesn't count as unread.
 */
export const newPost = (body: string, picture: string) => post(body, { picture })

const story = (author: string, body: string, details: Partial<Post> = {}) =>
  post(body, { authorZuid: zuidOf(author), ...details })

/**
 * The order matters, as an event takes its players from the front: 3 stands for MiraBuilds,
 * OakAndOtter and SaltySparrow, and 12 for the whole list.
 */
const companions = [
  ...['MiraBuilds', 'OakAndOtter', 'SaltySparrow', 'quietpickaxe', 'RowanHere', 'LanternLou'],
  ...['FernFollows', 'CouchCaptain', 'PadAndPillow', 'PassingPeter', 'HazelHums', 'BadgerBrook'],
].map(zuidOf)

/** So many of the companions took part. */
const event = (id: string, players: number, details: Partial<Post> = {}) =>
  post(id, {
    authorZuid: '',
    isEvent: true,
    eventPlayerZuids: companions.slice(0, players),
    ...details,
  })

/**
 * Spread into the details of an event. Without it the coordinates are 0 and flagged as absent.
 */
const place = (x: number, y: number, z: number) => ({
  ...{ eventHasCoordinates: true, eventXCoordinate: x, eventYCoordinate: y, eventZCoordinate: z },
})

const unread = { hasViewed: false }

/** Three pages of ten posts, of which the last has one. */
export const fullFeed = () =>
  [
    story(
      'MiraBuilds',
      'The lighthouse has a lamp! You can see it from the other side of the bay.',
      {
        ...{ ...unread, picture: pictureNamed('sailing'), totalLikes: 3, totalComments: 4 },
      },
    ),
    event('FirstWraithDefeated', 3, unread),
    story('OakAndOtter', 'Who took my boat?', { ...unread, totalComments: 1 }),
    event('NewMember', 12, unread),
    story('RowanHere', 'I have put bread into the chest by the harbour.\n\nTake what you need.', {
      ...{ totalLikes: 12, hasLiked: true },
    }),
    event('FirstDiamondFound', 1, place(10, 64, -20)),
    story('HazelHums', 'Snow! Everybody out, and bring a shovel.', {
      picture: pictureNamed('winter'),
      totalLikes: 1,
    }),
    event('DefeatWraith', 3),
    event('FirstGreatDragonDefeated', 12),
    story('TheLongestNameThatAPlayerMayHave', 'Hellooooooooooooooooooooooooooooooooooooooooooooo!'),

    story('LanternLou', 'We sit at the fire tonight.', {
      ...{ ...unread, picture: pictureNamed('campfire'), totalLikes: 5, totalComments: 2 },
    }),
    event('CookEverything', 3),
    event('FirstGreatDragonDefeated', 1),
    event('FirstEnchantment', 3),
    // The game has learnt of more than the pages have.
    event('FirstCloudHerded', 1),
    story('SomebodyWhoHasLeft', 'It was lovely here. Look after my sheep.', { totalLikes: 2 }),
    event('VantalCreated', 0),
    story('SaltySparrow', 'The tunnel goes all the way through now. Mind the lava.', {
      picture: pictureNamed('cave'),
    }),
    story('quietpickaxe', 'I need sand. A lot of sand.', { totalComments: 1 }),
    event('FirstWoodlandMansionFound', 1, place(-1024, 70, 3311)),

    story('MiraBuilds', 'Welcome to our first day!', { picture: pictureNamed('picnic') }),
  ].map((post, index) => ({ ...post, ...timeAgo(1 + index * index) }))

/**
 * Takes the owner's name and not the id. The posts are 3, 33 and 63 hours old, which reads as
 * three hours, one day and two days. Two of the three are unread.
 */
export const smallFeed = (owner: string) =>
  [
    story(owner, 'Come in, the door is open.', { ...unread, totalLikes: 1 }),
    event('NewMember', 3, unread),
    event('VantalCreated', 1),
  ].map((post, index) => ({ ...post, ...timeAgo(3 + index * 30) }))

/**
 * Needs no more of the post than its id, so `newComment` can make one for a post that it doesn't
 * have at hand.
 */
const comment = (
  { id }: Pick<VantalStory, 'id'>,
  body: string,
  details: Partial<StoryComment> = {},
): StoryComment => ({
  id: `comment/${++count}?`,
  parentId: id,
  body,
  ...justNow,
  authorZuid: ZUID,
  hasLiked: false,
  totalLikes: 0,
  ...unchanged,
  ...details,
})

export const newComment = (parentId: string, body: string) => comment({ id: parentId }, body)

/**
 * A post gets its comments from the front of this list, so `totalComments` must not go above four,
 * or the post would promise more than arrive. The index also gives the likes: the first remark has
 * none, and the fourth has three, one of them the player's.
 */
const REMARKS = [
  ['OakAndOtter', 'I want one too.'],
  ['RowanHere', 'Beautiful. I come by tomorrow.'],
  ['SomebodyWhoHasLeft', 'Is there still room for me?'],
  ['LanternLou', 'Told you so :)\nNow the next one.'],
]

/** As many as the posts say they have. */
export const commentsOn = (posts: readonly Post[]) =>
  posts.flatMap((post) =>
    REMARKS.slice(0, post.totalComments).map(([author, body], index) =>
      comment(post, body, {
        ...{ authorZuid: zuidOf(author), totalLikes: index, hasLiked: index === 3 },
        ...timeAgo(index + 1),
      }),
    ),
  )
