/*
 * Pins down the types that callers get from the package's entry point when they leave inference to
 * the compiler. Each call is written as a user would write it, and a result that is inferred
 * differently becomes a compile error.
 */
import { expectTypeOf } from 'vitest'
import type { Facet, NoValue, SharedFacet, WritableFacet } from '.'
import {
  Map,
  Mount,
  NO_VALUE,
  sharedDynamicSelector,
  sharedSelector,
  strictShallowObjectEqualityCheck,
  useFacetCallback,
  useFacetMap,
  useFacetRef,
  useFacetState,
  With,
} from '.'

interface World {
  name: string
  size: number
}

/** Only the compiler checks this, nobody runs it: what people write must need no type of its own. */
export function Examples(
  count: Facet<number>,
  name: Facet<string>,
  worlds: SharedFacet<{ list: World[] }>,
  list: Facet<World[]>,
) {
  // A facet of a narrower type must fit where a wider one is asked for.
  expectTypeOf(count).toExtend<Facet<number | string>>()

  // `NO_VALUE` in a selector's result drops out of the facet's type.
  expectTypeOf(useFacetMap((x, y) => (x > 1 ? y : NO_VALUE), [], [count, name])).toEqualTypeOf<
    Facet<string>
  >()
  expectTypeOf(
    useFacetMap(
      (x, y): World => ({ name: y, size: x }),
      [],
      [count, name],
      strictShallowObjectEqualityCheck,
    ),
  ).toEqualTypeOf<Facet<World>>()

  const press = useFacetCallback((x) => (by: number) => x + by, [], [count])
  expectTypeOf(press).toEqualTypeOf<(by: number) => number | NoValue>()
  // The fourth argument stands in while a facet has no value, so `NoValue` leaves the return type
  // that `press` above still has.
  const pressOrFalse = useFacetCallback((x) => (by: number) => x > by, [], [count], false)
  expectTypeOf(pressOrFalse).toEqualTypeOf<(by: number) => boolean>()
  expectTypeOf(useFacetRef(count, 0).current).toEqualTypeOf<number>()

  const [isOpen, setIsOpen] = useFacetState(false)
  expectTypeOf(isOpen).toEqualTypeOf<WritableFacet<boolean>>()
  setIsOpen((held) => !held)

  const first = sharedSelector((value) => value.list[0], [worlds])
  expectTypeOf(first).toEqualTypeOf<SharedFacet<World>>()
  // `find` may come back empty, and unlike `NO_VALUE` its `undefined` stays in the type.
  const byName = sharedDynamicSelector((wanted: string) => [
    (value) => value.list.find((world) => world.name === wanted),
    [worlds],
  ])
  expectTypeOf(byName('')).toEqualTypeOf<SharedFacet<World | undefined>>()

  return (
    <Mount when={isOpen} condition={false}>
      <Map array={list}>
        {(world) => {
          expectTypeOf(world).toEqualTypeOf<Facet<World>>()
          return null
        }}
      </Map>
      <With data={byName('')(() => () => {})}>
        {(world) => {
          // The data may be `undefined`, but the child receives a facet without it and needs no
          // check.
          expectTypeOf(world).toEqualTypeOf<Facet<World>>()
          return null
        }}
      </With>
    </Mount>
  )
}
