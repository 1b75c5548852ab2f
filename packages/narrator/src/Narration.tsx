import { useFacetEffect, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { useNarrateById } from './useNarrateById'
import { useNarrationNode } from './useNarrationPutNode'

export interface NarrationProps {
  text: FacetProp<string>
  /** Whether a later narration may cut this one off. */
  interruptible?: boolean
}

/** Says its text when it appears and whenever it changes. */
export function Narration({ text, interruptible = true }: NarrationProps) {
  const textFacet = useFacetWrap(text)
  const { narrateById, preventNarrateById } = useNarrateById()
  // The node stays silent about changes: this component reads them, and once is enough.
  const id = useNarrationNode(textFacet, undefined, false)
  useFacetEffect(
    () => {
      // One read says what the text has become, however often it changes before.
      preventNarrateById()
      narrateById(id, interruptible)
    },
    [id, interruptible, narrateById, preventNarrateById],
    [textFacet],
  )
  return null
}
