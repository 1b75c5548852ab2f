import type { ReactNode } from 'react'
import { createContext, useContext, useMemo, useRef } from 'react'

/** Which paint a marker speaks for: the page shows something, or the page is usable. */
export type RenderTrackingType = 'contentful' | 'meaningful'

export const TelemetryEvent = {
  FIRST_CONTENTFUL_PAINT: 'core:telemetry:firstContentfulPaint',
  FIRST_MEANINGFUL_PAINT: 'core:telemetry:firstMeaningfulPaint',
} as const

export interface RenderTrackingApi {
  block: (id: number, type: RenderTrackingType) => void
  unblock: (id: number, type: RenderTrackingType) => void
  contentfulPaint: () => void
  meaningfulPaint: () => void
}

const RenderTrackingApiContext = createContext<RenderTrackingApi>({
  block: () => {},
  unblock: () => {},
  contentfulPaint: () => {},
  meaningfulPaint: () => {},
})

export const useRenderTrackingApi = () => useContext(RenderTrackingApiContext)

interface PaintState {
  isPending: boolean
  /** The delays that hold this paint back. */
  blocks: Set<number>
}

function createApi(
  contentful: PaintState,
  meaningful: PaintState,
  triggerEvent: (name: string) => void,
): RenderTrackingApi {
  const tryMeaningful = () => {
    if (!meaningful.isPending || meaningful.blocks.size > 0 || contentful.blocks.size > 0) return
    meaningful.isPending = false
    triggerEvent(TelemetryEvent.FIRST_MEANINGFUL_PAINT)
  }
  const tryContentful = () => {
    if (contentful.isPending && contentful.blocks.size === 0) {
      contentful.isPending = false
      triggerEvent(TelemetryEvent.FIRST_CONTENTFUL_PAINT)
    }
    // What holds back the first paint holds back the second as well.
    tryMeaningful()
  }
  // Every type but "contentful" counts as "meaningful".
  const blocksOf = (type: RenderTrackingType) =>
    type === 'contentful' ? contentful.blocks : meaningful.blocks

  return {
    block: (id, type) => void blocksOf(type).add(id),
    unblock: (id, type) => {
      blocksOf(type).delete(id)
      if (type === 'contentful') tryContentful()
      else tryMeaningful()
    },
    contentfulPaint: () => {
      contentful.isPending = true
      tryContentful()
    },
    meaningfulPaint: () => {
      meaningful.isPending = true
      tryMeaningful()
    },
  }
}

export interface RenderTrackingProviderProps {
  triggerEvent: (name: string) => void
  children?: ReactNode
}

/** Reports each paint that a marker asks for, once no delay holds it back any more. */
export function RenderTrackingProvider({ triggerEvent, children }: RenderTrackingProviderProps) {
  const contentful = useRef<PaintState>({ isPending: false, blocks: new Set() }).current
  const meaningful = useRef<PaintState>({ isPending: false, blocks: new Set() }).current
  const api = useMemo(
    () => createApi(contentful, meaningful, triggerEvent),
    [contentful, meaningful, triggerEvent],
  )
  return (
    <RenderTrackingApiContext.Provider value={api}>{children}</RenderTrackingApiContext.Provider>
  )
}
