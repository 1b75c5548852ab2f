// @vitest-environment jsdom
import { map } from '@pallix/gameface-hacks'
import { useSetFocusedId } from '@pallix/gamepad-visual'
import { ModalManager } from '@pallix/modal-manager'
import { leave, settle, show, spoken } from '@pallix/testing'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { createFacet, createStaticFacet, NO_VALUE, useFacetUnwrap } from '@pallix/vessa'
import {
  PackActionError,
  PackType,
  type MultiplayerWorldSettings,
  type WorldPacksData,
} from '@vanilla/engine'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { createPackActionGamepadAlias } from './packOperations'
import { getPackProblem } from './PackListItem/getPackProblem'
import { useActivateDeactivatePacks } from './useActivateDeactivatePacks'

// The clock is faked so that the tests can skip delays instead of waiting for them. Vitest runs a
// function returned from beforeEach as clean-up; void makes sure that nothing is returned.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  // Runs while the clock is still the fake one, so a timer that is cleared on the way out is
  // looked up where it was set.
  leave()
  vi.useRealTimers()
})

/**
 * Makes one pack of each letter: 'ab' gives two packs with the ids a and b. The cast hides that
 * the other lists are absent, which holds as long as the hook is asked for active resource packs
 * only.
 */
const record = (ids: string) =>
  ({ activeTexturePacks: [...ids].map((id) => ({ id })) }) as unknown as WorldPacksData

it('tells of a removal once the pack has gone, and leads on from the last one unless the player has gone on', () => {
  const worldPacks = createFacet({ initialValue: record('abcd') })
  let remove: ReturnType<typeof useActivateDeactivatePacks>['deactivatePack']
  let focus: ReturnType<typeof useSetFocusedId>
  let focused = ''
  const Item = ({ alias }: { alias: string }) => (
    <InteractivePrimitive
      gamepadAlias={alias}
      onFocusChanged={(isFocused) => {
        // Only gaining the focus is noted, so the variable keeps the last item that had it.
        if (isFocused) focused = alias
      }}
    />
  )
  // Like the page's own lists, it is drawn anew once the packs have changed.
  const List = () => {
    const packs = useFacetUnwrap(worldPacks)
    if (packs === NO_VALUE) return null
    const ids = map(packs.activeTexturePacks, ({ id }) => id)
    return ids.length === 0 ? (
      <Item alias="empty" />
    ) : (
      ids.map((id) => <Item key={id} alias={createPackActionGamepadAlias('remove', id)} />)
    )
  }
  // Hands the hook's function and the focus setter out to the test, which calls them from outside
  // the tree. They are set only once show has drawn this.
  const Tab = () => {
    focus = useSetFocusedId()
    remove = useActivateDeactivatePacks({
      packType: PackType.Resource,
      packsGamepadAliases: { active: { tabsAlias: 'tab', emptyStateMessageAlias: 'empty' } },
      worldPacks,
      multiplayerData: createStaticFacet({} as MultiplayerWorldSettings),
      onActivatePack: vi.fn(),
      onDeactivatePack: vi.fn(),
    }).deactivatePack
    return (
      <>
        <Item alias="tab" />
        <List />
      </>
    )
  }
  show(
    <ModalManager>
      <Tab />
    </ModalManager>,
  )
  // Plays the game's answer: a new list arrives, and the result tells whether a removal was spoken
  // because of it. Emptying the record first keeps an earlier narration from counting again.
  const change = (ids: string) => {
    spoken.length = 0
    worldPacks.set(record(ids))
    vi.advanceTimersByTime(500)
    settle()
    return spoken.some((text) => text.includes('removeNarration'))
  }

  remove!('c', 'active')
  // The game has refused, or still asks.
  expect(change('abc')).toBe(false)
  expect(change('ab')).toBe(true)
  // The removal of c was settled by the step before, so a vanishing now is nobody's request and
  // stays silent.
  expect(change('b')).toBe(false)
  // In both rounds the last pack goes. A focus on the tab is left alone; one on the pack's own
  // button is led to the message that replaces the list.
  for (const [place, next] of [
    ['tab', 'tab'],
    ['remove-b', 'empty'],
  ]) {
    // Brings the pack back for the second round, as the first one ended with an empty list.
    change('b')
    remove!('b', 'active')
    focus!(place)
    expect(change('')).toBe(true)
    expect(focused).toBe(next)
  }
})

it.each<[PackActionError | null, string | undefined, string | undefined]>([
  [null, undefined, undefined],
  [PackActionError.InvalidContentType, undefined, undefined],
  [PackActionError.NeedToDownloadPack, undefined, undefined],
  [PackActionError.ContentTierIncompatible, 'destructiveTint', undefined],
  [PackActionError.InvalidJSON, 'destructiveTint', undefined],
  [PackActionError.PackDependencyWarning, 'noticeTint', undefined],
  [PackActionError.VersionTooLow, 'noticeTint', 'noticeTint'],
  [PackActionError.IncompletePack, 'noticeTint', 'noticeTint'],
])('error %s marks an active pack with %s, another with %s', (error, active, available) => {
  // The optional chaining lets a missing problem and a problem without a role both count as
  // undefined.
  expect(getPackProblem(error, true)?.role).toBe(active)
  expect(getPackProblem(error, false)?.role).toBe(available)
})
