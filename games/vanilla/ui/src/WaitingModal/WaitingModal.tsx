import { expectBack, noteClosing } from '@pallix/gamepad-visual'
import { useNarrationEnabled } from '@pallix/narrator'
import { useUninterruptedPathname } from '@pallix/router'
import { Modal } from '@pallix/ui'
import type { FacetProp } from '@pallix/vessa'
import { noop } from 'es-toolkit'
import { useCallback, useLayoutEffect, useRef, type ReactNode } from 'react'

export interface WaitingModalProps {
  title: FacetProp<string>
  children: ReactNode
  contentAlias: string
  closeAlias: string
  /** Lets the player stop waiting. */
  onClose?: () => void
}

/**
 * For a dialog that goes by itself: a press that comes just too late was still meant for it. The player
 * closes it with what is returned, and can then go on at once.
 */
export function useStopWaiting(stop: () => void = noop) {
  const pathname = useUninterruptedPathname()
  const isStopped = useRef(false)
  useLayoutEffect(() => {
    expectBack()
    const screen = pathname.get()
    return () => {
      // With its screen, it has gone as the player meant. No screen is active around a dialog.
      if (!isStopped.current && pathname.get() === screen) noteClosing()
    }
  }, [pathname])
  return useCallback(() => {
    isStopped.current = true
    stop()
  }, [stop])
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
  const stop = useStopWaiting(onClose)
  return (
    <Modal defaultFocusAlias={isNarrationEnabled ? contentAlias : closeAlias}>
      <Modal.Header
        onClose={onClose ? stop : holdFocus}
        hideCloseButton={!onClose}
        closeButtonGamepadAlias={closeAlias}
      >
        {title}
      </Modal.Header>
      <Modal.Content gamepadAlias={contentAlias}>{children}</Modal.Content>
    </Modal>
  )
}
