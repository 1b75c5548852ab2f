import { isFacet, type FacetProp } from '@pallix/vessa'

/**
 * What a prop says now, for words that are put together only when somebody listens: of the hundreds
 * of items on a screen, that is one at a time. A facet is observed for a moment, since some have a
 * value only then.
 */
export function read<T>(prop: FacetProp<T>): T | undefined {
  if (!isFacet(prop)) return prop
  let value: T | undefined
  prop.observe((current) => (value = current))()
  return value
}
