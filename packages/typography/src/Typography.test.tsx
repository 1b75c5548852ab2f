// @vitest-environment jsdom
import { leave, show } from '@pallix/testing'
import { createFacet, NO_VALUE } from '@pallix/vessa'
import { afterEach, expect, it } from 'vitest'
import { Typography } from './Typography'

afterEach(leave)

it.each(['shadow', 'variant', 'className'])('has its style before its %s is known', (property) => {
  const props = { [property]: createFacet({ initialValue: NO_VALUE }) }
  const container = show(
    <Typography type="body" {...props}>
      Play
    </Typography>,
  )
  expect(container.querySelector('.body')).toHaveProperty('textContent', 'Play')
})
