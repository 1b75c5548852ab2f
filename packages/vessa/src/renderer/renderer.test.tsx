// @vitest-environment jsdom
import { Component, createRef, useState, type ReactNode } from 'react'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { createFacet } from '../core/createFacet'
import { NO_VALUE, type Facet } from '../core/facet'
import { createPortal, render } from '.'
import { targetContainer } from './container'

let root: HTMLElement
// Each test gets an element of its own that is never attached to the document, so what it finds in
// there is what it drew or put there itself.
beforeEach(() => {
  root = document.createElement('div')
})

/** A facet that tells how many observers it has. */
function counted<T>(initialValue: T | typeof NO_VALUE) {
  const facet = createFacet<T>({ initialValue })
  const counts = { live: 0, ever: 0 }
  // Wraps the real subscription. `live` goes down on every call of the returned function without a
  // check, so an observer that is released twice shows as a negative count, and one that is never
  // released stays above zero.
  const observe: Facet<T>['observe'] = (listener) => {
    counts.live++
    counts.ever++
    const unsubscribe = facet.observe(listener)
    return () => {
      counts.live--
      unsubscribe()
    }
  }
  // Reading through `get` isn't counted, only observing is.
  return { facet: { get: () => facet.get(), observe }, counts }
}

/** Draws the nodes one after another in the same place. */
function draw(node: ReactNode) {
  // `Stage` fills this in while it renders. The root is synchronous, so `show` is the real setter
  // by the time `render` returns and `again` can be called at once.
  let show: (node: ReactNode) => void = () => {}
  function Stage() {
    const [shown, setShown] = useState(node)
    show = setShown
    return <>{shown}</>
  }
  const unmount = render(<Stage />, root)
  return { again: (next: ReactNode) => show(next), unmount }
}

describe('elements', () => {
  // The namespace is compared as well as the name: a `text` element made as HTML would have the
  // same local name and yet not draw as SVG.
  it.each([
    [<fast-div />, 'div', 'http://www.w3.org/1999/xhtml'],
    [<video />, 'video', 'http://www.w3.org/1999/xhtml'],
    [<fast-svg-text />, 'text', 'http://www.w3.org/2000/svg'],
    [<text />, 'text', 'http://www.w3.org/2000/svg'],
    [<fast-linearGradient />, 'linearGradient', 'http://www.w3.org/2000/svg'],
  ])('draws a kind as its element (%#)', (node, name, namespace) => {
    render(node, root)
    expect(root.firstElementChild).toMatchObject({ localName: name, namespaceURI: namespace })
  })

  it('gives references the nodes of the view', () => {
    const div = createRef<HTMLElement>()
    const text = createRef<Text>()
    render(
      <fast-div ref={div}>
        <fast-text ref={text} text={7} />
      </fast-div>,
      root,
    )
    expect(div.current).toBe(root.firstChild)
    expect(text.current).toBe(div.current?.firstChild)
    // The reference of a text is the DOM text node itself, and the number 7 has become the string
    // '7' in it.
    expect(text.current?.data).toBe('7')
  })

  it('replaces the listener of an event', () => {
    const heard: string[] = []
    const one = () => heard.push('one')
    const two = () => heard.push('two')
    const stage = draw(<fast-div onClick={one} />)
    const element = root.firstChild as HTMLElement
    element.click()
    stage.again(<fast-div onClick={two} />)
    element.click()
    stage.again(<fast-div />)
    element.click()
    // A listener that stayed attached would show here: 'one' would be heard again on the second
    // click, or 'two' on the third.
    expect(heard).toEqual(['one', 'two'])
  })

  it('rewrites and empties raw markup', () => {
    const stage = draw(<fast-div dangerouslySetInnerHTML={{ __html: '<b>1</b>' }} />)
    expect(root.innerHTML).toBe('<div><b>1</b></div>')
    stage.again(<fast-div />)
    expect(root.innerHTML).toBe('<div></div>')
  })
})

describe('bindings', () => {
  it('writes a facet without rendering, from its first value on', () => {
    const name = createFacet<string | undefined>({ initialValue: NO_VALUE })
    const off = createFacet<boolean>({ initialValue: true })
    let renders = 0
    function Field() {
      renders++
      return (
        <fast-input className={name} disabled={off} style={{ opacity: 0.5, color: name }}>
          <fast-text text={name} />
        </fast-input>
      )
    }
    render(<Field />, root)
    const element = root.firstChild as HTMLInputElement
    // While `name` has no value, neither the class nor the color nor the text is written. The
    // plain opacity and the facet that already holds true are.
    expect(element.outerHTML).toBe('<input style="opacity: 0.5;" disabled="">')

    // One call reaches three places: the class, the color and the text.
    name.set('red')
    off.set(false)
    expect(element.outerHTML).toBe('<input style="opacity: 0.5; color: red;" class="red">')
    expect(element.textContent).toBe('red')

    // `NO_VALUE` isn't a value to write, so the text keeps 'red'. `undefined` below is one, and
    // empties both the class and the text.
    name.set(NO_VALUE as unknown as string)
    expect(element.textContent).toBe('red')
    name.set(undefined)
    expect(element.className + element.textContent).toBe('')
    // All of the changes above went from the facets straight to the nodes; the component ran just
    // for the first drawing.
    expect(renders).toBe(1)
  })

  it('observes a facet once for as long as it is given', () => {
    const one = counted('one')
    const two = counted('two')
    const stage = draw(<fast-div id={one.facet} style={{ color: 'red', width: one.facet }} />)
    const element = root.firstChild as HTMLElement
    stage.again(<fast-div id={one.facet} style={{ color: 'blue', width: one.facet }} />)
    // The id and the width are one observer each. The second style record is a new object, but its
    // width holds the same facet, so `ever` stays at 2 while the plain color changes.
    expect(one.counts).toEqual({ live: 2, ever: 2 })

    stage.again(<fast-div id={two.facet} style={{ color: two.facet }} />)
    expect(element.id).toBe('two')
    // The id changes facets, the width goes away and the color turns from plain to bound. That
    // releases both observers of `one` and adds two of `two`.
    expect([one.counts.live, two.counts.live]).toEqual([0, 2])

    stage.again(<fast-div id="plain" />)
    expect(element.id).toBe('plain')
    expect(two.counts.live).toBe(0)
    // A style that goes away leaves its last value.
    expect(element.style.color).toBe('blue')

    stage.again(<fast-div id={one.facet} />)
    stage.again(<fast-div />)
    expect(element.id).toBe('')
    stage.unmount()
    // Two observers from the first drawing and one from the later id make 3. Unmounting must not
    // release that last one again, or `live` would be -1.
    expect(one.counts).toEqual({ live: 0, ever: 3 })
  })

  it('leaves the old facet of a text for the new one', () => {
    const one = counted('one')
    const stage = draw(<fast-text text={one.facet} />)
    stage.again(<fast-text text={createFacet({ initialValue: 'two' })} />)
    expect([root.textContent, one.counts.live]).toEqual(['two', 0])
  })

  it('lets go of a whole subtree when its topmost element goes', () => {
    const { facet, counts } = counted('a')
    const stage = draw(
      <fast-div>
        plain
        <fast-p className={facet}>
          <fast-span style={{ color: facet }}>
            <fast-text text={facet} />
          </fast-span>
        </fast-p>
      </fast-div>,
    )
    // One observer each for the class, the color and the text, at three depths. React has only the
    // topmost element removed from its parent, so those further down must be let go of separately.
    expect(counts.live).toBe(3)
    stage.again(null)
    expect(counts.live).toBe(0)
    expect(root.childNodes).toHaveLength(0)
  })
})

describe('attributes', () => {
  // The two number inputs show that order matters: 'abc' is refused by a number field and leaves
  // no attribute, and `value` is written after `type` even where the props name it first.
  it.each([
    [<fast-textarea maxLength={5} rows={2} />, '<textarea maxlength="5" rows="2"></textarea>'],
    [
      <fast-input maxLength={createFacet<number | undefined>({ initialValue: undefined })} />,
      '<input>',
    ],
    [<fast-svg className="a" viewBox="0 0 1 1" />, '<svg class="a" viewBox="0 0 1 1"></svg>'],
    [<fast-path strokeWidth={2} />, '<path stroke-width="2"></path>'],
    [
      <fast-p cohinline data-narrate={false} data-testid="p" />,
      '<p cohinline="" data-testid="p"></p>',
    ],
    [<fast-input type="number" value="abc" />, '<input type="number">'],
    [<fast-input value="12" type="number" />, '<input type="number" value="12">'],
  ])('writes and removes them (%#)', (node, markup) => {
    const stage = draw(node)
    expect(root.innerHTML).toBe(markup)
    const Kind = (root.firstElementChild as Element).localName as 'input'
    stage.again(<Kind />)
    const left = Array.from((root.firstElementChild as Element).attributes, ({ value }) => value)
    expect(left.join('')).toBe('')
  })

  it('keeps what a field shows when its value goes away', () => {
    const value = createFacet<string | undefined>({ initialValue: 'typed' })
    const stage = draw(<fast-input value={value} />)
    const input = root.firstChild as HTMLInputElement
    stage.again(<fast-input />)
    // What the field shows and its `value` attribute are separate. Dropping the prop takes the
    // attribute away but leaves 'typed' in the field.
    expect([input.value, input.getAttribute('value')]).toEqual(['typed', null])
    stage.again(<fast-input value={value} />)
    // Here the prop is still bound and its facet sends `undefined`, which empties the field as
    // well.
    value.set(undefined)
    expect([input.value, input.getAttribute('value')]).toEqual(['', null])
  })
})

describe('roots', () => {
  it('draws behind what the element holds, and takes only its own down', () => {
    root.innerHTML = '<i></i>'
    const unmount = render(<fast-div />, root)
    expect(root.innerHTML).toBe('<i></i><div></div>')
    unmount()
    // Taking down twice is allowed: the second call draws nothing over nothing, and `<i>` stays.
    unmount()
    expect(root.innerHTML).toBe('<i></i>')
    // Without a container there is still a function to call, so callers need no check of their
    // own.
    expect(render(<fast-div />, null)()).toBeUndefined()
  })

  it('draws a change of state before the call returns', () => {
    const stage = draw('before')
    // There is no `act` and no waiting between this line and the next. A root that put its work
    // off would still show 'before'.
    stage.again('after')
    expect(root.textContent).toBe('after')
  })

  it('forgets what it has taken down', () => {
    const remembered = () => {
      let count = 0
      // Counts the renderer's own linked records instead of the DOM nodes, because a record left
      // behind after its node is gone wouldn't show in the markup.
      for (let child = targetContainer(root).firstChild; child; child = child.next) count++
      return count
    }
    let setCount: (count: number) => void = () => {}
    function Rows() {
      const [count, set] = useState(3)
      setCount = set
      return Array.from({ length: count }, (_, index) => <fast-p key={index} />)
    }
    render(<Rows />, root)
    expect(remembered()).toBe(3)
    setCount(1)
    expect(remembered()).toBe(1)
  })

  it('lets go of what was drawn beside a component that fails', () => {
    const { facet, counts } = counted('a')
    function Failing(): ReactNode {
      throw new Error('render')
    }
    class Boundary extends Component<{ children: ReactNode }> {
      override state = { hasFailed: false }
      static getDerivedStateFromError = () => ({ hasFailed: true })
      override render = () => (this.state.hasFailed ? 'failed' : this.props.children)
    }
    vi.spyOn(console, 'error').mockImplementation(() => {})
    // React reports a caught error to the window as well while under development.
    window.onerror = () => true
    render(
      <Boundary>
        <fast-div className={facet}>
          <fast-text text={facet} />
        </fast-div>
        <Failing />
      </Boundary>,
      root,
    )
    expect(root.textContent).toBe('failed')
    // React can try a failing render more than once, so the exact number is left open. It must be
    // above zero, or the next line would hold merely because nothing was ever observed.
    expect(counts.ever).toBeGreaterThan(0)
    // The `div` was prepared but never reached the page, so no removal of it will come to release
    // its observers.
    expect(counts.live).toBe(0)
  })

  it('keeps what a portal shows when its component renders again', () => {
    const menu = document.createElement('div')
    const stage = draw(createPortal(<fast-p id="one" />, menu))
    const element = menu.firstChild
    stage.again(createPortal(<fast-p id="two" />, menu))
    expect(menu.innerHTML).toBe('<p id="two"></p>')
    // React keeps the children of a portal only while it is given the same container. The same
    // node with a new id shows that both calls for `menu` led to one container.
    expect(menu.firstChild).toBe(element)
  })

  it('keeps several portals beside changing siblings apart', () => {
    const menu = document.createElement('div')
    const tip = document.createElement('div')
    const { facet, counts } = counted('x')
    // The paragraph goes and comes back in front of the portals. They are its siblings in React's
    // tree, but their nodes live in other elements, so they must not serve as the place to insert
    // it before.
    const picture = (first: boolean) => (
      <>
        {first && <fast-p />}
        {createPortal(<fast-text text={facet} />, menu)}
        {createPortal(<fast-text text={facet} />, tip)}
      </>
    )
    const stage = draw(picture(true))
    stage.again(picture(false))
    stage.again(picture(true))
    // One live observer for each portal: neither was lost or doubled while the sibling changed.
    expect([menu.textContent, tip.textContent, counts.live]).toEqual(['x', 'x', 2])
    stage.unmount()
    expect([menu.textContent, tip.textContent, counts.live]).toEqual(['', '', 0])
  })
})
