// @vitest-environment jsdom
import { ModalManager } from '@pallix/modal-manager'
import { click, leave, settle, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { ModalMenuDropdown } from '.'

afterEach(leave)

it('shows the first option of its value, and hands on a choice before the menu closes', () => {
  // Two options share the value 1, so a label of "One" rather than "Another one" shows that the
  // first match wins.
  const options = [
    { value: 1, label: 'One' },
    { value: 1, label: 'Another one' },
    { value: 2, label: 'Two' },
  ]
  // No option has the value 0, so the button has to start on the placeholder "None".
  const value = createFacet({ initialValue: 0 })
  const isMenuOpen = () => document.body.textContent?.includes('Numbers')
  const choices: unknown[] = []
  // Notes beside the value whether the menu's title is still on the page during the call. Since
  // the dropdown calls `onItemSelect` before `hide`, choosing "Two" must leave `[2, true]`.
  const choose = (value: number) => choices.push([value, isMenuOpen()])
  const page = show(
    <ModalManager>
      <ModalMenuDropdown
        title="Numbers"
        options={options}
        value={value}
        onItemSelect={choose}
        placeholderText="None"
      />
    </ModalManager>,
  )
  const button = page.querySelector('[data-focusable-id]')!
  const labels = [button.textContent]
  value.set(1)
  labels.push(button.textContent)
  expect(labels).toEqual(['None', 'One'])

  click(button)
  settle()
  expect(isMenuOpen()).toBe(true)
  const two = [...page.querySelectorAll('[data-focusable-id]')].find(
    (item) => item.textContent === 'Two',
  )
  click(two!)
  settle()
  expect(choices).toEqual([[2, true]])
  // `choose` doesn't set `value` to 2, so the button still reads "One" after the choice. The
  // dropdown keeps no choice of its own.
  expect([isMenuOpen(), button.textContent]).toEqual([false, 'One'])
})

it('has its words in the colour that goes with its button', () => {
  const page = show(
    <ModalManager>
      <ModalMenuDropdown
        title=""
        options={[]}
        value={0}
        onItemSelect={() => {}}
        buttonRole="primary"
      />
    </ModalManager>,
  )
  expect(page.innerHTML).not.toContain('secondary-text')
})
