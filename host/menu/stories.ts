import {
  VANTAL_PERSISTENT_DATA_FACET,
  VantalMemberFilterOption,
  VantalMemberSortOption,
  type VantalPersistentDataFacet,
} from '@vanilla/engine'
import type { Game } from '../game'

/** The stories of hosted servers. */
export const stories = (game: Game) => ({
  begun: game.facet<VantalPersistentDataFacet>(VANTAL_PERSISTENT_DATA_FACET, {
    currentStoryId: '',
    postInProgressBody: '',
    storyScreenshotSelectionFilePath: '',
    commentInProgressBody: '',
    newPostAvailable: false,
    currentMemberFilterOption: VantalMemberFilterOption.All,
    currentMemberSortOption: VantalMemberSortOption.MostRecent,
    currentMemberSearchText: '',
  }),
})
