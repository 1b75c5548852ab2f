import { usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'

type ClassName = FacetProp<string | null | undefined>

/** An icon's own class, and behind it what its place adds. */
export const useCombinedClassNames = (first: ClassName, second: ClassName) =>
  usePropMap((...names) => clsx(names) || undefined, [], [first, second])
