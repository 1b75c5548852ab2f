// @vitest-environment jsdom
import { render } from '@pallix/vessa'
import { expect, it } from 'vitest'
import {
  SafeZoneProvider,
  SplitScreenDirection,
  SplitScreenProvider,
  useSafeZone,
  type SafeZone,
} from '.'

/**
 * Each row gives the number of players, the split direction, the position of the view and the
 * margins expected for it.
 */
const { HORIZONTAL, VERTICAL } = SplitScreenDirection

// Margins of 20 and 10, with the picture moved 5 to the right and 2 up.
const top = 8
/**
 * The vertical shift is -2, so the top margin is 10 - 2 = 8 and the bottom one 10 + 2 = 12.
 * Likewise, the left is 20 + 5 = 25 and the right 20 - 5 = 15.
 */
const bottom = 12
const left = 25
const right = 15

it.each([
  [1, HORIZONTAL, 0, { top, bottom, left, right }],
  [2, HORIZONTAL, 0, { top, bottom: 0, left, right }],
  [2, HORIZONTAL, 1, { top: 0, bottom, left, right }],
  [2, VERTICAL, 0, { top, bottom, left, right: 0 }],
  [2, VERTICAL, 1, { top, bottom, left: 0, right }],
  [3, HORIZONTAL, 2, { top: 0, bottom, left, right: 0 }],
  [3, VERTICAL, 3, { top: 0, bottom: 0, left: 0, right: 0 }],
  [4, VERTICAL, 3, { top: 0, bottom, left: 0, right }],
  [5, VERTICAL, 4, { top, bottom, left, right }],
])('%i players, direction %i, screen %i', (numActivePlayers, direction, position, expected) => {
  // Filled in while the probe renders, so it can be read once render has returned.
  let safeZone: SafeZone | undefined
  function Probe() {
    safeZone = useSafeZone()
    return null
  }
  render(
    <SplitScreenProvider {...{ numActivePlayers, direction, position }}>
      <SafeZoneProvider safeAreaX={20} safeAreaY={10} screenPositionX={5} screenPositionY={-2}>
        <Probe />
      </SafeZoneProvider>
    </SplitScreenProvider>,
    document.createElement('div'),
  )
  expect(safeZone).toEqual(expected)
})
