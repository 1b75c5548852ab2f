import {
  useFacetCallback,
  useFacetMap,
  useFacetState,
  useSharedFacet,
  type Facet,
} from '@pallix/vessa'
import { vantalActionsFacet, vantalPersistentDataFacet } from '@vanilla/engine'
import { useCallback } from 'react'

/** Files in the order in which they were marked. Two can hold the same picture. */
export type Marks = readonly string[]

export interface Deletion {
  isOn: Facet<boolean>
  /** Null while the player is choosing a picture instead. */
  marks: Facet<Marks | null>
  count: Facet<number>
  /** Files that the game may still list. */
  deleted: Facet<Marks>
  begin: () => void
  end: () => void
  toggle: (filePath: string) => void
  deleteMarked: () => void
}

/** The screen's other mode, in which a press marks a screenshot for deletion. */
export function useDeletion(): Deletion {
  const [marks, setMarks] = useFacetState<Marks | null>(null)
  const [deleted, setDeleted] = useFacetState<Marks>([])
  const toggle = useCallback(
    (filePath: string) =>
      setMarks((marks) => {
        const others = (marks ?? []).filter((marked) => marked !== filePath)
        return others.length === marks?.length ? [...others, filePath] : others
      }),
    [setMarks],
  )
  const end = useCallback(() => setMarks(null), [setMarks])
  const deleteMarked = useFacetCallback(
    (actions, story, marks) => () => {
      end()
      setDeleted((deleted) => [...deleted, ...(marks ?? [])])
      console.log('Attempting to delete', marks?.length, 'screenshots')
      for (const filePath of marks ?? []) {
        actions.deleteLocalScreenshot(filePath)
        if (story.storyScreenshotSelectionFilePath === filePath) {
          story.storyScreenshotSelectionFilePath = ''
        }
      }
    },
    [end, setDeleted],
    [useSharedFacet(vantalActionsFacet), useSharedFacet(vantalPersistentDataFacet), marks],
  )
  return {
    isOn: useFacetMap((marks) => marks !== null, [], [marks]),
    marks,
    count: useFacetMap((marks) => marks?.length ?? 0, [], [marks]),
    deleted,
    begin: useCallback(() => setMarks([]), [setMarks]),
    end,
    toggle,
    deleteMarked,
  }
}
