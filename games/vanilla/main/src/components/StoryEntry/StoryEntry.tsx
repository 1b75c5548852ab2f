/*
 * Renders a post, a comment or an event through `VantalStoryFeed`, together with the modals of its
 * menu. `StoryEntry` keeps `entry`, `type`, `isEvent` and `deleteEntry` for the hooks and passes
 * the remaining props on to the feed. `useName` and `useLikes` map the entry's facet, so name,
 * counts and narration follow the record as it changes.
 */
import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetWrap,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { PostStatus, vantalActionsFacet, vantalStoriesPlayersFacet } from '@vanilla/engine'
import { useRef } from 'react'
import { PostType } from '../../helper/paths'
import { findVantalStoriesPlayer } from '../../helper/vantalEventHelper'
import { VantalStoryFeed, type VantalStoryFeedProps } from '../VantalStoryFeed'
import type { Entry } from './entry'
import { useEntryOptions, type EntryOptions } from './useEntryOptions'

export interface StoryEntryProps
  extends
    EntryOptions,
    Pick<VantalStoryFeedProps, 'index' | 'content' | 'totalComments' | 'openCommentsCallback'> {}

/**
 * Rests on the id alone, so an entry keeps its key while its likes and statuses change.
 */
export const entryKey = ({ id }: Pick<Entry, 'id'>) => id

/** A post or a comment, which players like, and do something about in its menu. */
export function StoryEntry({ isEvent, deleteEntry, ...props }: StoryEntryProps) {
  const { entry, type, ...frame } = props
  const { openOptions, modals } = useEntryOptions({ entry, type, isEvent, deleteEntry })
  const likes = useLikes(entry, type)
  const name = useName(entry, isEvent)
  return (
    <>
      <VantalStoryFeed {...frame} {...likes} name={name} openOptionsCallback={openOptions} />
      {modals}
    </>
  )
}

/** The author, or what stands above an event. */
function useName(entry: EntryOptions['entry'], isEvent: FacetProp<boolean> = false) {
  const { t } = useLocalization('VantalsStories.feedEvent')
  return useFacetMap(
    ({ authorZuid }, { players }, isEvent) =>
      isEvent ? t('.title') : findVantalStoriesPlayer(players, authorZuid).gamerTag,
    [t],
    [entry, useSharedFacet(vantalStoriesPlayersFacet), useFacetWrap(isEvent)],
  )
}

function useLikes(entry: EntryOptions['entry'], type: PostType) {
  const { t } = useLocalization('VantalsStories.feedPost')
  // One like takes `.totalLike`; 0 and 2 both take `.totalLikes`.
  const totalLikes = useFacetMap(
    ({ totalLikes }) => t(totalLikes === 1 ? '.totalLike' : '.totalLikes', [String(totalLikes)]),
    [t],
    [entry],
  )
  const hasLiked = useFacetMap(({ hasLiked }) => hasLiked, [], [entry])
  // `totalLikes` is the translated text here, not the number. A comment's narration speaks it,
  // while a post's says whether a press likes or unlikes.
  const likedNarration = useFacetMap(
    (hasLiked, totalLikes) =>
      type === PostType.Comment
        ? joinNarration(
            t('.like'),
            t('.commentButtonEnumeration', ['1']),
            t('.likeStoryComment', [totalLikes]),
          )
        : joinNarration(
            t('.like'),
            t('.buttonEnumeration', ['1']),
            t(hasLiked ? '.unlikeHint' : '.likeHint'),
          ),
    [t, type],
    [hasLiked, totalLikes],
  )
  // Holds the `hasLiked` that the effect below saw last, which can lag behind the record. It is a
  // ref, so updating it causes no render.
  const shownHasLiked = useRef(false)
  useFacetEffect((hasLiked) => void (shownHasLiked.current = hasLiked), [], [hasLiked])
  // For a comment whose like has just succeeded, the record has `hasLiked` true while the ref is
  // still false, so a press is dropped. Once the effect has run both are true, and the next press
  // goes through.
  const toggleLikeCallback = useFacetCallback(
    (actions, { id, parentId = '', toggleLikeStatus, hasLiked }) =>
      () => {
        // The record tells of the end of a like before the player can see it. A post's status is
        // cleared once they can, a comment's never.
        const isFree =
          type === PostType.Comment
            ? toggleLikeStatus !== PostStatus.InProgress && hasLiked === shownHasLiked.current
            : toggleLikeStatus === PostStatus.Idle
        // Presses that come too early are dropped, not queued, so two quick ones don't like and
        // unlike in turn.
        if (isFree) actions.toggleLike(id, parentId)
      },
    [type],
    [useSharedFacet(vantalActionsFacet), entry],
  )
  // With no likes the feed is told to hide the count, so the text for 0 need not be seen.
  const hideLikes: Facet<boolean> = useFacetMap(({ totalLikes }) => totalLikes === 0, [], [entry])
  return { totalLikes, hasLiked, hideLikes, likedNarration, toggleLikeCallback }
}
