// @vitest-environment jsdom
import { gameFacets, leave, settle, show } from '@pallix/testing'
import { VANTAL_SLOTS_FACET } from '@vanilla/engine'
import { afterEach, expect, it } from 'vitest'
import { SelectSlotState, useSelectSlot } from './useSelectSlot'

afterEach(leave)

const { IDLE, SELECTING_SLOT, SLOT_SELECTED, ERROR } = SelectSlotState

/** `isSlotSelected` is still true from an earlier choice. */
function begin() {
  const log: string[] = []
  const slots = {
    isSlotSelected: true,
    didFailToActivateSlot: false,
    selectSlot: (index: number) => log.push(`select ${index}`),
    // Clears both flags, so an outcome seen after it can only come from a later `change`.
    reset() {
      log.push('reset')
      this.isSlotSelected = this.didFailToActivateSlot = false
    },
  }
  const { Game, send } = gameFacets({ [VANTAL_SLOTS_FACET]: slots })
  // Filled at render, so that the tests can call the hook's functions from outside the component.
  const selection = {} as ReturnType<typeof useSelectSlot>
  function Screen() {
    Object.assign(selection, useSelectSlot())
    return null
  }
  show(
    <Game>
      <Screen />
    </Game>,
  )
  settle()
  const change = (news: Partial<typeof slots>) =>
    send(VANTAL_SLOTS_FACET, Object.assign(slots, news))
  return { log, selection, change }
}

it('selects one slot at a time, and takes no earlier one for it', () => {
  const { log, selection, change } = begin()
  selection.select(1)
  selection.select(2)
  // Sends the flags as `reset` has left them, both false, so the state has to stay. Without that
  // reset, the initial `isSlotSelected: true` would end the selection here.
  change({})
  expect(selection.state.get()).toBe(SELECTING_SLOT)
  expect(log).toEqual(['reset', 'select 1'])
  // With both flags true success wins, because the hook looks at `isSlotSelected` first.
  change({ isSlotSelected: true, didFailToActivateSlot: true })
  expect(selection.state.get()).toBe(SLOT_SELECTED)
})

it('after a failure takes no choice until it is reset', () => {
  const { log, selection, change } = begin()
  selection.select(1)
  change({ didFailToActivateSlot: true })
  selection.select(2)
  expect(selection.state.get()).toBe(ERROR)
  selection.reset()
  expect(selection.state.get()).toBe(IDLE)
  selection.select(2)
  // The third entry comes from `selection.reset()`, the last two from the choice after it. The
  // choice made in the ERROR state has left no entry.
  expect(log).toEqual(['reset', 'select 1', 'reset', 'reset', 'select 2'])
})
