// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { VANTAL_ACTIONS_FACET, VANTAL_PERSISTENT_DATA_FACET } from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { useDeletion, type Deletion } from './useDeletion'

afterEach(leave)

it('deletes the marked files in their order, and takes one of them out of the story', () => {
  const deleted: string[] = []
  const story = { storyScreenshotSelectionFilePath: 'c' }
  const { Game } = gameFacets({
    [VANTAL_PERSISTENT_DATA_FACET]: story,
    [VANTAL_ACTIONS_FACET]: { deleteLocalScreenshot: (path: string) => deleted.push(path) },
  })
  let deletion!: Deletion
  function Screen() {
    deletion = useDeletion()
    return null
  }
  show(
    <Game>
      <Screen />
    </Game>,
  )
  // begin has to come first: a toggle while the marks are still null only yields an empty list, so
  // the first path would be lost.
  const mark = (...paths: string[]) => {
    deletion.begin()
    paths.forEach((path) => deletion.toggle(path))
  }
  // Marking 'b' a second time takes it out again, so 'a' alone is deleted and the story keeps 'c'.
  mark('b', 'a', 'b')
  deletion.deleteMarked()
  // splice(0) empties the recording array while returning what it held, so the last check sees
  // just the second round.
  expect([deleted.splice(0), story.storyScreenshotSelectionFilePath]).toEqual([['a'], 'c'])
  expect(deletion.isOn.get()).toBe(false)
  mark('c', 'a')
  deletion.deleteMarked()
  expect([deleted, story.storyScreenshotSelectionFilePath]).toEqual([['c', 'a'], ''])
})
