import { memo, useMemo, useRef } from 'react'
import { clsx } from 'clsx'
import { FocusGroup, useBringFocusIntoView } from '@pallix/gamepad-visual'
import { NarrationContextReset } from '@pallix/narrator'
import { RenderTrackingDelay } from '@pallix/render-tracking'
import { OverrideRouteIsActive, type RouteTransitionProps } from '@pallix/router'
import { DisplayedProvider } from '@pallix/scaling'
import styles from './RouteInstantTransition.module.css'

/** Shows and hides a screen at once. */
export function RouteInstantTransition({
  visible,
  alwaysMounted = false,
  unmountOnExit,
  contentComponent,
}: Omit<RouteTransitionProps, 'inverse'>) {
  // Memoised, so that showing and hiding a screen doesn't render it.
  const Screen = useMemo(() => memo(contentComponent), [contentComponent])
  useBringFocusIntoView(visible)
  const isMounted = useRef(false)
  isMounted.current = visible || alwaysMounted || (isMounted.current && !unmountOnExit)
  if (!isMounted.current) return null

  return (
    // Around the rest: a screen that hears that it is shown can take the focus then.
    <FocusGroup disabled={!visible}>
      <OverrideRouteIsActive value={visible}>
        <NarrationContextReset when={alwaysMounted && visible} />
        <fast-div className={clsx(styles.screen, !visible && styles.hidden)}>
          <RenderTrackingDelay type="contentful" renderingCompleted={visible} />
          <DisplayedProvider value={visible}>
            <Screen />
          </DisplayedProvider>
        </fast-div>
      </OverrideRouteIsActive>
    </FocusGroup>
  )
}
