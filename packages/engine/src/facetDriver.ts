import type { SharedFacetDriver } from '@pallix/vessa'
import { isNotNil } from 'es-toolkit'
import { onEvent, trigger } from './bridge'

/** The game does not know the name. */
export const ERROR_ACTIVATE_NOT_FOUND = 'activate-facet-not-found'

/*
 * Subscriptions of one name share one facet on the game's side: the first asks for it, the last
 * gives it back. The pooled values are the game's live objects and are never copied.
 */
const referenceCount = new Map<string, number>()
const instancePool = new Map<string, unknown>()
const notFoundPool = new Map<string, unknown>()

/** For tests: forgets every count and value. */
export function resetInstancePool(): void {
  referenceCount.clear()
  instancePool.clear()
  notFoundPool.clear()
}

/** Supplies shared facets with the game's data. */
export const requestFacet: SharedFacetDriver = (
  facetName,
  update,
  fallBack,
  customErrorHandler,
) => {
  const knownFallBack = notFoundPool.get(facetName)
  if (isNotNil(knownFallBack)) {
    update(knownFallBack)
    return () => {}
  }

  const onUpdate = (value: unknown) => {
    instancePool.set(facetName, value)
    update(value)
  }
  const onError = (code: string) => {
    if (code === ERROR_ACTIVATE_NOT_FOUND && isNotNil(fallBack)) {
      notFoundPool.set(facetName, fallBack)
      update(fallBack)
    } else if (customErrorHandler) {
      customErrorHandler(code)
    } else {
      console.warn(`Error "${code}" while using facet ${facetName}`)
    }
  }

  const count = referenceCount.get(facetName) ?? 0
  const pooled = instancePool.get(facetName)

  // The game may answer inside the request, so all of this must stand before it is sent.
  const stopUpdates = onEvent(`facet:updated:${facetName}`, onUpdate)
  const stopErrors = onEvent(`facet:error:${facetName}`, onError)
  referenceCount.set(facetName, count + 1)

  const release = () => {
    const remaining = referenceCount.get(facetName) ?? 0
    stopUpdates()
    stopErrors()
    if (remaining === 1) {
      trigger('facet:discard', facetName)
      instancePool.delete(facetName)
    }
    if (remaining > 0) referenceCount.set(facetName, remaining - 1)
  }
  try {
    if (count === 0) trigger('facet:request', facetName, facetName, {})
    else if (isNotNil(pooled)) update(pooled)
  } catch (error) {
    release()
    throw error
  }
  return release
}
