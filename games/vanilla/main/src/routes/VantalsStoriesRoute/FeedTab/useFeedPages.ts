/*
 * Holds the number of the current page and asks the game for the matching slice of stories. Pages
 * count from 1, slices from 0. The pagination, a deletion that empties its page and a new post by
 * the player all turn pages through changePage; only the very first slice is requested apart from
 * it, without marking stories or moving the focus.
 */
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { useRouteIsActive } from '@pallix/router'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetMap,
  useFacetState,
  useSharedFacet,
} from '@pallix/vessa'
import {
  setVantalStoriesPostsAsViewed,
  vantalActionsFacet,
  vantalPersistentDataFacet,
  vantalStoriesPostsFacet,
} from '@vanilla/engine'
import { useRef } from 'react'

/** The like button of the page's first post. */
export const FIRST_POST = 'story-entry-like-0'

/** Which part of the feed is shown: at first, and when the player has posted, the newest stories. */
export function useFeedPages() {
  const setFocusedId = useSetFocusedId()
  const scrollerRef = useRef<HTMLElement>(null)
  const postsFacet = useSharedFacet(vantalStoriesPostsFacet)
  const actionsFacet = useSharedFacet(vantalActionsFacet)
  const [currentPage, setCurrentPage] = useFacetState(1)

  const changePage = useFacetCallback(
    (actions, { stories, pageLength }) =>
      (page: number) => {
        // Comes first, while the posts are still those of the page being left. With 10 to a page,
        // page 3 then asks for the slice from 20 to 30.
        setVantalStoriesPostsAsViewed(stories)
        setCurrentPage(page)
        actions.loadStoriesSlice((page - 1) * pageLength, page * pageLength)
        if (scrollerRef.current) scrollerRef.current.scrollTop = 0
        setFocusedId(FIRST_POST)
      },
    [setCurrentPage, setFocusedId],
    [actionsFacet, postsFacet],
  )

  // The effect below runs again when the posts change, and without this flag would load the first
  // slice each time.
  const hasBegun = useRef(false)
  useFacetEffect(
    (actions, { pageLength }) => {
      if (hasBegun.current) return
      hasBegun.current = true
      actions.loadStoriesSlice(0, pageLength)
    },
    [],
    [actionsFacet, postsFacet],
  )
  useFacetEffect(
    // It can turn the page only once the posts are there.
    (begun, isActive, _posts, _actions) => {
      if (!begun.newPostAvailable || !isActive) return
      // Cleared before the page turns, or the next change of the posts would lead back to page 1
      // again.
      begun.newPostAvailable = false
      changePage(1)
    },
    [changePage],
    [useSharedFacet(vantalPersistentDataFacet), useRouteIsActive(), postsFacet, actionsFacet],
  )

  const totalPages = useFacetMap(
    ({ totalStories, pageLength }) => Math.ceil(totalStories / pageLength),
    [],
    [postsFacet],
  )
  // An empty page is loading only if stories belong on it. On page 3 with 10 to a page, a total of
  // 21 means loading (20 < 21), but a total of 20 doesn't.
  const isLoading = useFacetMap(
    ({ storiesFirstPageReady, stories, totalStories, pageLength }, page) =>
      !storiesFirstPageReady || (stories.length === 0 && (page - 1) * pageLength < totalStories),
    [],
    [postsFacet, currentPage],
  )
  return { currentPage, totalPages, changePage, isLoading, scrollerRef }
}
