// @vitest-environment jsdom
import { describe, expect, it } from 'vitest'
import { NO_VALUE, createFacet, render } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import {
  ChildTextNarrationApiProvider,
  collectNarrationDataAttributes,
  serializeNarrationDataAttributes,
  useSetParentNarrationText,
} from '.'
import type { FacetProp } from '@pallix/vessa'

describe('texts written by children', () => {
  it('keeps them in the order of the children, however late they arrive', () => {
    function Child({ text }: { text: FacetProp<string | false> }) {
      useSetParentNarrationText(text)
      return null
    }
    const texts = createFacet<string[]>({ initialValue: [] })
    const heard: string[] = []
    // Joined on the spot, because the provider writes into the same array each time; kept
    // references would all show its last state.
    texts.observe((list) => heard.push(list.join(' . ')))
    const late = createFacet<string>({ initialValue: NO_VALUE })
    render(
      <ChildTextNarrationApiProvider
        setNarrationTextState={(change) => texts.setWithCallback(change)}
      >
        <Child text={late} />
        <Child text="two" />
        <Child text={false} />
      </ChildTextNarrationApiProvider>,
      document.createElement('div'),
    )
    // Slots are taken in effects, in the order of the children: `late` gets 0 though it has no
    // value yet, "two" gets 1 and `false` gets 2. Until then nothing observes `late`.
    runEffects()
    late.set('one')
    // The empty string that `false` leaves in slot 2 still counts in the join, hence the separator
    // at the end.
    expect(heard.at(-1)).toBe('one . two . ')
  })
})

describe('texts marked on elements', () => {
  it.each([
    [
      '<h1 data-narrate>Warning</h1>no<p data-narrate data-narrate-before="Note">Saved</p>',
      'Warning . Note . Saved',
    ],
    [
      '<i data-narrate="said" data-narrate-as="button" data-narrate-after="end">x</i>',
      'said . button . end',
    ],
    ['<b data-narrate>a<i data-narrate>b</i></b>', 'ab . b'],
    ['<i data-narrate>a</i><i data-narrate></i><i data-narrate>b</i>', 'a .  . b'],
    ['<p>nothing marked</p>', ''],
  ])('%s', (html, text) => {
    const body = document.createElement('div')
    body.innerHTML = html
    // An empty `data-narrate` falls back to the element's whole text content, so words marked
    // inside another marked element come twice: "ab", then "b".
    expect(serializeNarrationDataAttributes(collectNarrationDataAttributes(body))).toBe(text)
  })
})
