/*
 * Gives the grid its items and the handler for a press, both of which follow the deletion marks.
 * The game's list is first rid of files that were already deleted here, and each entry that
 * remains is then paired with its selection state. Null marks mean that a press stores the path
 * with the story and goes back; a list means that it toggles a mark and stays.
 */
import { filter } from '@pallix/gameface-hacks'
import { useRouterAPI } from '@pallix/router'
import { useFacetCallback, useFacetMap, useFacetMemo, useSharedFacet } from '@pallix/vessa'
import {
  localScreenshotsFacet,
  vantalPersistentDataFacet,
  type LocalScreenshot,
} from '@vanilla/engine'
import type { Deletion } from './useDeletion'

/** A screenshot as the grid shows it. */
export interface ScreenshotItem {
  localScreenshot: LocalScreenshot
  /** Chosen for the story or, where screenshots are being deleted, marked. */
  isSelected: boolean
  hasCheckbox: boolean
}

/** The screenshots on offer, and what a press on one of them does. */
export function useScreenshots({ marks, deleted, toggle }: Deletion) {
  const { goBack } = useRouterAPI()
  const story = useSharedFacet(vantalPersistentDataFacet)
  const offered = useFacetMap(
    ({ localScreenshots }, deleted) =>
      filter(localScreenshots, ({ filePath }) => filePath !== '' && !deleted.includes(filePath)),
    [],
    [useSharedFacet(localScreenshotsFacet), deleted],
  )
  const screenshots = useFacetMemo(
    (offered, { storyScreenshotSelectionFilePath: chosen }, marks): ScreenshotItem[] =>
      offered.map((localScreenshot) => ({
        localScreenshot,
        isSelected: marks
          ? marks.includes(localScreenshot.filePath)
          : localScreenshot.filePath === chosen,
        hasCheckbox: marks !== null,
      })),
    [],
    [offered, story, marks],
  )
  const press = useFacetCallback(
    (story, marks) => (filePath: string) => {
      // An empty list is truthy, so deletion mode holds from begin onwards, before anything is
      // marked.
      if (marks) return toggle(filePath)
      story.storyScreenshotSelectionFilePath = filePath
      goBack()
    },
    [toggle, goBack],
    [story, marks],
  )
  return { screenshots, press }
}
