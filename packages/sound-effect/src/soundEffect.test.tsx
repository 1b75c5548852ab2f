// @vitest-environment jsdom
import { useState } from 'react'
import { beforeEach, describe, expect, it, vi } from 'vitest'
import { createFacet, render } from '@pallix/vessa'
import { NO_SOUND, SoundEffect, SoundProvider, useSoundEffectTrigger } from '.'
import type { SoundEffectProps, SoundEffectTrigger } from '.'

const cancel = vi.fn()
/**
 * Every sound gets the same cancel function, so its call count covers all sounds of a test.
 */
const play = vi.fn((..._request: unknown[]) => cancel)
// Clears the recorded calls but keeps the implementation, so play still returns cancel.
beforeEach(() => vi.clearAllMocks())

describe('useSoundEffectTrigger', () => {
  let trigger: SoundEffectTrigger
  function Control() {
    // Handed out of the component during rendering, so that the test can call it from outside.
    trigger = useSoundEffectTrigger()
    return null
  }

  it('plays a name at once and as recorded, and silence not at all', () => {
    render(<SoundProvider driver={{ play }} children={<Control />} />, document.body)
    trigger('random.click')
    trigger('note.bass', 10, 0.5, 0.75)
    trigger(NO_SOUND)
    trigger('')
    trigger()
    // Only two of the five calls reach the driver: the special name, the empty name and the
    // missing one all stop in the trigger. The first row shows the defaults filled in.
    expect(play.mock.calls).toEqual([
      ['random.click', 0, 1, 1],
      ['note.bass', 10, 0.5, 0.75],
    ])
  })

  it('plays nothing without a provider', () => {
    render(<Control />, document.body)
    expect(() => trigger('random.click')).not.toThrow()
  })
})

describe('SoundEffect', () => {
  function mount(props: Partial<SoundEffectProps> = {}) {
    // Starts as true, so a sound on mounting would show up in the tests.
    const open = createFacet({ initialValue: true })
    const unmount = render(
      <SoundProvider driver={{ play }}>
        <SoundEffect autoplay={open} eventName="ui.drawer_open" {...props} />
      </SoundProvider>,
      document.body,
    )
    return { open, unmount }
  }

  it('plays each time that autoplay becomes true, but not on mounting', () => {
    const { open } = mount({ delay: 500 })
    open.set(false)
    expect(play).not.toHaveBeenCalled()
    open.set(true)
    expect(play.mock.calls).toEqual([['ui.drawer_open', 500, 1, 1]])
  })

  it.each([{ disabled: true }, { eventName: NO_SOUND }])('stays silent with %j', (props) => {
    const { open } = mount(props)
    // Going through false makes the next true a real change.
    open.set(false)
    open.set(true)
    expect(play).not.toHaveBeenCalled()
  })

  it('cuts the sound off only when cancellable', () => {
    for (const cancellable of [false, true]) {
      const { open, unmount } = mount({ cancellable })
      open.set(false)
      open.set(true)
      open.set(false)
      // When cancellable, the change to false cuts off the first sound and unmounting cuts off the
      // second, hence 1 and then 2. The pass with false runs first and adds nothing to the count.
      expect(cancel).toHaveBeenCalledTimes(cancellable ? 1 : 0)
      open.set(true)
      unmount()
      expect(cancel).toHaveBeenCalledTimes(cancellable ? 2 : 0)
    }
  })

  it('does not sound because the driver changed', () => {
    let setDriver = (_driver: { play: typeof play }) => {}
    const later = vi.fn(() => cancel)
    function Page() {
      const [driver, set] = useState({ play })
      setDriver = set
      return (
        <SoundProvider driver={driver}>
          <SoundEffect autoplay eventName={name} />
        </SoundProvider>
      )
    }
    const name = createFacet({ initialValue: 'a' })
    render(<Page />, document.body)
    setDriver({ play: later })
    // The new driver only replaces the function held in the ref; the next change of name is what
    // sounds, and it already uses the new one.
    expect(later).not.toHaveBeenCalled()
    name.set('b')
    expect(later).toHaveBeenCalledTimes(1)
    expect(play).not.toHaveBeenCalled()
  })
})
