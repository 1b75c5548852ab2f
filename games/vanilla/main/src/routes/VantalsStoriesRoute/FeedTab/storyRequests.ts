import { useFacetEffect, useSharedFacet, type Facet } from '@pallix/vessa'
import { FetchStatus, PostStatus, vantalActionsFacet, type VantalStory } from '@vanilla/engine'

/** What a post asks of the game by itself, whatever story it shows. */

/** However a like has ended, the next one is let through. */
export function useClearStoryLikeStatus(vantalStory: Facet<VantalStory>): void {
  useFacetEffect(
    ({ id, toggleLikeStatus }, actions) => {
      if (toggleLikeStatus === PostStatus.Idle || toggleLikeStatus === PostStatus.InProgress) return
      actions.clearToggleLikeStatus(id)
    },
    [],
    [vantalStory, useSharedFacet(vantalActionsFacet)],
  )
}

export function useLoadStoryImage(vantalStory: Facet<VantalStory>): void {
  useFacetEffect(
    ({ id, imageStatus }, actions) => {
      if (imageStatus === FetchStatus.Idle) actions.fetchStoryImage(id)
    },
    [],
    [vantalStory, useSharedFacet(vantalActionsFacet)],
  )
}

export function useSetStoryViewed(vantalStory: Facet<VantalStory>): void {
  useFacetEffect(
    ({ id, setViewedStatus }, actions) => {
      if (setViewedStatus === PostStatus.Idle) actions.setViewed(id, '')
    },
    [],
    [vantalStory, useSharedFacet(vantalActionsFacet)],
  )
}
