import { useRouteIsActive, useRoutePathname } from '@pallix/router'
import { useFacetEffect, useFacetMap, type Facet } from '@pallix/vessa'

interface ModalHandle {
  isVisible: Facet<boolean>
  show: () => void
  hide: () => void
}

/**
 * For a question that goes with its screen, which the press before may already lead away from. An
 * announcement only interrupts it. One shown with the modal's own `useModal` is there again whenever
 * the player comes back.
 */
export function useModalOfScreen(modal: { useModal: () => ModalHandle }): ModalHandle {
  const handle = modal.useModal()
  const { hide } = handle
  const isInterrupted = useFacetMap(
    (pathname) => pathname.startsWith('/announcement-modal/'),
    [],
    [useRoutePathname()],
  )
  useFacetEffect(
    (isActive) => {
      // Read as the screen goes: on the way back the path is the first to change.
      if (!isActive && isInterrupted.get() !== true) hide()
    },
    [hide, isInterrupted],
    [useRouteIsActive()],
  )
  return handle
}
