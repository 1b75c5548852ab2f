/*
 * Builds one list by direct DOM writes, through facets or through React state, each behind the
 * same `List`, so that `measure` can put any of them through the same steps. It times the first
 * draw, counts the DOM writes and component runs of a single change, then times rounds of single
 * and whole-list changes. The render count belongs to the module and every way draws into the same
 * root element, so a page serves one call of `measure`.
 */
import { memo, useState } from 'react'
import { batch, createFacet, render, type Facet } from '@pallix/vessa'

/**
 * A list of 10,000 rows with one changing text each, drawn in three ways that make the same nodes.
 * The task `measure` opens this page once for each way and has it time itself.
 */
const COUNT = 10_000

interface List {
  changeOne: (index: number, text: string) => void
  /**
   * Takes one text per row, in order: two of the ways write by index and would fail on a longer
   * list.
   */
  changeAll: (texts: string[]) => void
}

let renders = 0

function byHand(root: HTMLElement, texts: string[]): List {
  const nodes = texts.map((text) => {
    const row = document.createElement('div')
    const node = document.createTextNode(text)
    row.appendChild(node)
    root.appendChild(row)
    return node
  })
  return {
    changeOne: (index, text) => {
      nodes[index].data = text
    },
    changeAll: (next) => next.forEach((text, index) => (nodes[index].data = text)),
  }
}

function withFacets(root: HTMLElement, texts: string[]): List {
  const facets = texts.map((text) => createFacet({ initialValue: text }))
  function Row({ text }: { text: Facet<string> }) {
    renders++
    return (
      <fast-div>
        <fast-text text={text} />
      </fast-div>
    )
  }
  const Rows = () => facets.map((text, index) => <Row key={index} text={text} />)
  render(<Rows />, root)
  return {
    changeOne: (index, text) => facets[index].set(text),
    changeAll: (next) => batch(() => next.forEach((text, index) => facets[index].set(text))),
  }
}

function withState(root: HTMLElement, texts: string[]): List {
  // Set while `Rows` renders, so the list returned below can change nothing before the first
  // render has run.
  let change: (next: (before: string[]) => string[]) => void
  // `memo` skips rows whose text is the same string, so a single change runs `Rows` and just one
  // `Row`.
  const Row = memo(({ text }: { text: string }) => {
    renders++
    return <fast-div>{text}</fast-div>
  })
  function Rows() {
    const [shown, setShown] = useState(texts)
    change = setShown
    renders++
    return shown.map((text, index) => <Row key={index} text={text} />)
  }
  render(<Rows />, root)
  return {
    changeOne: (index, text) =>
      change((before) => before.map((old, place) => (place === index ? text : old))),
    changeAll: (next) => change(() => next),
  }
}

const ways = { byHand, withFacets, withState }
export type Way = keyof typeof ways

async function measure(way: Way) {
  const root = document.getElementById('root') as HTMLElement
  const numbered = (round: number) =>
    Array.from({ length: COUNT }, (_, index) => `Row ${index}, round ${round}`)

  const first = numbered(0)
  const start = performance.now()
  const list = ways[way](root, first)
  // Stops before any layout is asked for, so this is the time of the script alone.
  const draw = performance.now() - start

  // Drops the renders of the first draw, which would otherwise hide those of the one change.
  renders = 0
  const written = await writesOf(root, () => list.changeOne(5000, 'changed'))
  const rendered = renders

  // Enough of them for the browser's coarse clock.
  const changes = way === 'withState' ? 20 : 5000
  // A round makes many single changes and is divided by their number below: 5000 in 10 ms give
  // 0.002 ms each.
  const ones = rounds(30, (round) => {
    const texts = numbered(round).slice(0, changes)
    return () => texts.forEach((text, index) => list.changeOne(index, text))
  })
  const all = (round: number) => {
    const texts = numbered(round)
    return () => list.changeAll(texts)
  }
  return {
    draw,
    one: ones / changes,
    all: rounds(60, all),
    allLaidOut: rounds(20, (round) => {
      // Rounds 101 to 120, whose texts no earlier step has shown.
      const change = all(round + 100)
      return () => {
        change()
        // Reading the height forces the layout to happen now, within the measured time.
        void document.body.offsetHeight
      }
    }),
    written,
    rendered,
  }
}

async function writesOf(root: HTMLElement, change: () => void) {
  const observer = new MutationObserver(() => {})
  observer.observe(root, {
    subtree: true,
    childList: true,
    attributes: true,
    characterData: true,
  })
  change()
  // Fetches the records at once, as the callback would get them only after this function; writes
  // made after `change` returns are not counted.
  const { length } = observer.takeRecords()
  observer.disconnect()
  return length
}

/**
 * The time of the quickest round, since whatever else the machine does only adds to it. The texts
 * are made, and the page laid out, outside of it.
 */
function rounds(count: number, prepare: (round: number) => () => void) {
  const times = Array.from({ length: count }, (_, round) => {
    // Starts at 1, because the first draw already shows the texts of round 0.
    const run = prepare(round + 1)
    void document.body.offsetHeight
    const start = performance.now()
    run()
    return performance.now() - start
  })
  return Math.min(...times)
}

export type Measured = Awaited<ReturnType<typeof measure>>
Object.assign(window, { measure })
