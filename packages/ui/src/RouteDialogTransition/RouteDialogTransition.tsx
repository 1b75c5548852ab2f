import { registerModal } from '@pallix/modal-manager'
import type { RouteTransitionProps } from '@pallix/router'
import { RouteInstantTransition } from '../RouteInstantTransition'

const NoDialog = registerModal(() => null)

/**
 * For a screen that is a dialog and can come at any time. A dialog that was open before waits until it
 * has gone, or it would lie on top.
 */
export const RouteDialogTransition = (props: RouteTransitionProps) => (
  <>
    {props.visible && <NoDialog.Component />}
    <RouteInstantTransition {...props} />
  </>
)
