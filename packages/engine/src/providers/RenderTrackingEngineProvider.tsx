import type { ReactNode } from 'react'
import { RenderTrackingProvider } from '@pallix/render-tracking'
import { trigger } from '../bridge'

/** Tells the game when the page first shows something and when it can be used. */
export function RenderTrackingEngineProvider({ children }: { children?: ReactNode }) {
  return <RenderTrackingProvider triggerEvent={trigger}>{children}</RenderTrackingProvider>
}
