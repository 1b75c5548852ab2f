// What few callers need stands beside this file and is imported by its own name, such as
// `@pallix/vessa/useFacetCoroutine`.
export { batch } from './core/scheduler'
export * from './core/facet'
export * from './core/createFacet'
export { defaultEqualityCheck } from './core/defaultEqualityCheck'
export * from './core/equalityChecks'
export {
  areAllDefinedValues,
  hasDefinedValue,
  mapFacetsCached,
  mapFacetsLightweight,
} from './core/derivedFacets'
export * from './core/multiObserve'
export { keepObserved } from './core/observeAll'

export * from './hooks/createFacetContext'
export * from './hooks/useFacetCallback'
export * from './hooks/useFacetEffect'
export * from './hooks/useFacetMap'
export * from './hooks/useFacetPropSetter'
export * from './hooks/useFacetReducer'
export * from './hooks/useFacetRef'
export { useFacetState, type FacetSetter } from './hooks/useFacetState'
export * from './hooks/useFacetUnwrap'
export * from './hooks/useFacetWrap'
export * from './hooks/usePropMap'

export * from './components/Map'
export * from './components/Mount'
export * from './components/With'

export * from './shared/driver'
export * from './shared/sharedFacet'
export * from './shared/useSharedFacetPropSetter'

export * from './renderer'

export * from './deprecated'

// The compiler takes this for an element whose key stands behind spread props.
export { createElement } from 'react'
