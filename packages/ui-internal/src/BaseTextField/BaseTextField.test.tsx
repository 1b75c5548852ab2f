// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, point, press, show, spoken, stateOf } from '@pallix/testing'
import { InteractivePrimitive } from '@pallix/ui-primitive'
import { createFacet } from '@pallix/vessa'
import type { ReactNode } from 'react'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { BaseTextField, type BaseTextFieldProps } from './BaseTextField'
import { OnChangeProvider, type KeyboardCallbacks } from './keyboardCallbacks'

type Listener = Parameters<KeyboardCallbacks['changedCB']>[0]
/**
 * Both are set only when the mounted field subscribes, so a test must call showField before it
 * uses them.
 */
let changed: Listener
let submit: () => void
const keyboard: KeyboardCallbacks = {
  // The comma expression keeps the listener for the tests to call, and the no-op it returns stands
  // for the unsubscribe function.
  changedCB: (listener) => ((changed = listener), () => {}),
  submittedCB: (listener) => ((submit = listener), () => {}),
  dismissedCB: () => () => {},
  tabbedCB: () => () => {},
}

/**
 * These facets and mocks are shared by all tests, so beforeEach has to put them back.
 */
const value = createFacet({ initialValue: '' })
const disabled = createFacet({ initialValue: false })
const onBlur = vi.fn()
const onSelectedChange = vi.fn()
const onClear = vi.fn()

const field = () => document.querySelector('[data-testid="name"]')!
/**
 * Looked up anew on each call, because the field renders another element after it was disabled,
 * and none while it is.
 */
const input = () => document.querySelector('input')!
const isEditing = () => document.activeElement === input()

/**
 * The given props are spread last, so a test can replace any default, such as onBlur.
 */
function showField(props?: BaseTextFieldProps, others: ReactNode = <p />) {
  show(
    <OnChangeProvider value={keyboard}>
      <BaseTextField
        data-testid="name"
        label="Name"
        placeholder="Anything"
        value={value}
        disabled={disabled}
        onBlur={onBlur}
        onSelectedChange={onSelectedChange}
        {...props}
      />
      {others}
    </OnChangeProvider>,
  )
}

/** The game writes into the element, then tells of it. */
function type(text: string) {
  // Has to be read before the element is overwritten. It holds only for text that grows at its
  // end: "old w" over "old" gives " w".
  const addedChars = text.slice(input().value.length)
  input().value = text
  changed({ addedChars, removedChars: '', invalidChars: '', index: 0 })
}

beforeEach(() => {
  vi.useFakeTimers()
  vi.clearAllMocks()
  value.set('')
  disabled.set(false)
})
afterEach(() => {
  leave()
  vi.useRealTimers()
})

describe('A text field', () => {
  it('is edited after a press, and selected but at rest after a submit or B', () => {
    showField({ narrationText: 'The name' })
    // The list is built after showField, since submit has no value until then.
    for (const end of [submit, () => press(ButtonType.B)]) {
      press(ButtonType.A)
      vi.advanceTimersByTime(200)
      expect(isEditing()).toBe(true)
      expect(field().className).not.toContain('focused focused')
      end()
      expect(isEditing()).toBe(false)
      // Only the last call counts: dismiss blurs the element, whose handler ends the editing as
      // unselected, and then ends it once more as selected.
      expect(onBlur).toHaveBeenLastCalledWith('', expect.any(Function))
      expect(onSelectedChange).toHaveBeenLastCalledWith(true)
      expect(stateOf(field())).toContain('focused')
      spoken.length = 0
      vi.advanceTimersByTime(200)
      expect(spoken).toContain('The name')
    }
  })

  it('tells the owner of each edit and reads it aloud', () => {
    const onChange = vi.fn()
    showField({ onChange })
    // The element takes the "a", but without the keyboard the edit is dropped. The next call
    // therefore adds just "b", and onChange hears "ab" alone.
    type('a')
    expect(onChange).not.toHaveBeenCalled()
    click(field())
    type('ab')
    expect(onChange).toHaveBeenCalledExactlyOnceWith('ab', expect.objectContaining({ index: 0 }))
    vi.advanceTimersByTime(200)
    expect(spoken.at(-1)).toContain('b hbui.BaseTextField.addedNarration . ab')
  })

  it('is not read as a whole between edits, however late its owner answers', () => {
    const narrationText = createFacet({ initialValue: 'Name: a' })
    showField({ narrationText })
    press(ButtonType.A)
    vi.advanceTimersByTime(200)
    type('ab')
    vi.advanceTimersByTime(200)
    // Drops what was spoken for the edit itself, so that only a reading of the whole field could
    // fill the list again.
    spoken.length = 0
    narrationText.set('Name: ab')
    vi.advanceTimersByTime(400)
    expect(spoken).toEqual([])
    submit()
    vi.advanceTimersByTime(400)
    expect(spoken).toEqual(['Name: ab'])
  })

  it('takes what its owner sets, but no answer that typing has overtaken', () => {
    value.set('old')
    // Without an onChange nothing is noted as unanswered, and the late "old w" below would
    // overwrite the text.
    showField({ onChange: () => {} })
    expect(input().value).toBe('old')
    click(field())
    type('old w')
    type('old wo')
    // Unanswered are "old w" and "old wo". The first is found there and differs from the element,
    // so it is only struck off. "old wo" then matches the element and empties the list, and "" is
    // taken as the owner's own change.
    value.set('old w')
    expect(input().value).toBe('old wo')
    value.set('old wo')
    value.set('')
    expect(input().value).toBe('')
  })

  it('takes no more digits than it has room for', () => {
    const onChange = vi.fn()
    showField({ onChange, isNumber: true, maxLength: 4 })
    click(field())
    type('4096')
    // The fifth digit is cut off again, yet the edit is still reported, hence "4096" twice.
    type('40965')
    expect(input().value).toBe('4096')
    expect(onChange.mock.calls.map(([text]) => text)).toEqual(['4096', '4096'])
  })

  it('lets the owner replace a text that it refuses', () => {
    const onChange = vi.fn()
    showField({ onChange, onBlur: (text, setValue) => text === 'bad' && setValue('good') })
    click(field())
    type('bad')
    submit()
    // onBlur runs twice here. The first call gets "bad" and replaces it, the second gets "good"
    // and leaves it alone.
    expect(input().value).toBe('good')
    expect(onChange).toHaveBeenLastCalledWith('good', expect.objectContaining({ index: -1 }))
  })

  it('goes on being edited after a press beside its text or a look at another window', () => {
    showField({}, <InteractivePrimitive data-testid="other" />)
    // dispatchEvent returns false when a handler has prevented the default, which here is the move
    // of the keyboard focus.
    const takesKeyboard = (element: Element) =>
      element.dispatchEvent(new MouseEvent('mousedown', { bubbles: true, cancelable: true }))
    expect(takesKeyboard(field())).toBe(true)
    click(field())
    expect([takesKeyboard(field()), takesKeyboard(input())]).toEqual([false, true])
    // A dispatched event leaves document.activeElement as it was, and the entry ends editing only
    // when the element is no longer active.
    input().dispatchEvent(new FocusEvent('blur'))
    expect(onBlur).not.toHaveBeenCalled()

    input().blur()
    expect(onBlur).toHaveBeenCalledTimes(1)
    expect(onSelectedChange).toHaveBeenLastCalledWith(false)
    // It is still where A would act.
    press(ButtonType.LEFT)
    expect(field().className).toContain('focused focused')

    click(field())
    point(document.querySelector('[data-testid="other"]')!, 'focusin')
    // Losing the selection blurs the element, and that already ends the editing, so onBlur is
    // called just once more.
    expect(onBlur).toHaveBeenCalledTimes(2)
  })

  it('ends the editing where the keyboard is taken away during the press that began it', () => {
    showField()
    press(ButtonType.A)
    vi.advanceTimersByTime(60)
    expect(isEditing()).toBe(true)
    input().blur()
    expect(onBlur).toHaveBeenCalledTimes(1)
  })

  it('ends the editing when it becomes disabled, and shows the value in both forms', () => {
    showField()
    click(field())
    type('abc')
    disabled.set(true)
    // The value facet still holds "", so "abc" can only come from the element that was being
    // edited.
    expect(onBlur).toHaveBeenCalledWith('abc', expect.any(Function))
    expect(document.querySelector('input')).toBeNull()
    value.set('from the game')
    expect(field().textContent).toContain('from the game')
    disabled.set(false)
    expect(input().value).toBe('from the game')
  })

  it('shows its placeholder only while empty and at rest, and a clear button only while not', () => {
    showField({ showClearOptionWhenValueExists: true, onClear })
    const isPlaceholderShown = () =>
      document.querySelector<HTMLElement>('.placeholder')!.style.display === 'flex'
    const clear = () => document.querySelector('.clear')
    expect([isPlaceholderShown(), clear()]).toEqual([true, null])
    click(field())
    expect(isPlaceholderShown()).toBe(false)
    submit()
    expect(isPlaceholderShown()).toBe(true)
    value.set('a')
    expect(isPlaceholderShown()).toBe(false)
    // The mock changes nothing, so the "a" stays: emptying the text is up to the owner. The press
    // must not begin editing either.
    click(clear()!)
    expect(onClear).toHaveBeenCalledTimes(1)
    expect([input().value, isEditing()]).toEqual(['a', false])

    click(field())
    // During editing the button can't be focused, so pressing it leaves the keyboard with the
    // text.
    click(clear()!)
    expect(onClear).toHaveBeenCalledTimes(2)
    expect(isEditing()).toBe(true)
  })
})
