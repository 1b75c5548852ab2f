import { useRouteIsActive } from '@pallix/router'
import { useFacetEffect, type Facet } from '@pallix/vessa'

interface ModalHandle {
  isVisible: Facet<boolean>
  show: () => void
  hide: () => void
}

/** For a question that goes with its screen, which the press before may already lead away from. */
export function useModalOfScreen(modal: { useModal: () => ModalHandle }): ModalHandle {
  const handle = modal.useModal()
  const { hide } = handle
  useFacetEffect(
    (isActive) => {
      if (!isActive) hide()
    },
    [hide],
    [useRouteIsActive()],
  )
  return handle
}
