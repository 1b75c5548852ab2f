// @vitest-environment jsdom
import { ButtonType, useAvailableInputLegends } from '@pallix/gamepad-visual'
import { leave, press, settle, show, spoken } from '@pallix/testing'
import { afterEach, beforeEach, expect, it, vi } from 'vitest'
import { Link, type LinkProps } from './Link'

beforeEach(() => void vi.useFakeTimers())
afterEach(() => {
  leave()
  vi.useRealTimers()
})

const kind = 'hbui.Link.narrationComponentType'

// The last row passes an empty `narrationText`: `??` in the link falls back only on null or
// undefined, so the empty part stays and the separator comes first. In the second row `false`
// passes through `??` too, which keeps the default legend out.
it.each<[Partial<LinkProps>, string, string | undefined]>([
  [{}, `Details . ${kind}`, 'hbui.Link.open'],
  [{ narrationSuffix: 'new', inputLegend: false }, `Details . ${kind} . new`, undefined],
  [{ narrationText: '', inputLegend: 'Read' }, `. ${kind}`, 'Read'],
])('with %o is spoken as "%s" and has the legend %s', (props, text, legend) => {
  let legends: ReturnType<typeof useAvailableInputLegends> | undefined
  const Probe = () => {
    legends = useAvailableInputLegends()
    return null
  }
  const onClick = vi.fn()
  show(
    <>
      <Probe />
      <Link {...props} onClick={onClick}>
        Details
      </Link>
    </>,
  )
  press(ButtonType.DOWN)
  vi.advanceTimersByTime(500)
  settle()
  expect(spoken.at(-1)).toBe(text)
  expect(legends?.get()).toEqual(legend === undefined ? {} : { [ButtonType.A]: legend })
  // Runs for the row without a legend as well: hiding the hint must not stop A from clicking.
  press(ButtonType.A)
  vi.advanceTimersByTime(500)
  expect(onClick).toHaveBeenCalledOnce()
})
