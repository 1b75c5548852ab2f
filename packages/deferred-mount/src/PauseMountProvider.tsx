import type { ReactNode } from 'react'
import { useEffect, useRef } from 'react'
import { isPausedContext } from './contexts'

export interface PauseMountProviderProps {
  paused: boolean
  children?: ReactNode
}

/** Tells the children to hold back costly work, until it has once been allowed. */
export function PauseMountProvider({ paused, children }: PauseMountProviderProps) {
  const hasResumed = useRef(!paused)
  useEffect(() => {
    if (!paused) hasResumed.current = true
  })
  return (
    <isPausedContext.Provider value={paused && !hasResumed.current}>
      {children}
    </isPausedContext.Provider>
  )
}
