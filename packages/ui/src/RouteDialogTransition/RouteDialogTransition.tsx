import type { ComponentType } from 'react'
import { registerModal } from '@pallix/modal-manager'
import type { RouteTransitionProps } from '@pallix/router'
import { RouteInstantTransition } from '../RouteInstantTransition'
import { RouteSlideTransition } from '../RouteSlideTransition'

const NoDialog = registerModal(() => null)

const forDialogs = (Transition: ComponentType<RouteTransitionProps>) =>
  function DialogTransition(props: RouteTransitionProps) {
    // As long as the screen itself: under a notice it keeps its place, and its own dialogs stay on top.
    const isMounted = props.visible || !props.unmountOnExit
    return (
      <>
        {isMounted && <NoDialog.Component />}
        <Transition {...props} />
      </>
    )
  }

/**
 * For a screen that is a dialog and can come at any time. A dialog that was open before waits until it
 * has gone, or it would lie on top.
 */
export const RouteDialogTransition = forDialogs(RouteInstantTransition)

/** The same for a dialog that slides in. */
export const RouteDialogSlideTransition = forDialogs(RouteSlideTransition)
