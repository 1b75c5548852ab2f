// What few callers need stands beside this file and is imported by its own name, such as
// `@pallix/vessa/useFacetCoroutine`.
export {
  FACET_FACTORY,
  isFacet,
  NO_VALUE,
  type Cleanup,
  type EqualityCheck,
  type Facet,
  type FacetFactory,
  type FacetList,
  type FacetProp,
  type FacetValues,
  type Listener,
  type NoValue,
  type WritableFacet,
} from './core/facet'
export { createFacet, createStaticFacet, type FacetOptions } from './core/createFacet'
export { defaultEqualityCheck } from './core/defaultEqualityCheck'
export {
  createNullableEqualityCheck,
  createObjectWithKeySpecificEqualityCheck,
  createOptionalValueEqualityCheck,
  createUniformArrayEqualityCheck,
  createUniformObjectEqualityCheck,
  nullableShallowArrayEqualityCheck,
  nullableShallowObjectArrayEqualityCheck,
  nullableShallowObjectEqualityCheck,
  shallowArrayEqualityCheck,
  shallowObjectArrayEqualityCheck,
  shallowObjectEqualityCheck,
  strictEqualityCheck,
  strictShallowObjectEqualityCheck,
} from './core/equalityChecks'
export {
  areAllDefinedValues,
  hasDefinedValue,
  mapFacetsCached,
  mapFacetsLightweight,
} from './core/derivedFacets'
export { multiObserve } from './core/multiObserve'
export { keepObserved } from './core/observeAll'
export { batch } from './core/scheduler'

export { createFacetContext } from './hooks/createFacetContext'
export { useFacetCallback } from './hooks/useFacetCallback'
export { useFacetEffect, useFacetLayoutEffect } from './hooks/useFacetEffect'
export { useFacetMap, useFacetMemo } from './hooks/useFacetMap'
export { useFacetPropSetter } from './hooks/useFacetPropSetter'
export { useFacetReducer } from './hooks/useFacetReducer'
export { useFacetRef } from './hooks/useFacetRef'
export { useFacetState, type FacetSetter } from './hooks/useFacetState'
export { useFacetUnwrap } from './hooks/useFacetUnwrap'
export { useFacetWrap } from './hooks/useFacetWrap'
export { usePropMap } from './hooks/usePropMap'
export { usePropWithDefault } from './hooks/usePropWithDefault'

export { Map, type MapProps } from './components/Map'
export { KeyedMap, type KeyedMapProps } from './components/KeyedMap'
export { Mount, type MountProps } from './components/Mount'
export { With, type WithProps } from './components/With'

export {
  SharedFacetDriverProvider,
  sharedFacetDriverContext,
  useSharedFacet,
  type SharedFacet,
  type SharedFacetDriver,
} from './shared/driver'
export { sendAgain, sharedDynamicSelector, sharedFacet, sharedSelector } from './shared/sharedFacet'
export { useSharedFacetPropSetter } from './shared/useSharedFacetPropSetter'

export * from './renderer'

export { facet, localFacet, useFacet, useFacetSetter, type LocalFacet } from './deprecated'

// The compiler takes this for an element whose key stands behind spread props.
export { createElement } from 'react'
