import type { ComponentType } from 'react'
import type { Facet } from '@pallix/vessa'
import { createFacet } from '@pallix/vessa'

export interface ModalEntry {
  component: ComponentType<object>
  payload?: object | null
  /** Whose leaving takes it away. */
  owner?: object
}

/** Entries are told apart by the identity of both their component and their payload. */
export interface ModalAPI {
  showModal: <P extends object>(
    component: ComponentType<P>,
    payload?: P | null,
    owner?: object,
  ) => void
  updateModal: <P extends object>(
    component: ComponentType<P>,
    previousPayload: P | null | undefined,
    payload: P | null | undefined,
  ) => void
  /** Without a component it removes the top modal. */
  hideModal: <P extends object>(component?: ComponentType<P> | null, payload?: P | null) => void
  hideModalsOf: (owner: object) => void
}

export type CurrentModal = ModalEntry | typeof NO_MODAL_NO_PAYLOAD

export const NO_MODAL_NO_PAYLOAD = { component: null, payload: null } as const

/** The modals of a page, the last one on top. Only the top is published, so only it is drawn. */
export function createModalStack(): { api: ModalAPI; currentModal: Facet<CurrentModal> } {
  let stack: ModalEntry[] = []
  const currentModal = createFacet<CurrentModal>({ initialValue: NO_MODAL_NO_PAYLOAD })

  const publish = () => {
    const top = stack[stack.length - 1]
    currentModal.set(top ? { ...top } : NO_MODAL_NO_PAYLOAD)
  }

  const indexOf = (component: unknown, payload: unknown) =>
    stack.findIndex((entry) => entry.component === component && entry.payload === payload)

  const api: ModalAPI = {
    showModal: (component, payload, owner) => {
      // From here on the component is drawn only with the payload beside it, which has its type.
      stack.push({ component: component as ComponentType<object>, payload, owner })
      publish()
    },
    updateModal: (component, previousPayload, payload) => {
      const index = indexOf(component, previousPayload)
      if (index === -1) return
      stack[index] = { ...stack[index], payload }
      publish()
    },
    hideModal: (component, payload) => {
      const index = component ? indexOf(component, payload) : stack.length - 1
      if (index === -1) return
      stack.splice(index, 1)
      publish()
    },
    hideModalsOf: (owner) => {
      const others = stack.filter((entry) => entry.owner !== owner)
      if (others.length === stack.length) return
      stack = others
      publish()
    },
  }
  return { api, currentModal }
}
