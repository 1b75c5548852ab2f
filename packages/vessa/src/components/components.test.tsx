// @vitest-environment jsdom
import type { ReactNode } from 'react'
import { useEffect } from 'react'
import { afterEach, describe, expect, it } from 'vitest'
import { createFacet } from '../core/createFacet'
import { shallowObjectEqualityCheck, strictEqualityCheck } from '../core/equalityChecks'
import type { Facet } from '../core/facet'
import { NO_VALUE } from '../core/facet'
import { useFacetMap } from '../hooks/useFacetMap'
import { render } from '../renderer'
import { Unwrap } from '../Unwrap'
import { KeyedMap } from './KeyedMap'
import { Map } from './Map'
import { Mount } from './Mount'
import { With } from './With'

/**
 * Also takes `NO_VALUE`, so that a test can begin before there is a value, while `T` remains the
 * type of the real ones.
 */
const cell = <T,>(initialValue: T | typeof NO_VALUE) => createFacet<T>({ initialValue })

let unmount = () => {}
afterEach(() => unmount())

/**
 * Returns a function and not the text, so that a test can read the page again after each change.
 */
function show(node: ReactNode) {
  const root = document.createElement('div')
  unmount = render(node, root)
  return () => root.textContent
}

describe('Map', () => {
  // Without a check `Map` uses `PlainElement`, with one `CheckedElement`; both must behave alike
  // here.
  it.each([undefined, strictEqualityCheck])('keeps its children by position', (check) => {
    const list = cell<string[] | null>(NO_VALUE)
    const mounted: number[] = []
    const elements: Facet<string>[] = []
    let renders = 0
    const Item = ({ text, index }: { text: Facet<string>; index: number }) => {
      renders++
      // Kept outside the component, so that the facet can still be read once its child is gone.
      elements[index] = text
      useEffect(() => void mounted.push(index), [index])
      return <fast-text text={text} />
    }
    const text = show(
      <Map array={list} equalityCheck={check}>
        {(element, index) => <Item text={element} index={index} />}
      </Map>,
    )
    expect(text()).toBe('')
    list.set(['a', 'b', 'c'])
    expect(text()).toBe('abc')
    list.set(['c', 'b', 'a'])
    expect(text()).toBe('cba')
    // Reversing leaves the length at 3, so the new text came through the facets and each child has
    // rendered just once.
    expect(renders).toBe(3)
    list.set(['x', 'y'])
    expect(text()).toBe('xy')
    // The list now has two elements, so index 2 is past its end and the facet has no value, rather
    // than keeping "c".
    expect(elements[2].get()).toBe(NO_VALUE)
    expect(renders).toBe(3)
    list.set(null)
    expect(text()).toBe('')
    // One entry for each position: a child mounted anew on the way would have added its index
    // again.
    expect(mounted).toEqual([0, 1, 2])
  })

  it('with a check tells a child only of its own element', () => {
    const list = cell(['a', 'b'])
    const told: string[] = []
    const Item = ({ element }: { element: Facet<string> }) => {
      useEffect(() => element.observe((value) => told.push(value)), [element])
      return null
    }
    show(
      <Map array={list} equalityCheck={strictEqualityCheck}>
        {(element) => <Item element={element} />}
      </Map>,
    )
    // Any further render runs the effects that still wait.
    list.set(['a', 'b', 'c'])
    // Forgets what was told while subscribing. The array is emptied in place because the
    // children's observers push into this one.
    told.length = 0
    list.set(['a', 'x', 'c'])
    // The third child may subscribe late and be told "c", which is left out. Of the others only
    // the second has changed, so "a" must not be told again.
    expect(told.filter((value) => value !== 'c')).toEqual(['x'])
  })
})

describe('KeyedMap', () => {
  const keyOf = ({ id }: { id: string }) => id
  // Makes new objects on each call, so a child can stay with its element only by the key, not by
  // identity.
  const records = (ids: string) => Array.from(ids, (id) => ({ id }))

  it.each([undefined, shallowObjectEqualityCheck])('moves each child with its element', (check) => {
    const list = cell<ArrayLike<{ id: string }> | null>(NO_VALUE)
    const root = document.createElement('div')
    let renders = 0
    const Item = ({ element, index }: { element: Facet<{ id: string }>; index: Facet<number> }) => {
      renders++
      // A component that draws by the value has it from the start.
      expect(element.get()).not.toBe(NO_VALUE)
      return (
        <p>
          <fast-text text={useFacetMap(({ id }) => id, [], [element])} />
          <fast-text text={useFacetMap(String, [], [index])} />
        </p>
      )
    }
    unmount = render(
      <KeyedMap array={list} keyOf={keyOf} equalityCheck={check}>
        {(element, index) => <Item element={element} index={index} />}
      </KeyedMap>,
      root,
    )
    const shown = () => Array.from(root.children)
    expect(shown()).toEqual([])
    list.set(records('abc'))
    const [a, b, c] = shown()
    expect(renders).toBe(3)
    // Spreading an array copies its elements but not its length, which is therefore added by hand.
    // The result has no array methods, like a list of the game's.
    list.set({ ...records('cxab'), length: 4 })
    const x = shown()[1]
    expect(shown()).toEqual([c, x, a, b])
    // Each digit is the place of the letter before it: "c" went from 2 to 0 and "a" from 0 to 2,
    // told through the index facet.
    expect(root.textContent).toBe('c0x1a2b3')
    list.set(records('bc'))
    expect(shown()).toEqual([b, c])
    expect(root.textContent).toBe('b0c1')
    // Three renders for "abc" and one for "x"; moving and removing added none.
    expect(renders).toBe(4)
    // Both elements have the key "b". The second becomes "b+", so that React gets distinct keys
    // and both are shown.
    list.set(records('bb'))
    expect(root.textContent).toBe('b0b1')
    list.set(null)
    expect(shown()).toEqual([])
  })
})

describe('Mount', () => {
  // Without a condition only `true` itself mounts, so 1 does not, though it is truthy. A condition
  // of `false` counts as given and mounts for `false`.
  it.each([
    [true, undefined, true],
    [false, undefined, false],
    [false, false, true],
    [1, undefined, false],
    ['tab', 'tab', true],
    [NO_VALUE, undefined, false],
  ])('for the value %s and the condition %s: %s', (value, condition, isMounted) => {
    const expected = isMounted ? 'shown' : ''
    const facet = cell<unknown>(value)
    const node = (when: unknown) => (
      <Mount when={when} condition={condition}>
        shown
      </Mount>
    )
    // The same value must give the same result in a facet and plain.
    expect(show(node(facet))()).toBe(expected)
    expect(show(node(value))()).toBe(expected)
  })

  it('follows the facet', () => {
    const facet = cell(false)
    const text = show(<Mount when={facet}>shown</Mount>)
    facet.set(true)
    expect(text()).toBe('shown')
    facet.set(false)
    expect(text()).toBe('')
  })
})

it('With mounts while there is a value, and hands on each one without rendering', () => {
  const data = cell<{ name: string } | null>(NO_VALUE)
  let renders = 0
  const told: unknown[] = []
  const Name = ({ owner }: { owner: Facet<{ name: string }> }) => {
    renders++
    // Stays longer than the component, as an animation out would.
    if (renders === 1) owner.observe((value) => told.push(value))
    return <Unwrap data={owner}>{({ name }) => name}</Unwrap>
  }
  const text = show(<With data={data}>{(owner) => <Name owner={owner} />}</With>)
  expect(text()).toBe('')
  data.set({ name: 'Ada' })
  data.set({ name: 'Bo' })
  expect(text()).toBe('Bo')
  // From Ada to Bo a value is present throughout, so `With` does not render again; only `Unwrap`
  // inside does.
  expect(renders).toBe(1)
  data.set(null)
  expect(text()).toBe('')
  // The observer is still subscribed when null arrives, but null becomes `NO_VALUE` in its facet,
  // so the last thing it was told is Bo.
  expect(told.pop()).toEqual({ name: 'Bo' })
})

it('Unwrap calls its children for values only', () => {
  const facet = cell<number>(NO_VALUE)
  const values: number[] = []
  const children = (value: number) => {
    values.push(value)
    return value
  }
  const text = show(<Unwrap data={facet}>{children}</Unwrap>)
  facet.set(1)
  // Setting an equal value must not call the children again, hence one 1 in the list below.
  facet.set(1)
  facet.set(2)
  expect(text()).toBe('2')
  expect(values).toEqual([1, 2])
  expect(show(<Unwrap data={3}>{children}</Unwrap>)()).toBe('3')
})
