import { useIsMounting, useIsPaused } from '@pallix/deferred-mount'
import { RenderTrackingEvent } from '@pallix/render-tracking'
import { ScrollView } from '@pallix/ui-internal'
import { Spacing } from '@pallix/ui-primitive'
import { DesignPreview } from '@vanilla/ui'
import type { ReactNode } from 'react'
import { PlayScreenTabs } from '../../../helper/playScreen'
import { useResetScrollOnTabChange } from '../../../hooks'
import { CREATE_NEW_WORLD_ALIAS } from './navigationButtons'

export interface ScrollViewWrapperProps {
  /** The worlds. A spinner covers them until all have mounted for the first time. */
  children: ReactNode
  /** Scrolls with the worlds, and is seen from the beginning. */
  alwaysVisibleChildren: ReactNode
}

export function ScrollViewWrapper({ children, alwaysVisibleChildren }: ScrollViewWrapperProps) {
  const isPaused = useIsPaused()
  return (
    <ScrollView
      innerRef={useResetScrollOnTabChange()}
      alwaysVisibleChildren={alwaysVisibleChildren}
      loading={useIsMounting()}
      renderTracker={trackContent}
      gamepadAlias="content-wrapper"
      delegateFocusByAlias={CREATE_NEW_WORLD_ALIAS}
      defaultFocusedChildBehavior="remember"
    >
      {/* The slide has the frames to itself. */}
      {!isPaused && children}
      <Spacing size={2} />
      <DesignPreview tab={PlayScreenTabs.All} />
      <Spacing size={1} />
    </ScrollView>
  )
}

const trackContent = (isContentShown: boolean) => (
  <RenderTrackingEvent type="meaningful" renderingCompleted={isContentShown} />
)
