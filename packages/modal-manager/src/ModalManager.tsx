import type { ComponentType, ReactNode } from 'react'
import { createContext, Fragment, useContext, useState } from 'react'
import type { Facet } from '@pallix/vessa'
import { NO_VALUE, useFacetUnwrap } from '@pallix/vessa'
import type { CurrentModal, ModalAPI } from './modalStack'
import { createModalStack } from './modalStack'

/** Without a manager above, showing and hiding do nothing. */
export const ModalContext = createContext<ModalAPI>({
  showModal: () => {},
  updateModal: () => {},
  hideModal: () => {},
})

export const useModalAPI = () => useContext(ModalContext)

export interface ModalManagerProps {
  children?: ReactNode
  /** Drawn around the modal. */
  ModalContainerWrapper?: ComponentType<{ children?: ReactNode }>
}

/** Draws the top modal of the page after its children. */
export function ModalManager({ children, ModalContainerWrapper = Fragment }: ModalManagerProps) {
  const [{ api, currentModal }] = useState(createModalStack)
  return (
    <ModalContext.Provider value={api}>
      {children}
      <ModalContainerWrapper>
        <ModalRenderer modalAndPayload={currentModal} />
      </ModalContainerWrapper>
    </ModalContext.Provider>
  )
}

/** The only part that renders again when another modal comes to the top. */
export function ModalRenderer({ modalAndPayload }: { modalAndPayload: Facet<CurrentModal> }) {
  const modal = useFacetUnwrap(modalAndPayload)
  if (modal === NO_VALUE || modal.component === null) return null
  const { component: Modal, payload } = modal
  return <Modal {...payload} />
}
