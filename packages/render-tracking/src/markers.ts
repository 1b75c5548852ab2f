import { useState } from 'react'
import type { FacetProp } from '@pallix/vessa'
import { useFacetEffect, useFacetWrap } from '@pallix/vessa'
import { useRouteIsActive } from '@pallix/router'
import type { RenderTrackingType } from './RenderTrackingProvider'
import { useRenderTrackingApi } from './RenderTrackingProvider'

export interface RenderTrackingEventProps {
  type: RenderTrackingType
  /** Whether this part of the screen is ready. */
  renderingCompleted?: FacetProp<boolean>
}

/** Asks for a paint to be reported once its part of an active screen is ready. Draws nothing. */
export function RenderTrackingEvent({
  type,
  renderingCompleted = false,
}: RenderTrackingEventProps) {
  const api = useRenderTrackingApi()
  const isCompleted = useFacetWrap(renderingCompleted)
  useFacetEffect(
    (isRouteActive, isReady) => {
      if (!isRouteActive || !isReady) return
      // A frame later, so that delays which mount in the same render can block first.
      const frame = requestAnimationFrame(() => {
        if (type === 'contentful') api.contentfulPaint()
        else api.meaningfulPaint()
      })
      return () => cancelAnimationFrame(frame)
    },
    [api, type],
    [useRouteIsActive(), isCompleted],
  )
  return null
}

export interface RenderTrackingDelayProps {
  type: RenderTrackingType
  renderingCompleted: boolean
}

let nextDelayId = 0

/** Holds a paint back while its part of an active screen is not ready. Draws nothing. */
export function RenderTrackingDelay({ type, renderingCompleted }: RenderTrackingDelayProps) {
  const api = useRenderTrackingApi()
  const [id] = useState(() => nextDelayId++)
  useFacetEffect(
    (isRouteActive) => {
      if (!isRouteActive || renderingCompleted) return
      api.block(id, type)
      // Also when it leaves the screen, or the paint would be held back for good.
      return () => api.unblock(id, type)
    },
    [api, id, type, renderingCompleted],
    [useRouteIsActive()],
  )
  return null
}
