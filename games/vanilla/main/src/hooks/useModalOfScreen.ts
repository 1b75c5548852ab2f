import type { Facet } from '@pallix/vessa'
import { useOnLeave } from './useOnLeave'

interface ModalHandle {
  isVisible: Facet<boolean>
  show: () => void
  hide: () => void
}

/**
 * For a question that goes with its screen, which the press before may already lead away from. One shown
 * with the modal's own `useModal` is there again whenever the player comes back.
 */
export function useModalOfScreen(modal: { useModal: () => ModalHandle }): ModalHandle {
  const handle = modal.useModal()
  useOnLeave(handle.hide)
  return handle
}
