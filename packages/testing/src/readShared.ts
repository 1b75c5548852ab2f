import type { SharedFacet } from '@pallix/vessa'

/** What a definition gives when the game answers every request with one value. */
export function readShared<T>(definition: SharedFacet<T>, answer: unknown): T | undefined {
  let value: T | undefined
  const facet = definition((_name, update) => {
    update(answer)
    return () => {}
  })
  facet.observe((next) => (value = next))()
  return value
}
