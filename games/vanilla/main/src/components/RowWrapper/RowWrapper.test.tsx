// @vitest-environment jsdom
import { OverrideRouteIsActive, paramsContext, useRouteIsActive } from '@pallix/router'
import { leave, show } from '@pallix/testing'
import { createFacet } from '@pallix/vessa'
import { afterEach, expect, it, vi } from 'vitest'
import { RowWrapper } from '.'

afterEach(leave)

it('makes a tab when it is first opened, and from then on only hides it', () => {
  // Another tab is open at first, so the row can be checked before its own tab has ever been
  // shown.
  const params = createFacet({ initialValue: { tab: 'all' } })
  const render = vi.fn()
  const Servers = () => {
    render()
    const isActive = useRouteIsActive()
    return <fast-text text={isActive.get() === true ? 'active' : 'inactive'} />
  }
  const page = show(
    <paramsContext.Provider value={params}>
      <OverrideRouteIsActive value>
        <RowWrapper route="servers" Component={Servers} wideSize={8} narrowSize={6} />
      </OverrideRouteIsActive>
    </paramsContext.Provider>,
  )
  const row = () => page.querySelector('.row')
  // Nothing is mounted yet, not even a hidden row.
  expect(row()).toBeNull()

  params.set({ tab: 'servers' })
  expect(row()?.textContent).toBe('active')
  // The side columns share what the content leaves of 12: (12 - 8) / 2 = 2 each.
  expect(Array.from(row()!.children, ({ className }) => /wide\d+/.exec(className)?.[0])).toEqual([
    'wide2',
    'wide8',
    'wide2',
  ])
  params.set({ tab: 'all' })
  expect(row()?.classList.contains('hidden')).toBe(true)
  params.set({ tab: 'servers' })
  expect(row()?.classList.contains('hidden')).toBe(false)
  // Opening, hiding and opening again add up to one render, because visibility reaches the content
  // through facets and its element is memoized.
  expect(render).toHaveBeenCalledTimes(1)
})
