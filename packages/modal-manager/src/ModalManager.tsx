import type { ComponentType, ReactNode } from 'react'
import { createContext, Fragment, useCallback, useContext, useState } from 'react'
import type { Facet } from '@pallix/vessa'
import { NO_VALUE, useFacetUnwrap } from '@pallix/vessa'
import type { CurrentModal, ModalAPI } from './modalStack'
import { createModalStack, NO_MODAL_NO_PAYLOAD } from './modalStack'

/** Without a manager above, showing and hiding do nothing. */
export const ModalContext = createContext<ModalAPI>({
  showModal: () => {},
  updateModal: () => {},
  hideModal: () => {},
  hideModalsOf: () => {},
})

export const useModalAPI = () => useContext(ModalContext)

/** The entry of the modal that is drawn, for what stands in it. */
export const OwnEntryContext = createContext<CurrentModal>(NO_MODAL_NO_PAYLOAD)

/**
 * For a modal that was shown by a call: takes this very modal off the stack, wherever it lies. One
 * that a screen declares is closed by its screen instead.
 */
export function useCloseThisModal(): () => void {
  const { hideModal } = useModalAPI()
  const { component, payload } = useContext(OwnEntryContext)
  return useCallback(() => {
    if (component) hideModal(component, payload)
  }, [hideModal, component, payload])
}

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
  return (
    <OwnEntryContext.Provider value={modal}>
      <Modal {...payload} />
    </OwnEntryContext.Provider>
  )
}
