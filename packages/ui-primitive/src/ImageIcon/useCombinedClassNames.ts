import { NO_VALUE, useFacetMap, useFacetWrap, type Facet, type FacetProp } from '@pallix/vessa'

type ClassName = FacetProp<string | null | undefined>

/** The names that there are, joined by a blank; no value while there is none. */
export const useCombinedClassNames = (first: ClassName, second: ClassName): Facet<string> =>
  useFacetMap(
    (...names) => names.filter(Boolean).join(' ') || NO_VALUE,
    [],
    [useFacetWrap(first), useFacetWrap(second)],
  )
