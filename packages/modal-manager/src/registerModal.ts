import type { ComponentType } from 'react'
import { useCallback, useContext, useEffect, useRef } from 'react'
import type { Facet } from '@pallix/vessa'
import { useFacetState } from '@pallix/vessa'
import { OwnEntryContext, useModalAPI } from './ModalManager'

export interface RegisteredModal<P extends object> {
  /**
   * The modal closes itself, or goes with the screen that has shown it. What is returned hides it.
   * @deprecated Use `useModal` and `Component`, except for a question that is a step of a flow.
   */
  useShowModal: () => (payload?: P) => () => void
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
    const { showModal, hideModal, hideModalsOf } = useModalAPI()
    const self = useRef({}).current
    useEffect(() => () => hideModalsOf(self), [hideModalsOf, self])
    // A modal is no longer drawn once it shows another, which belongs to the same screen.
    const ownEntry = useContext(OwnEntryContext)
    const owner = (ownEntry.component && ownEntry.owner) ?? self
    return useCallback(
      // An empty payload is there to tell one showing from another; such modals need no props.
      (payload: P = {} as P) => {
        showModal(modal, payload, owner)
        return () => hideModal(modal, payload)
      },
      [showModal, hideModal, owner],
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

    const self = useRef({}).current
    useEffect(() => {
      api.showModal(modal, payload.current, self)
      return () => api.hideModalsOf(self)
    }, [api, self])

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
