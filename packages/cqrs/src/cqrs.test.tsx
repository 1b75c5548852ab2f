// @vitest-environment jsdom
import { expect, it, vi } from 'vitest'
import { createFacet, NO_VALUE, render, type Facet } from '@pallix/vessa'
import { CQRSDriverProvider, generateCacheId, useCommands, useQuery, type QueryDriver } from '.'

// The last two rows hold the same parameters with their keys written in a different order and
// expect one id, so two callers cannot split the pool by key order. Undefined and null both leave
// the bare name.
it.each([
  [undefined, 'item'],
  [null, 'item'],
  [{ container: 25, index: 0 }, 'item-25-0'],
  [{ index: 0, container: 25 }, 'item-25-0'],
])('names the query of %j "%s"', (parameters, id) => {
  expect(generateCacheId('item', parameters)).toBe(id)
})

it('shares a query among those who ask alike, and fetches commands once', () => {
  // The stub returns `onCleanup` from `startSubscription`, in keeping with the contract of
  // `QueryDriver` that the end of observation empties the slot in the pool.
  const queryDriver = vi.fn<QueryDriver>((_name, _parameters, _id, onCleanup) =>
    createFacet<unknown>({ initialValue: NO_VALUE, startSubscription: () => onCleanup }),
  )
  const commandsDriver = vi.fn(() => ({ close: () => {} }))
  const seen: { query: Facet<string>; commands: object }[] = []
  const Reader = ({ index }: { index: number }) => {
    const query = useQuery<string>('item', { index })
    seen.push({ query, commands: useCommands('container') })
    return null
  }
  const draw = (indexes: number[]) =>
    render(
      <CQRSDriverProvider queryDriver={queryDriver} commandsDriver={commandsDriver}>
        {indexes.map((index, key) => (
          <Reader key={key} index={index} />
        ))}
      </CQRSDriverProvider>,
      document.body,
    )

  // Three readers ask for two different indexes, so the driver builds two facets. `seen` fills in
  // the order of this array: entries 0 and 1 are the equal queries, entry 2 the other.
  draw([1, 1, 2])
  expect(seen[1].query).toBe(seen[0].query)
  expect(seen[2].query).not.toBe(seen[0].query)
  expect(seen[2].commands).toBe(seen[0].commands)
  expect(queryDriver.mock.calls.map(([, , id]) => id)).toEqual(['item-1', 'item-2'])
  expect(commandsDriver).toHaveBeenCalledTimes(1)
})
