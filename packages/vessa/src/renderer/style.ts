import { isFacet, NO_VALUE, type Cleanup, type FacetProp } from '../core/facet'

export type StyleRecord = Record<string, FacetProp<string | number | null | undefined>>
/** The element's style object, written by key. */
type Style = Record<string, string | number | null | undefined>
type Unsubscribers = Map<string, Cleanup>

/**
 * Writes the keys whose value is not the one of the record before, so that a record built anew on
 * each render costs only the comparisons. A key that is missing leaves its last value behind.
 */
export function updateStyle(
  style: CSSStyleDeclaration,
  unsubscribers: Unsubscribers,
  before: StyleRecord | undefined,
  now: StyleRecord | undefined,
) {
  for (const key in before) {
    if (isFacet(before[key]) && before[key] !== now?.[key]) release(unsubscribers, key)
  }
  for (const key in now) {
    if (now[key] !== before?.[key]) {
      bindKey(style as unknown as Style, unsubscribers, key, now[key])
    }
  }
}

function bindKey(style: Style, unsubscribers: Unsubscribers, key: string, value: StyleRecord['']) {
  if (!isFacet(value)) {
    style[key] = value
    return
  }
  const unsubscribe = value.observe((next) => {
    if ((next as unknown) !== NO_VALUE) style[key] = next
  })
  unsubscribers.set(key, unsubscribe)
}

function release(unsubscribers: Unsubscribers, key: string) {
  const unsubscribe = unsubscribers.get(key)
  unsubscribers.delete(key)
  unsubscribe?.()
}
