import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import {
  useFacetCallback,
  useFacetMap,
  useFacetWrap,
  useSharedFacet,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { PostStatus, vantalActionsFacet, vantalStoriesPlayersFacet } from '@vanilla/engine'
import { PostType } from '../../helper/paths'
import { findVantalStoriesPlayer } from '../../helper/vantalEventHelper'
import { VantalStoryFeed, type VantalStoryFeedProps } from '../VantalStoryFeed'
import type { Entry } from './entry'
import { useEntryOptions, type EntryOptions } from './useEntryOptions'

export interface StoryEntryProps
  extends
    EntryOptions,
    Pick<VantalStoryFeedProps, 'index' | 'content' | 'totalComments' | 'openCommentsCallback'> {}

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
  const totalLikes = useFacetMap(
    ({ totalLikes }) => t(totalLikes === 1 ? '.totalLike' : '.totalLikes', [String(totalLikes)]),
    [t],
    [entry],
  )
  const hasLiked = useFacetMap(({ hasLiked }) => hasLiked, [], [entry])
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
  const toggleLikeCallback = useFacetCallback(
    (actions, { id, parentId = '', toggleLikeStatus }) =>
      () => {
        if (toggleLikeStatus !== PostStatus.InProgress) actions.toggleLike(id, parentId)
      },
    [],
    [useSharedFacet(vantalActionsFacet), entry],
  )
  const hideLikes: Facet<boolean> = useFacetMap(({ totalLikes }) => totalLikes === 0, [], [entry])
  return { totalLikes, hasLiked, hideLikes, likedNarration, toggleLikeCallback }
}
