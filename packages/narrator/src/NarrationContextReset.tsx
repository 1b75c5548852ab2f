import { useContext } from 'react'
import { useFacetEffect, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { resetNarrationContext } from './driver'

/** Each time `when` becomes true, the next control read says its whole context again. */
export function NarrationContextReset({ when }: { when: FacetProp<boolean> }) {
  const reset = useContext(resetNarrationContext)
  useFacetEffect(
    (when) => {
      if (when) reset()
    },
    [reset],
    [useFacetWrap(when)],
  )
  return null
}
