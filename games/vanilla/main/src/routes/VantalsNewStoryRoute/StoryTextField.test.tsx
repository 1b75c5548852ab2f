// @vitest-environment jsdom
import { gameFacets, leave, show } from '@pallix/testing'
import { createStaticFacet } from '@pallix/vessa'
import { VANTAL_PERSISTENT_DATA_FACET } from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { StoryTextField } from './StoryTextField'

afterEach(leave)

const ENTER = 13
const LETTER = 65

// dispatchEvent returns false when a listener has cancelled the event, so false here means that
// the key was refused. Nine lines may still grow to ten.
it.each([
  [9, ENTER, true],
  [10, ENTER, false],
  [10, LETTER, true],
])('a story of %i lines takes the key %i: %s', (lines, keyCode, isTaken) => {
  // A text of n lines has n - 1 breaks, so ten lines are nine line feeds.
  const { Game } = gameFacets({
    [VANTAL_PERSISTENT_DATA_FACET]: { postInProgressBody: '\n'.repeat(lines - 1) },
  })
  const page = show(
    <Game>
      <StoryTextField disabled={createStaticFacet(false)} />
    </Game>,
  )
  // Without cancelable, preventDefault would have no effect and each case would come out true.
  const event = new KeyboardEvent('keydown', { keyCode, cancelable: true, bubbles: true })
  expect(page.querySelector('textarea')!.dispatchEvent(event)).toBe(isTaken)
})
