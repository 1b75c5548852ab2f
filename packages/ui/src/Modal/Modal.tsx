import { useRef, type ReactNode } from 'react'
import { Landmark } from '@pallix/gamepad-visual'
import { NarrationContext } from '@pallix/narrator'
import {
  SemanticRoleProvider,
  useSemanticColors,
  type InheritableRole,
} from '@pallix/semantic-tokens'
import type { FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { ModalButtons } from './Buttons'
import { ModalContent } from './Content'
import { ModalCheckbox, ModalSpinner, ModalTextField } from './controls'
import { ModalHeader } from './Header'
import { ModalList, ModalOrderedList } from './List'
import styles from './Modal.module.css'
import { ModalBodyText, ModalNarrationApi, ModalTitleText, useModalNarration } from './narration'
import { ModalOverlay } from './Overlay'
import { ModalInformativeProgress, ModalProgress } from './Progress'
import { ModalParagraphs, ModalText } from './Text'
import { ModalFocusManagerProvider, useIsAnyModalVisible, useOnModalMount } from './visibility'

export interface ModalProps {
  /** Normally a `Modal.Header`, a `Modal.Content` and `Modal.Buttons`. */
  children?: ReactNode
  /** Which item takes focus first, in place of the first one. */
  defaultFocusAlias?: FacetProp<string | undefined>
  /** Without it the box stands where it is placed, and the page around stays as it is. */
  overlay?: boolean
  onOverlayClick?: () => void
  role?: InheritableRole
  /** Said after the word for a dialog, for a dialog of a special kind. */
  modalTypeNarrationHint?: string
}

/** A dialog. It is up while it is mounted, and keeps the focus inside until it goes. */
export function Modal({
  children,
  defaultFocusAlias,
  overlay = true,
  onOverlayClick,
  role = 'neutral',
  modalTypeNarrationHint,
}: ModalProps) {
  const boxRef = useRef<HTMLDivElement>(null)
  const { border } = useSemanticColors(role)
  const narration = useModalNarration(modalTypeNarrationHint)
  useOnModalMount()

  const box = (
    <ModalTitleText.Provider value={narration.titleText}>
      <ModalBodyText.Provider value={narration.bodyText}>
        <ModalNarrationApi.Provider value={narration.api}>
          <NarrationContext text={narration.contextText}>
            <div
              ref={boxRef}
              className={clsx(styles.box, border.base)}
              onClick={preventEventPropagation}
            >
              <Landmark
                containerRef={boxRef}
                shouldBindFocus
                delegateFocusByAlias={defaultFocusAlias}
                delegateFocusFromMemory
              >
                {children}
              </Landmark>
            </div>
          </NarrationContext>
        </ModalNarrationApi.Provider>
      </ModalBodyText.Provider>
    </ModalTitleText.Provider>
  )
  return (
    <SemanticRoleProvider role={role}>
      {overlay ? <ModalOverlay onClick={onOverlayClick}>{box}</ModalOverlay> : box}
    </SemanticRoleProvider>
  )
}

/** Or a click in the dialog would count as one beside it. */
const preventEventPropagation = (event: Event) => event.stopPropagation()

Modal.Header = ModalHeader
Modal.Text = ModalText
Modal.Paragraphs = ModalParagraphs
Modal.List = ModalList
Modal.OrderedList = ModalOrderedList
Modal.Content = ModalContent
Modal.Buttons = ModalButtons
Modal.Overlay = ModalOverlay
Modal.Progress = ModalProgress
Modal.InformativeProgress = ModalInformativeProgress
Modal.Spinner = ModalSpinner
Modal.Checkbox = ModalCheckbox
Modal.TextField = ModalTextField
Modal.FocusManager = ModalFocusManagerProvider
Modal.useIsAnyModalVisible = useIsAnyModalVisible
