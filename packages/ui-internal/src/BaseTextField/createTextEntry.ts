import { KeyboardKey } from '@pallix/gamepad-visual'
import { createFacet } from '@pallix/vessa'
import type { RefObject } from 'react'
import { createEmptyTextInputChange, type TextInputChange } from './keyboardCallbacks'

export type TextElement = HTMLInputElement | HTMLTextAreaElement

/** Replaces the text of the field, for instance one that its owner does not accept. */
export type SetValue = (text?: string) => void

export interface TextEntryCallbacks {
  /** Called after each edit. */
  onChange?: (text: string, change: TextInputChange) => void
  /** Called whenever editing ends; that can be twice in a row. */
  onBlur?: (text: string, setValue: SetValue) => unknown
  onFocus?: () => void
  onSelectedChange?: (isSelected: boolean) => void
  onTab?: () => void
  /** Called before a key changes the text, and can prevent that. */
  onKeyDown?: (event: KeyboardEvent) => void
  /** Lets editing go on while focus is on another control. */
  disableBlurOnDeselect?: boolean
}

/** What the field's component last rendered with. */
export interface Surroundings {
  callbacks: TextEntryCallbacks
  inputChangesOverride?: TextInputChange
  narrateEdit: (text: string, change: TextInputChange) => void
}

/** Whether the player has just left a field by Tab, and types on in the one that it leads to. */
let isTypingOn = false

/**
 * The two states of a field, selected and being edited, and all that moves it between them. The game
 * writes the text into the element itself; the page only hears of it.
 */
export function createTextEntry(
  input: RefObject<TextElement>,
  latest: { readonly current: Surroundings },
) {
  const isEditing = createFacet({ initialValue: false })
  const isActive = () => input.current !== null && document.activeElement === input.current

  // Text

  /** Texts that the owner was told of and has not answered with yet, oldest first. */
  let unanswered: string[] = []

  const report = (text: string, change?: TextInputChange) => {
    const { callbacks, inputChangesOverride } = latest.current
    if (!callbacks.onChange) return
    unanswered.push(text)
    callbacks.onChange(text, change ?? inputChangesOverride ?? createEmptyTextInputChange())
  }

  const setValue: SetValue = (text = '') => {
    if (!input.current) return
    input.current.value = text
    report(text)
  }

  /** Brings the element in line with its owner, except by an answer that typing has overtaken. */
  const takeValue = (value = '') => {
    if (!input.current) return
    const answered = unanswered.indexOf(value)
    if (value !== input.current.value && answered >= 0) {
      unanswered.splice(0, answered + 1)
      return
    }
    unanswered = []
    if (value !== input.current.value) input.current.value = value
  }

  const onEdited = (change?: TextInputChange) => {
    if (!input.current || !isActive()) return
    const { narrateEdit, inputChangesOverride } = latest.current
    const { value, maxLength, type } = input.current
    // Numbers are the one kind of text that the view does not hold to its length.
    const text = type === 'number' && maxLength > 0 ? value.slice(0, maxLength) : value
    if (text !== value) input.current.value = text
    const edit = change ?? inputChangesOverride ?? createEmptyTextInputChange()
    const kept = edit.addedChars.length - (value.length - text.length)
    narrateEdit(text, { ...edit, addedChars: edit.addedChars.slice(0, Math.max(0, kept)) })
    report(text, change)
  }

  // Selecting and editing

  const onSelectedChange = (isSelected: boolean) => {
    const { callbacks } = latest.current
    callbacks.onSelectedChange?.(isSelected)
    if (isSelected && isTypingOn) typeOn()
    if (isSelected || callbacks.disableBlurOnDeselect) return
    if (isActive()) input.current?.blur()
    if (isEditing.get() === true) endEditing(false)
  }

  /** Stays known after the field was disabled and the element has gone. */
  let edited: TextElement | null = null

  const endEditing = (staysSelected: boolean, element = input.current) => {
    if (!element) return
    // What is no number, such as a "-" alone, stays on show although the value is empty.
    if (element.value === '') element.value = ''
    isEditing.set(false)
    latest.current.callbacks.onBlur?.(element.value, setValue)
    onSelectedChange(staysSelected)
  }

  const startEditing = () => input.current?.focus({ preventScroll: true })

  /** The next letter takes the place of a short text, such as one that the field begins with. */
  const typeOn = () => {
    isTypingOn = false
    startEditing()
    if (input.current?.type !== 'textarea') input.current?.select()
  }

  const onFocus = () => {
    edited = input.current
    isEditing.set(true)
    latest.current.callbacks.onFocus?.()
    onSelectedChange(true)
  }

  const dismiss = () => {
    if (!isActive()) return
    input.current?.blur()
    endEditing(true)
  }

  const onTabbed = () => {
    if (isActive()) latest.current.callbacks.onTab?.()
  }

  const onDisabled = () => {
    unanswered = []
    if (isEditing.get() === true) endEditing(false, edited)
  }

  const onBlur = () => {
    // After a look at another window, players type on.
    if (!isActive()) endEditing(false)
  }

  const onKeyDown = (event: KeyboardEvent) => {
    latest.current.callbacks.onKeyDown?.(event)
    const { keyCode } = event
    if (keyCode === KeyboardKey.TAB) {
      // A browser would look for the next field itself, and leave the page after the last one. With
      // this field at rest, the same key moves the focus as it does everywhere.
      dismiss()
      isTypingOn = true
      setTimeout(() => {
        isTypingOn = false
      })
    }
    // A browser would count up and down.
    const isArrow = keyCode === KeyboardKey.UP || keyCode === KeyboardKey.DOWN
    if (isArrow && input.current?.type === 'number') event.preventDefault()
  }

  return {
    isEditing,
    takeValue,
    onEdited,
    onSelectedChange,
    startEditing,
    dismiss,
    onTabbed,
    onDisabled,
    /** For the element that holds the text. */
    elementHandlers: { onFocus, onBlur, onKeyDown },
  }
}
