// @vitest-environment jsdom
import { ButtonType } from '@pallix/gamepad-visual'
import { click, leave, point, press, settle, show, spoken } from '@pallix/testing'
import { createFacet, Mount, NO_VALUE, type Facet } from '@pallix/vessa'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { Button } from '../Button'
import type { ModalHeaderProps } from './Header'
import { Modal } from './Modal'

const wait = (ms = 500) => {
  vi.advanceTimersByTime(ms)
  settle()
}
const items = () => [...document.querySelectorAll('[data-focusable-id]')]
const box = () => document.querySelector('.box')!

// The fake clock also stands in for Date.now, by which the narration measures its threshold.
beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

describe('What a dialog says', () => {
  it('begins with its title and kind, then has the parts as they came', () => {
    const hasMore = createFacet({ initialValue: false })
    const note = createFacet({ initialValue: 'A note' })
    show(
      <Modal modalTypeNarrationHint="Menu">
        <Modal.Header onClose={() => {}}>Title</Modal.Header>
        <Mount when={hasMore}>
          <Modal.Text narrationText="Later">Later</Modal.Text>
        </Mount>
        <Modal.Text narrationText={note}>A note</Modal.Text>
        <Modal.Text narrationText={false}>Silent</Modal.Text>
        <Modal.OrderedList items={['one', 'two']} />
        <Modal.List items={['three']} />
      </Modal>,
    )
    press(ButtonType.DOWN)
    wait()
    // Localized words come as their keys here. The text given as false leaves no gap, since its
    // empty entry is filtered out before joining.
    const start = 'Title . hbui.Modal.narrationModalComponentType . Menu . '
    expect(spoken.at(-1)).toContain(`${start}A note . 1. one . 2. two . three . hbui.TitleBar`)

    // The new part takes its id only now, on mounting, so it is said last although it stands right
    // below the header. The note keeps its id and with it its place.
    hasMore.set(true)
    note.set('Another')
    wait()
    expect(spoken.at(-1)).toContain(`${start}Another . 1. one . 2. two . three . Later`)
  })

  it('says its text once, and again to those who come back to it', () => {
    show(
      <Modal defaultFocusAlias="text">
        <Modal.Header>Title</Modal.Header>
        <Modal.Content gamepadAlias="text">
          <Modal.Text narrationText="Text">Text</Modal.Text>
        </Modal.Content>
        <Modal.Buttons>
          <Button>Go on</Button>
        </Modal.Buttons>
      </Modal>,
    )
    wait()
    // The dialog's context already holds the text of the content. The exact match would fail if
    // the focused content said it a second time.
    expect(spoken.at(-1)).toBe('Title . hbui.Modal.narrationModalComponentType . Text')
    // Down goes to the button and up returns to the content, where title and text are said again
    // but not the kind of dialog.
    for (const button of [ButtonType.DOWN, ButtonType.UP]) {
      press(button)
      wait()
    }
    expect(spoken.at(-1)).toBe('Title . Text')
  })

  it('tells of a running progress at most every two seconds', () => {
    const percentage = createFacet({ initialValue: 0 })
    show(
      <Modal>
        <Modal.Header onClose={() => {}}>Copying</Modal.Header>
        <Modal.InformativeProgress percentage={percentage} narrationText={mapToText(percentage)} />
      </Modal>,
    )
    press(ButtonType.DOWN)
    wait()
    const texts = []
    // The first text is taken on mounting, half a second before the loop. Thirty steps of 100 ms
    // make three seconds: a new text passes about 1.5 seconds in, and the next would need 3.5, so
    // two different ones are heard.
    for (let step = 1; step <= 30; step++) {
      percentage.set(step)
      wait(100)
      texts.push(spoken.at(-1))
    }
    expect(new Set(texts).size).toBe(2)
  })
})

/** A facet of the number as it is read aloud. */
function mapToText(facet: Facet<number>): Facet<string> {
  return {
    get: () => String(facet.get()),
    observe: (listener) =>
      facet.observe((value) => {
        if ((value as unknown) !== NO_VALUE) listener(`${value} done`)
      }),
  }
}

// Each row has a name, the header props given and the handlers that B should call. B goes back
// only where the dialog can also be closed, and then leaves onClose alone.
it.each<[string, (keyof ModalHeaderProps)[], string[]]>([
  ['closes', ['onClose'], ['onClose']],
  ['goes back', ['onBack', 'onClose'], ['onBack']],
  ['does nothing where it cannot close', ['onBack'], []],
  ['does nothing while that is hidden', ['onClose', 'hideCloseButton'], []],
])('B %s, given %o', (_, given, expected) => {
  const called: string[] = []
  const all = {
    onBack: () => called.push('onBack'),
    onClose: () => called.push('onClose'),
    hideCloseButton: true,
  }
  // Picks just the named props, so hideCloseButton is absent where a row does not list it.
  const props = Object.fromEntries(given.map((name) => [name, all[name as keyof typeof all]]))
  show(
    <Modal>
      <Modal.Header {...props}>Title</Modal.Header>
    </Modal>,
  )
  press(ButtonType.B)
  expect(called).toEqual(expected)
  // The button stays, seen or not.
  click(items().at(-1)!)
  // Where B did nothing the calls go from 0 to 1, so the handler works and only B was held back.
  expect(called).toHaveLength(expected.length + 1)
})

it('hears the first press, also where its header has no button', () => {
  const onClick = vi.fn()
  show(
    <Modal>
      <Modal.Header>Title</Modal.Header>
      <Modal.Buttons>
        <Button onClick={onClick}>Go on</Button>
      </Modal.Buttons>
    </Modal>,
  )
  // No wait comes before the press: the button has to hold the focus as soon as the dialog is
  // shown.
  press(ButtonType.A)
  wait()
  expect(onClick).toHaveBeenCalledOnce()
})

it('tells clicks beside the box from clicks inside', () => {
  const onOverlayClick = vi.fn()
  show(<Modal onOverlayClick={onOverlayClick}>Content</Modal>)
  click(box())
  // Pressed inside and let go outside, a browser clicks out there.
  point(box(), 'mousedown')
  // The overlay remembers the box from the mousedown, while the click has the box's parent as its
  // target. The two differ, so the click is dropped.
  point(box().parentElement!, 'mouseup', 'click')
  expect(onOverlayClick).not.toHaveBeenCalled()
  click(box().parentElement!)
  expect(onOverlayClick).toHaveBeenCalledOnce()
})

it('is known to be up until the last dialog has gone', () => {
  const isFirst = createFacet({ initialValue: true })
  const isSecond = createFacet({ initialValue: true })
  let isAnyVisible: Facet<boolean> | undefined
  const Probe = () => {
    isAnyVisible = Modal.useIsAnyModalVisible()
    return null
  }
  show(
    <Modal.FocusManager>
      <Probe />
      <Mount when={isFirst}>
        <Modal />
      </Mount>
      <Mount when={isSecond}>
        <Modal />
      </Mount>
    </Modal.FocusManager>,
  )
  // Each state is read before its dialog goes. The count runs 2, 1, 0, so the facet is true twice
  // and false only at the end.
  const states = [isFirst, isSecond].map((isShown) => {
    const before = isAnyVisible?.get()
    isShown.set(false)
    settle()
    return before
  })
  expect([...states, isAnyVisible?.get()]).toEqual([true, true, false])
})

it('has its texts read one by one where the content holds a control', () => {
  const hasControl = createFacet({ initialValue: false })
  show(
    <Modal>
      <Modal.Content>
        <Modal.Text narrationText="One">One</Modal.Text>
        <Modal.Text narrationText="Two">Two</Modal.Text>
        <Mount when={hasControl}>
          <Modal.Checkbox title="Really" />
        </Mount>
      </Modal.Content>
    </Modal>,
  )
  expect(items()).toHaveLength(1)
  // Until now the content is one stop, read as a whole. With a checkbox in it each text becomes a
  // stop of its own, which makes three.
  hasControl.set(true)
  settle()
  expect(items().map((item) => item.textContent)).toEqual(['One', 'Two', 'Really'])
})
