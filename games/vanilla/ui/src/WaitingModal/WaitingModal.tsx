import { noteClosing } from '@pallix/gamepad-visual'
import { useNarrationEnabled } from '@pallix/narrator'
import { useRouteIsActive } from '@pallix/router'
import { Modal } from '@pallix/ui'
import type { FacetProp } from '@pallix/vessa'
import { noop } from 'es-toolkit'
import { useLayoutEffect, type ReactNode } from 'react'

export interface WaitingModalProps {
  title: FacetProp<string>
  children: ReactNode
  contentAlias: string
  closeAlias: string
  /** Lets the player stop waiting. */
  onClose?: () => void
}

/** A dialog that goes by itself, once the game is ready. */
export function WaitingModal({
  title,
  children,
  contentAlias,
  closeAlias,
  onClose,
}: WaitingModalProps) {
  // The focus has to rest inside: on the text for those who listen, else on the close button, which
  // is there without being seen when there is nothing to close.
  const isNarrationEnabled = useNarrationEnabled()
  const holdFocus = isNarrationEnabled ? undefined : noop
  const isActive = useRouteIsActive()
  useLayoutEffect(
    () => () => {
      // With its screen, it has gone as the player meant.
      if (isActive.get() === true) noteClosing()
    },
    [isActive],
  )
  return (
    <Modal defaultFocusAlias={isNarrationEnabled ? contentAlias : closeAlias}>
      <Modal.Header
        onClose={onClose ?? holdFocus}
        hideCloseButton={!onClose}
        closeButtonGamepadAlias={closeAlias}
      >
        {title}
      </Modal.Header>
      <Modal.Content gamepadAlias={contentAlias}>{children}</Modal.Content>
    </Modal>
  )
}
