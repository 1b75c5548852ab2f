// @vitest-environment jsdom
import { ModalManager } from '@pallix/modal-manager'
import { click, gameFacets, leave, point, settle, show } from '@pallix/testing'
import { Button } from '@pallix/ui'
import { PROFANITY_FILTER_FACET } from '@vanilla/engine'
import { afterEach, expect, it, vi } from 'vitest'
import { VanillaTextField, type VanillaTextFieldProps } from '.'

afterEach(leave)

// Each row names the props, then what the field holds and whether the text counts as refused once
// the player has left. The third row has a check of its own that returns nothing, so the filter
// stays out of it although filterProfanity is set.
it.each<[string, VanillaTextFieldProps, { text: string; isRefused: boolean }]>([
  ['clears a profane text', { filterProfanity: true }, { text: '', isRefused: true }],
  [
    'can leave the text to the player',
    { filterProfanity: true, clearOnProfanity: false },
    { text: 'oh darn', isRefused: true },
  ],
  [
    'leaves the judgement to a check of its own',
    { filterProfanity: true, onBlur: () => {} },
    { text: 'oh darn', isRefused: false },
  ],
  ['takes every text unless told otherwise', {}, { text: 'oh darn', isRefused: false }],
])('%s', (_what, props, { text, isRefused }) => {
  const { Game } = gameFacets({
    [PROFANITY_FILTER_FACET]: { isProfanityInString: (text: string) => text.includes('darn') },
  })
  const onChange = vi.fn()
  show(
    <Game>
      <ModalManager>
        <VanillaTextField value="oh darn" onChange={onChange} {...props} />
      </ModalManager>
    </Game>,
  )
  const input = document.querySelector('input')!
  // The press on the frame puts the player into the field; without it the blur below would have
  // nothing to end.
  click(input.parentElement!)
  input.blur()
  settle()
  expect(input.value).toBe(text)
  // A cleared field tells of it once through onChange, and an untouched one not at all.
  expect(onChange.mock.calls.map(([text]) => text)).toEqual(text ? [] : [''])
  // The shake follows from the returned result and the dialog from the warning, so both are
  // checked against the same expectation.
  expect(input.classList.contains('horizontalShake')).toBe(isRefused)
  expect(document.body.textContent?.includes('ProfanityWarningModalRoute.title')).toBe(isRefused)
})

it('answers the press that takes the player out of the field with the warning alone', () => {
  const { Game } = gameFacets({
    [PROFANITY_FILTER_FACET]: { isProfanityInString: (text: string) => text.includes('darn') },
  })
  const save = vi.fn()
  show(
    <Game>
      <VanillaTextField value="oh darn" filterProfanity clearOnProfanity={false} />
      <Button onClick={save}>Save</Button>
    </Game>,
  )
  const input = document.querySelector('input')!
  // The button comes after the field in the tree, so it is the last focusable element.
  const button = [...document.querySelectorAll('[data-focusable-id]')].at(-1)!
  // The view takes the keyboard away as the mouse goes down, or leaves that to the focus.
  for (const loseKeyboard of [() => input.blur(), () => {}]) {
    // The text stays in the field, as clearOnProfanity is off, so each round enters it again and
    // is refused again.
    click(input.parentElement!)
    point(button, 'mousemove', 'mousedown')
    loseKeyboard()
    point(button, 'mouseup', 'click')
    // The mousedown ended the editing and the refusal spent the press, so the mouseup and click
    // that belong to it must not save.
    expect(save).not.toHaveBeenCalled()
  }
  // The field is no longer being edited, so nothing is refused and a new press gets through.
  click(button)
  expect(save).toHaveBeenCalledTimes(1)
})
