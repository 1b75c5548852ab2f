// @vitest-environment jsdom
import { expect, it } from 'vitest'
import type { ReactNode } from 'react'
import { createNarrationTree, NarrationSetup } from '@pallix/narrator'
import { DEFAULT_SEMANTIC_TOKENS_CONTEXT, SemanticTokensContext } from '@pallix/semantic-tokens'
import { createFacet, render } from '@pallix/vessa'
import { Reflection } from '../Reflection'
import { TitleBar } from './TitleBar'

function show(children: ReactNode) {
  const container = document.createElement('div')
  const narrationTree = createNarrationTree()
  render(
    <SemanticTokensContext.Provider value={{ ...DEFAULT_SEMANTIC_TOKENS_CONTEXT, id: 'test' }}>
      <NarrationSetup driver={{ read: () => {}, clear: () => {} }} narrationTree={narrationTree}>
        {children}
      </NarrationSetup>
    </SemanticTokensContext.Provider>,
    container,
  )
  // The text of the last node in the tree, or undefined if nothing registered, which `toMatch`
  // would reject.
  return { container, spoken: Array.from(narrationTree.values(), ({ text }) => text).at(-1) }
}

const { Close } = TitleBar.Buttons

// `[^ ]+` stands for the button's own words, which hold no space here, so a stray separator beside
// an empty prefix or suffix fails the match.
it.each([
  { parts: {}, expected: /^[^ ]+$/ },
  { parts: { narrationPrefix: 'Worlds' }, expected: /^Worlds \. [^ ]+$/ },
  {
    parts: { narrationPrefix: 'Worlds', narrationSuffix: '1 of 2' },
    expected: /^Worlds \. [^ ]+ \. 1 of 2$/,
  },
])('says what is closed ($parts)', ({ parts, expected }) => {
  expect(show(<Close.Component {...parts} />).spoken).toMatch(expected)
})

it('keeps what lies on a surface when its edges go', () => {
  // Passing `disabled` at all selects the dynamic form; without it the edges would be static.
  const disabled = createFacet({ initialValue: false })
  const { container } = show(<Reflection disabled={disabled}>Play</Reflection>)
  // Only elements count in `children`: the two edges do, the text node "Play" does not. That is
  // why 0 further down still allows the text to be there.
  expect(container.children).toHaveLength(2)
  disabled.set(true)
  expect(container.children).toHaveLength(0)
  expect(container.textContent).toBe('Play')
})
