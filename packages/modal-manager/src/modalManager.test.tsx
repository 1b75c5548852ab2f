// @vitest-environment jsdom
import type { ReactNode } from 'react'
import { createFacet, Mount, render } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import { Unwrap } from '@pallix/vessa/Unwrap'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { ModalManager, registerModal, useCloseThisModal, useHideModal } from '.'

let root: HTMLElement
/**
 * Counts how often NoticeA renders, for the test on equal props. It starts from zero in each test.
 */
let drawings = 0
beforeEach(() => {
  root = document.createElement('div')
  drawings = 0
})

afterEach(() => vi.restoreAllMocks())

interface NoticeProps {
  text?: string
}

/**
 * Registered once for all tests; the default text shows when a modal is drawn without a payload.
 */
const A = registerModal(function NoticeA({ text = 'empty' }: NoticeProps) {
  drawings++
  return <>A:{text}</>
})
const B = registerModal(function NoticeB({ text = 'empty' }: NoticeProps) {
  return <>B:{text}</>
})

describe('modals that are shown by a call', () => {
  it.each([true, false])('cover each other, and do nothing without a manager (%s)', (isManaged) => {
    // The screen fills these in while rendering, so the steps below can call from outside what the
    // hooks returned.
    let showA: (payload?: NoticeProps) => void = () => {}
    let showB = showA
    let hide = () => {}
    function Screen() {
      showA = A.useShowModal()
      showB = B.useShowModal()
      hide = useHideModal()
      return <>screen </>
    }
    render(
      isManaged ? (
        <ModalManager>
          <Screen />
        </ModalManager>
      ) : (
        <Screen />
      ),
      root,
    )

    const steps = [
      () => showA({ text: '1' }),
      () => showB(),
      () => showB({ text: '2' }),
      hide,
      hide,
      hide,
      hide,
    ]
    const seen = steps.map((step) => {
      step()
      return root.textContent?.replace('screen ', '')
    })
    // With a manager the stack grows to A:1, B:empty, B:2, and each hide uncovers the one below.
    // The last hide meets an empty stack and changes nothing. Without a manager all seven steps
    // leave only the screen's own text, which is cut off above.
    expect(seen).toEqual(
      isManaged ? ['A:1', 'B:empty', 'B:2', 'B:empty', 'A:1', '', ''] : steps.map(() => ''),
    )
  })
})

it('goes with the screen that has shown it, as does what it shows itself, and leaves those of others', () => {
  const First = registerModal(function First() {
    showSecond = A.useShowModal()
    closeFirst = useCloseThisModal()
    return <>first</>
  })
  let showFirst: () => void = () => {}
  let showSecond: (payload?: NoticeProps) => void = () => {}
  let closeFirst = () => {}
  let showOther: () => void = () => {}
  function Screen() {
    showFirst = First.useShowModal()
    return null
  }
  function OtherScreen() {
    showOther = First.useShowModal()
    return null
  }
  const isThere = createFacet({ initialValue: true })
  render(
    <ModalManager>
      <OtherScreen />
      <Mount when={isThere}>
        <Screen />
      </Mount>
    </ModalManager>,
    root,
  )
  // OtherScreen's modal lies at the bottom, Screen's above it, and A:1, shown from inside a modal,
  // on top. Closing the modal that showed A:1 leaves A:1 standing. When Screen unmounts, A:1 goes
  // too, and OtherScreen's modal is uncovered.
  const seen = [
    () => showOther(),
    () => showFirst(),
    () => showSecond({ text: '1' }),
    () => closeFirst(),
    () => isThere.set(false),
  ].map((step) => {
    // Effects run on both sides of the step, so that the text is read after any cleanup the step
    // has caused.
    runEffects()
    step()
    runEffects()
    return root.textContent
  })
  expect(seen).toEqual(['first', 'first', 'A:1', 'A:1', 'first'])
})

it('takes itself off the stack, not what has come to lie on it', () => {
  let closeNotice = () => {}
  const Notice = registerModal(function Notice() {
    closeNotice = useCloseThisModal()
    return <>notice</>
  })
  let showNotice = () => {}
  let showA: (payload?: NoticeProps) => void = () => {}
  let hide = () => {}
  function Screen() {
    showNotice = Notice.useShowModal()
    showA = A.useShowModal()
    hide = useHideModal()
    return null
  }
  render(
    <ModalManager>
      <Screen />
    </ModalManager>,
    root,
  )
  showNotice()
  showA({ text: '1' })
  // Notice lies under A here. Hiding the top instead would take A away and leave "notice" on
  // screen.
  closeNotice()
  expect(root.textContent).toBe('A:1')
  // Nothing is left below A, which shows that the notice had really gone from the stack.
  hide()
  expect(root.textContent).toBe('')
})

describe('modals that a screen declares', () => {
  const show = (node: ReactNode) => render(<ModalManager>{node}</ModalManager>, root)

  it('follow their props, also while another covers them, and leave with the screen', () => {
    // In development React warns of props that are handed over during a render, as they must be.
    vi.spyOn(console, 'error').mockImplementation(() => {})
    const text = createFacet({ initialValue: '1' })
    const isA = createFacet({ initialValue: true })
    const isB = createFacet({ initialValue: false })
    show(
      <>
        <Mount when={isA}>
          <Unwrap data={text}>{(value) => <A.Component text={value} />}</Unwrap>
        </Mount>
        <Mount when={isB}>
          <B.Component />
        </Mount>
      </>,
    )
    runEffects()
    expect(root.textContent).toBe('A:1')
    // No effects are run before the next check: the new text has to arrive with the render itself.
    text.set('2')
    expect(root.textContent).toBe('A:2')
    isB.set(true)
    runEffects()
    // A is covered now, so its entry changes in place lower in the stack and B stays drawn. The
    // new text appears only once B has left.
    text.set('3')
    expect(root.textContent).toBe('B:empty')
    isB.set(false)
    runEffects()
    expect(root.textContent).toBe('A:3')
    isB.set(true)
    runEffects()
    // A leaves from underneath B, so nothing may come back when B goes as well.
    isA.set(false)
    runEffects()
    expect(root.textContent).toBe('B:empty')
    isB.set(false)
    runEffects()
    expect(root.textContent).toBe('')
  })

  it('are not drawn again for equal props', () => {
    const count = createFacet({ initialValue: 0 })
    // Each new count calls the child function again, which makes a new props object with the same
    // text in it.
    show(<Unwrap data={count}>{() => <A.Component text="same" />}</Unwrap>)
    runEffects()
    // Taken after the first effects, so the number of drawings needed to show the modal does not
    // matter.
    const before = drawings
    count.set(1)
    runEffects()
    expect(drawings).toBe(before)
  })

  it('are shown and hidden through useModal', () => {
    const states: unknown[] = []
    function Screen() {
      const { isVisible, show, hide } = A.useModal()
      // Observed before `show`, so that the initial false is recorded too; `show` and `hide` then
      // add true and false. The last true comes from a second `useModal` that starts out visible.
      isVisible.observe((value) => states.push(value))
      show()
      hide()
      states.push(A.useModal(true).isVisible.get())
      return null
    }
    show(<Screen />)
    expect(states).toEqual([false, true, false, true])
  })
})
