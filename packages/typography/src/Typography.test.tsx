// @vitest-environment jsdom
import { mockCollection, SemanticTokensProvider } from '@pallix/semantic-tokens'
import { createFacet, NO_VALUE, render } from '@pallix/vessa'
import { expect, it } from 'vitest'
import { Typography } from './Typography'

// Each property in turn is a facet that has no value yet. It would hold back the whole class name
// if Typography did not put a default in its place.
it.each(['shadow', 'variant', 'className'])('has its style before its %s is known', (property) => {
  const page = document.createElement('div')
  render(
    <SemanticTokensProvider collection={mockCollection}>
      <Typography type="body" {...{ [property]: createFacet({ initialValue: NO_VALUE }) }}>
        Play
      </Typography>
    </SemanticTokensProvider>,
    page,
  )
  expect(page.querySelector('.body')).toHaveProperty('textContent', 'Play')
})
