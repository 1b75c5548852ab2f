import { useEffect, useRef, useState } from 'react'
import {
  shallowArrayEqualityCheck,
  useFacetCallback,
  useFacetEffect,
  useFacetWrap,
  type FacetProp,
} from '@pallix/vessa'
import { useBaseFontSize } from './contexts'
import { onWindowResize } from './onWindowResize'

/**
 * Which of the ranges between some rising widths in rem the window is in: one boolean for each
 * range, from 0 on. Empty until first measured, then measured again whenever the window resizes.
 */
export function useCustomBreakpoint(widthsInRem: FacetProp<readonly number[]>): readonly boolean[] {
  const [ranges, setRanges] = useState<readonly boolean[]>([])
  const widths = useFacetWrap(widthsInRem, shallowArrayEqualityCheck)
  const baseFontSize = useBaseFontSize()
  const hasMeasured = useRef(false)

  const measure = useFacetCallback(
    (widths, baseFontSize) => () => {
      const bounds = [0, ...widths.map((width) => width * baseFontSize)]
      const width = window.innerWidth
      const next = bounds.map(
        (bound, i) => width >= bound && (i === bounds.length - 1 || width < bounds[i + 1]),
      )
      // The same answer keeps its list, so that a resize renders nobody without need.
      setRanges((held) =>
        held.length === next.length && held.every((inside, i) => inside === next[i]) ? held : next,
      )
    },
    [],
    [widths, baseFontSize],
  )

  useFacetEffect(
    () => {
      if (hasMeasured.current) return
      hasMeasured.current = true
      measure()
    },
    [measure],
    [widths, baseFontSize],
  )

  useEffect(() => onWindowResize(measure), [measure])

  return ranges
}
