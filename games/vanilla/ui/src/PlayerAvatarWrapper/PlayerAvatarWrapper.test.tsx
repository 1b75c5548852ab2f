// @vitest-environment jsdom
import { leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { PlayerAvatarWrapper } from '.'

afterEach(leave)

it('shows four players at most and counts the others', () => {
  // The facets change after mounting, so one mounted wrapper goes through all the cases, including
  // the switch from no pictures to some.
  const visiblePlayers = createFacet<{ img: string }[]>({ initialValue: [] })
  const totalAmountOfPlayers = createFacet({ initialValue: 0 })
  const root = show(
    <PlayerAvatarWrapper {...{ visiblePlayers, totalAmountOfPlayers }} full={false} />,
  )
  // Each pair is the number of pictures given and the total number of players. With 6 of each,
  // four faces are drawn and the other two become +2.
  const shown = [
    [0, 0],
    [0, 3],
    [4, 4],
    [4, 7],
    [2, 7],
    [6, 6],
  ].map(([pictures, total]) => {
    // The face prefix is what the selector below counts.
    visiblePlayers.set(Array.from({ length: pictures }, (_, index) => ({ img: `face${index}` })))
    totalAmountOfPlayers.set(total)
    return `${root.querySelectorAll('[src^=face]').length} faces, ${root.textContent}`
  })
  expect(shown).toEqual([
    '0 faces, ',
    '0 faces, 3',
    '4 faces, ',
    '4 faces, +3',
    '2 faces, +3',
    '4 faces, +2',
  ])
})
