// @vitest-environment jsdom
import { map } from '@pallix/gameface-hacks'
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

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

const record = (ids: string) =>
  ({ activeTexturePacks: [...ids].map((id) => ({ id })) }) as unknown as WorldPacksData

it('follows a removal once the pack has gone, and no other change of the list', () => {
  const worldPacks = createFacet({ initialValue: record('abcd') })
  let remove: ReturnType<typeof useActivateDeactivatePacks>['deactivatePack']
  let focused = ''
  const Item = ({ alias }: { alias: string }) => (
    <InteractivePrimitive
      gamepadAlias={alias}
      onFocusChanged={(isFocused) => {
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
  const Tab = () => {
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
  const change = (ids: string) => {
    spoken.length = 0
    worldPacks.set(record(ids))
    vi.advanceTimersByTime(500)
    settle()
    return [focused, spoken.some((text) => text.includes('removeNarration'))]
  }

  remove!('c', 2, 'active')
  // The game has refused, or still asks.
  expect(change('abc')).toEqual(['tab', false])
  // More than the one pack has gone from the end.
  expect(change('ab')).toEqual(['remove-b', true])
  expect(change('bc')).toEqual(['remove-b', false])
  remove!('b', 0, 'active')
  expect(change('c')).toEqual(['remove-c', true])
  remove!('c', 0, 'active')
  expect(change('')).toEqual(['empty', true])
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
  expect(getPackProblem(error, true)?.role).toBe(active)
  expect(getPackProblem(error, false)?.role).toBe(available)
})
