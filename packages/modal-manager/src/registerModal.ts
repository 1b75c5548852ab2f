import type { ComponentType } from 'react'
import { useCallback, useEffect, useRef } from 'react'
import type { Facet } from '@pallix/vessa'
import { useFacetState } from '@pallix/vessa'
import { useModalAPI } from './ModalManager'

export interface RegisteredModal<P extends object> {
  /**
   * The modal closes itself, or goes with the component that has shown it.
   * @deprecated Use `useModal` and `Component`.
   */
  useShowModal: () => (payload?: P) => void
  /** Whether the modal is to be shown: mount `Component` while `isVisible` holds true. */
  useModal: (visible?: boolean) => {
    isVisible: Facet<boolean>
    show: () => void
    hide: () => void
  }
  /** While it is mounted, the modal is on the stack with these props. It draws nothing in place. */
  Component: (props: P) => null
}

/** Called once for each modal, at module level. */
export function registerModal<P extends object>(modal: ComponentType<P>): RegisteredModal<P> {
  function useShowModal() {
    const { showModal, hideModal } = useModalAPI()
    const hideLast = useRef(() => {})
    useEffect(() => () => hideLast.current(), [])
    return useCallback(
      (payload?: P) => {
        hideLast.current = () => hideModal(modal, payload)
        showModal(modal, payload)
      },
      [showModal, hideModal],
    )
  }

  function useModal(visible = false) {
    const [isVisible, setIsVisible] = useFacetState(visible)
    const show = useCallback(() => setIsVisible(true), [setIsVisible])
    const hide = useCallback(() => setIsVisible(false), [setIsVisible])
    return { isVisible, show, hide }
  }

  function Component(props: P) {
    const api = useModalAPI()
    const payload = useRef(props)

    // During this render, so that the modal never lags behind the screen that declares it.
    if (!hasSameFields(payload.current, props)) {
      api.updateModal(modal, payload.current, props)
      payload.current = props
    }

    useEffect(() => {
      api.showModal(modal, payload.current)
      // The payload of that time: it may have been updated since.
      return () => api.hideModal(modal, payload.current)
    }, [api])

    return null
  }

  return { useShowModal, useModal, Component }
}

/** @deprecated Closes the top modal: for those that were shown with `useShowModal`. */
export function useHideModal(): () => void {
  const { hideModal } = useModalAPI()
  return useCallback(() => hideModal(), [hideModal])
}

function hasSameFields<P extends object>(a: P, b: P): boolean {
  const keys = Object.keys(a) as (keyof P)[]
  return keys.length === Object.keys(b).length && keys.every((key) => a[key] === b[key])
}
