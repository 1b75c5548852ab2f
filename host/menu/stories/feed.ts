/*
 * Runs the feed of posts and comments for whichever server is current: it registers the two facets
 * that hold them and returns the actions that fill and change them. Most actions look up their
 * post or comment on the page, then hand `request` that item, a status field and the change to
 * make once the answer comes. Posting and deleting change the server's own lists as well as the
 * facets, so a later fetch agrees with the page. The flag, the slice and the seen ids below are
 * shared between the actions, and `forget` has to run when another server becomes current.
 */
import {
  FetchStatus,
  PostStatus,
  STORY_COMMENTS_FACET,
  VANTAL_STORIES_POSTS_FACET,
  type StoryComment,
  type StoryCommentsFacet,
  type VantalActionsFacet,
  type VantalPersistentDataFacet,
  type VantalStoriesPostsFacet,
  type VantalStory,
} from '@vanilla/engine'
import type { Game } from '../../game'
import { arriveLater, nextCalls } from '../../tasks'
import { newComment, newPost, type Post } from './posts'
import { request } from './requests'
import type { Server } from './servers'

/**
 * In milliseconds: how long a post with a picture stays in `Uploading` before it joins the feed.
 */
const UPLOAD = 600

/** Posts, and what players say to them. */
export function feed(
  game: Game,
  begun: VantalPersistentDataFacet,
  getServer: () => Server | undefined,
  getPicture: (filePath: string) => string | undefined,
) {
  // Until `fetchStories` has been answered, `getFeed` gives an empty list even for a server with
  // posts, so the counts below are zero as well.
  let hasArrived = false
  /** Everything that has arrived; the page holds a slice of it. */
  const getFeed = (): readonly Post[] => (hasArrived && getServer()?.feed) || []
  // Bounds as `Array.slice` takes them, the end not included. They outlast a fetch: `show` cuts
  // the new feed at the same places.
  let slice: [start: number, end: number] = [0, 0]
  // Ids whose `setViewed` was answered. They mark the posts only at the next `fetchStories`, so
  // the unread count stands still while the player reads.
  const seen = new Set<string>()

  const posts = game.facet<VantalStoriesPostsFacet>(VANTAL_STORIES_POSTS_FACET, {
    stories: [],
    storiesFirstPageReady: false,
    // Counts the whole feed and not the slice, as the page needs it to know how many pages there
    // are: 21 posts at a `pageLength` of 10 make three.
    get totalStories() {
      return getFeed().length
    },
    pageLength: 10,
    storiesStatus: FetchStatus.Idle,
    eventsStatus: FetchStatus.Idle,
    get unreadStoryCount() {
      return getFeed().filter(({ hasViewed }) => !hasViewed).length
    },
    // Looks at the first page alone, so an unread eleventh post doesn't count. An empty feed gives
    // true, since `every` finds nothing that fails.
    get mostRecentStoriesViewed() {
      return getFeed()
        .slice(0, this.pageLength)
        .every(({ hasViewed }) => hasViewed)
    },
    postStoryStatus: PostStatus.Idle,
  })
  // Holds the comments of several posts side by side; `parentId` tells them apart.
  const comments = game.facet<StoryCommentsFacet>(STORY_COMMENTS_FACET, {
    comments: [],
    postCommentStatus: PostStatus.Idle,
  })

  // A slice that reaches past the end is just shorter: [20, 30] of 21 posts shows one.
  const show = () => (posts.stories = getFeed().slice(...slice))
  const findStory = (id: string) => posts.stories.find((story) => story.id === id)
  /** The page can only deal with what it has been given. */
  const find = (id: string): VantalStory | StoryComment | undefined =>
    findStory(id) ?? comments.comments.find((comment) => comment.id === id)

  // A `parentId` marks a comment, its absence a post. A comment leaves both the server and the
  // page, and its post counts one less if it is on the page. When a post goes, the slice is cut
  // again, so the next one moves up into the gap.
  function remove(server: Server, id: string, parentId: string) {
    if (parentId) {
      server.comments = server.comments.filter((comment) => comment.id !== id)
      comments.comments = comments.comments.filter((comment) => comment.id !== id)
      const story = findStory(parentId)
      if (story) story.totalComments--
    } else {
      server.feed = server.feed.filter((story) => story.id !== id)
      show()
    }
  }

  /** Says how a request about a post or comment has ended, and to whom it went. */
  const report = (method: string, id: string, details: object) => {
    // The item may have left the page by now. Then there is no status to set, but the report is
    // recorded all the same.
    const item = find(id)
    if (item) request(method, item, 'reportToZentroStatus')
    game.record('report-story', { method, id, ...details })
  }

  const actions = {
    fetchStories() {
      request('fetchStories', posts, 'storiesStatus', () => {
        // Has to come before the loop and `show`, which would otherwise find an empty feed.
        hasArrived = true
        for (const story of getFeed()) if (seen.has(story.id)) story.hasViewed = true
        posts.storiesFirstPageReady = true
        show()
      })
    },
    clearStoryFeedStatus: () => void (posts.storiesStatus = FetchStatus.Idle),
    fetchEvents() {
      request('fetchEvents', posts, 'eventsStatus', () => {
        // Sets the flag for events and leaves it off for plain posts. It reads the server directly
        // and not through `getFeed`, so it may be answered before `fetchStories` is.
        for (const story of getServer()?.feed ?? []) story.isEventLoaded = story.isEvent
      })
    },
    clearEventsStatus: () => void (posts.eventsStatus = FetchStatus.Idle),
    loadStoriesSlice(start, end) {
      // Kept at once and not on arrival, so that whatever calls `show` in the meantime cuts at the
      // new bounds.
      slice = [start, end]
      // A page that takes long leaves the list empty meanwhile.
      if (nextCalls.late.has('loadStoriesSlice')) posts.stories = []
      arriveLater('loadStoriesSlice', { done: show, time: 0 })
    },

    fetchStoryImage(id) {
      const story = findStory(id)
      const picture = getFeed().find((post) => post.id === id)?.picture ?? ''
      if (story) request('fetchStoryImage', story, 'imageStatus', () => (story.image = picture))
    },
    setViewed(id) {
      const story = findStory(id)
      if (story) request('setViewed', story, 'setViewedStatus', () => seen.add(id))
    },
    toggleLike(id) {
      const item = find(id)
      if (!item) return
      request('toggleLike', item, 'toggleLikeStatus', () => {
        // The flag turns first, because the count goes by its new value: a liked post with 12
        // likes becomes one that isn't liked, with 11.
        item.hasLiked = !item.hasLiked
        item.totalLikes += item.hasLiked ? 1 : -1
      })
    },
    delete(id, parentId) {
      // Fixed when the deletion is asked for, so the answer changes that server even if the page
      // has gone on to another.
      const server = getServer()
      const item = find(id)
      if (server && item) {
        request('delete', item, 'deleteStatus', () => remove(server, id, parentId))
      }
    },
    reportToClubOwner(id) {
      const item = find(id)
      if (item) request('reportToClubOwner', item, 'reportToClubOwnerStatus')
    },
    reportFeedItemToZentro: (id, parentId, reason, comment) =>
      report('reportFeedItemToZentro', id, { parentId, reason, comment }),
    reportGamertagToZentro: (gamertag, id, parentId, reason, comment) =>
      report('reportGamertagToZentro', id, { gamertag, parentId, reason, comment }),
    ...clearing('clearToggleLikeStatus', 'toggleLikeStatus'),
    ...clearing('clearDeleteStatus', 'deleteStatus'),
    ...clearing('clearReportToClubOwnerStatus', 'reportToClubOwnerStatus'),
    ...clearing('clearReportToZentroStatus', 'reportToZentroStatus'),

    fetchStoryComments(id) {
      const arrive = () => {
        // Replaces the comments of this post and keeps those of others, so fetching twice doubles
        // nothing.
        const others = comments.comments.filter(({ parentId }) => parentId !== id)
        const own = getServer()?.comments.filter(({ parentId }) => parentId === id) ?? []
        comments.comments = [...others, ...own]
      }
      const story = findStory(id)
      // A post outside the slice has no status field to follow, but its comments arrive anyway.
      if (story) request('fetchStoryComments', story, 'commentsStatus', arrive)
      else arriveLater('fetchStoryComments', { done: arrive })
    },
    postComment() {
      const server = getServer()
      // Made before the request, so that edits to the draft while it is on its way don't change
      // what is posted.
      const comment = newComment(begun.currentStoryId, begun.commentInProgressBody)
      request('postComment', comments, 'postCommentStatus', () => {
        server?.comments.unshift(comment)
        // The server gets its comment in any case; the page shows it only if it is still at that
        // server.
        if (server === getServer()) comments.comments = [comment, ...comments.comments]
        const story = findStory(comment.parentId)
        if (story) story.totalComments++
      })
    },
    clearPostCommentStatus: () => void (comments.postCommentStatus = PostStatus.Idle),

    postStory() {
      const server = getServer()
      const filePath = begun.storyScreenshotSelectionFilePath
      // A path that leads to no picture gives a post without one, which then skips the upload.
      const story = newPost(begun.postInProgressBody, (filePath && getPicture(filePath)) || '')
      const finish = () => {
        posts.postStoryStatus = PostStatus.Success
        if (server) server.feed = [story, ...server.feed]
        show()
      }
      request('postStory', posts, 'postStoryStatus', () => {
        // Without a picture the post is finished at once. Otherwise the status goes to
        // `Uploading`, and `finish` has to set `Success` itself, as the request is over by then.
        if (!story.picture) return finish()
        posts.postStoryStatus = PostStatus.Uploading
        setTimeout(finish, UPLOAD)
      })
    },
    clearPostStoryStatus: () => void (posts.postStoryStatus = PostStatus.Idle),
  } satisfies Partial<VantalActionsFacet>

  type StatusField = keyof StoryComment & `${string}Status`
  // Makes an action under the given name that sets one status of a post or comment back to idle.
  // The cast is needed because TypeScript widens a computed key to any string, which would lose
  // the name.
  function clearing<M extends string>(method: M, field: StatusField) {
    return {
      [method](id: string) {
        const item = find(id)
        if (item) item[field] = PostStatus.Idle
      },
    } as Record<M, (id: string) => void>
  }

  return {
    actions,
    /** Nothing of another server's stories stays. */
    forget() {
      // `seen` can stay: one counter numbers the posts of all servers, so an id from here matches
      // no post elsewhere.
      hasArrived = false
      posts.stories = []
      posts.storiesFirstPageReady = false
      comments.comments = []
    },
  }
}
