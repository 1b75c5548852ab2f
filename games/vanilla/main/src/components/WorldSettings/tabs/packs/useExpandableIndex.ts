import { useFacetState } from '@pallix/vessa'
import { useCallback } from 'react'

/** Which pack of a list shows its description: one at most. */
export function useExpandableIndex() {
  const [expandedId, setExpandedId] = useFacetState<string | false>(false)
  const toggleExpanded = useCallback(
    (id: string) => setExpandedId((expandedId) => (expandedId === id ? false : id)),
    [setExpandedId],
  )
  const closeExpanded = useCallback(() => setExpandedId(false), [setExpandedId])
  return { expandedId, toggleExpanded, closeExpanded }
}
