import { useLocalization } from '@pallix/localization'
import { joinNarration } from '@pallix/narrator'
import { useFacetCallback, useFacetMap, useSharedFacet, type Facet } from '@pallix/vessa'
import { PostStatus, vantalActionsFacet } from '@vanilla/engine'
import { PostType } from '../../helper/paths'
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
  return (
    <>
      <VantalStoryFeed {...frame} {...likes} openOptionsCallback={openOptions} />
      {modals}
    </>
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
