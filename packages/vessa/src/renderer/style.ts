import { isFacet, NO_VALUE, type FacetProp } from '../core/facet'
import { release, type ElementContainer } from './container'

export type StyleRecord = Record<string, FacetProp<string | number | null | undefined>>
/** The element's style object, written by key. */
type Style = Record<string, string | number | null | undefined>

/**
 * Writes the keys whose value is not the one of the record before, so that a record built anew on
 * each render costs only the comparisons. A key that is missing leaves its last value behind.
 */
export function updateStyle(
  record: ElementContainer,
  before: StyleRecord | undefined,
  now: StyleRecord | undefined,
) {
  for (const key in before) {
    if (before[key] !== now?.[key]) release(record.styleBindings, key)
  }
  const style = (record.element as HTMLElement).style as unknown as Style
  for (const key in now) {
    if (now[key] !== before?.[key]) bindKey(record, style, key, now[key])
  }
}

function bindKey(record: ElementContainer, style: Style, key: string, value: StyleRecord['']) {
  if (!isFacet(value)) {
    style[key] = value
    return
  }
  record.styleBindings ??= {}
  record.styleBindings[key] = value.observe((next) => {
    if ((next as unknown) !== NO_VALUE) style[key] = next
  })
}
