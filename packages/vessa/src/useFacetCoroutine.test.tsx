// @vitest-environment jsdom
import { describe, expect, it, vi } from 'vitest'
import { asPromise } from './asPromise'
import { createFacet } from './core/createFacet'
import { NO_VALUE } from './core/facet'
import { useFacetEffect } from './hooks/useFacetEffect'
import { useFacetMap } from './hooks/useFacetMap'
import { render } from './renderer'
import { runEffects } from './runEffects'
import { SharedFacetDriverProvider, useSharedFacet, type SharedFacetDriver } from './shared/driver'
import { sharedFacet, sharedSelector } from './shared/sharedFacet'
import { FacetTaskState, useFacetCoroutine, useFacetCoroutineIsBlocked } from './useFacetCoroutine'

const { IDLE, RUNNING, DONE, CANCELLED, FAILED } = FacetTaskState

/** What was said resumes behind the current handling. */
const resumed = () => new Promise((resolve) => setImmediate(resolve))

/** A game that can save and publish, and a component whose flow does one after the other. */
function setUp({ stateOnSave = RUNNING, world = 'world' as string | typeof NO_VALUE } = {}) {
  const log: string[] = []
  const name = createFacet<string>({ initialValue: world })
  const saving = createFacet({ initialValue: IDLE })
  const publishing = createFacet({ initialValue: IDLE })
  // A placeholder until the first render. `Screen` replaces it while `render` runs, so `setUp`
  // hands out the real function.
  let start: (suffix: string) => Promise<void> = async () => {}
  let isBlocked = () => false as boolean | typeof NO_VALUE

  function Screen() {
    isBlocked = useFacetCoroutineIsBlocked([saving, publishing]).get
    start = useFacetCoroutine(
      (held) =>
        function* (suffix: string) {
          try {
            log.push(`save ${held}${suffix}`)
            // The state is set before the yield, so the run finds a value already there. With
            // RUNNING it waits; any other state counts as an end at once, and only DONE leads on
            // to the publish step.
            saving.set(stateOnSave)
            yield saving
            log.push('publish')
            if (suffix === '!') throw new Error('publish')
            publishing.set(RUNNING)
            yield publishing
            log.push('end')
          } finally {
            // Logged when the generator finishes, throws, or is closed early by the hook leaving
            // its loop. A run that is held for good after an unmount never gets here, so a missing
            // 'closed' tells the two apart.
            log.push('closed')
          }
        },
      [],
      [name],
    )
    return null
  }
  const unmount = render(<Screen />, document.createElement('div'))
  return { log, name, saving, publishing, start, isBlocked, unmount }
}

describe('useFacetCoroutine', () => {
  it('goes from one operation to the next as each is done, one run at a time', async () => {
    const { log, saving, publishing, start, isBlocked } = setUp()
    const run = start('1')
    // Without `keyOf` every run shares the key `undefined`, so this call returns before a
    // generator is made and 'save world2' is never logged.
    void start('2')
    expect(log).toEqual(['save world1'])
    expect(isBlocked()).toBe(true)
    // RUNNING again is no end: the hook maps it to NO_VALUE, so the step keeps waiting.
    saving.set(RUNNING)
    await resumed()
    saving.set(DONE)
    // Never inside the notification.
    expect(log).toEqual(['save world1'])
    await resumed()
    publishing.set(DONE)
    await run
    expect(log.splice(0)).toEqual(['save world1', 'publish', 'end', 'closed'])
    expect(isBlocked()).toBe(false)
    void start('3')
    expect(log).toEqual(['save world3'])
  })

  // IDLE counts as an end too, since only RUNNING means that an operation goes on. Each of these
  // closes the generator at its yield, which gives 'closed' without 'publish'.
  it.each([IDLE, CANCELLED, FAILED])('ends at a step that ends with %i', async (state) => {
    const { log, saving, start } = setUp()
    const run = start('')
    saving.set(state)
    await run
    expect(log).toEqual(['save world', 'closed'])
  })

  it.each([
    [IDLE, ['save world', 'closed']],
    [DONE, ['save world', 'publish']],
  ])('takes a state that is not running for the end: %i', async (stateOnSave, expected) => {
    const { log, start } = setUp({ stateOnSave })
    void start('')
    await resumed()
    expect(log).toEqual(expected)
  })

  it('does not go on once the component is gone, even when both happen at once', async () => {
    const early = setUp()
    void early.start('')
    early.unmount()
    await resumed()
    early.saving.set(DONE)

    const late = setUp()
    // This observer is there before the run observes `saving`, so the unmount falls within the
    // same notification as DONE. Whether the step is cancelled first or its promise has already
    // settled, the run must stop; the check after the await covers the second case.
    late.saving.observe((state) => {
      if (state === DONE) late.unmount()
    })
    void late.start('')
    late.saving.set(DONE)
    await resumed()

    expect([early.log, late.log]).toEqual([['save world'], ['save world']])
    // Unlike the run that was cut off, whose promise stays pending, a new call after the unmount
    // resolves at once and can be awaited.
    await early.start('')
    expect(early.log).toHaveLength(1)
  })

  it('runs once for each key, where it has keys', async () => {
    const joined: string[] = []
    const joining = createFacet({ initialValue: RUNNING })
    let join: (world: string) => Promise<void> = async () => {}
    function Screen() {
      join = useFacetCoroutine(
        () =>
          function* (world) {
            joined.push(world)
            yield joining
          },
        [],
        [],
        (world) => world,
      )
      return null
    }
    render(<Screen />, document.createElement('div'))
    // The second 'a' is dropped while the first still runs, but 'b' has a key of its own and runs
    // beside it.
    for (const world of ['a', 'a', 'b']) void join(world)
    expect(joined).toEqual(['a', 'b'])
    // Both runs wait on this one facet, so a single DONE ends both and frees their keys.
    joining.set(DONE)
    await resumed()
    void join('a')
    expect(joined).toEqual(['a', 'b', 'a'])
  })

  it('can start again after its own code has failed', async () => {
    const { log, start } = setUp({ stateOnSave: DONE })
    // `saving` is DONE from the start, so the flow passes its first yield and throws in the second
    // step. The error rejects the promise of the run, and the hook's `finally` still frees the
    // key.
    await expect(start('!')).rejects.toThrow('publish')
    log.length = 0
    void start('')
    expect(log).toEqual(['save world'])
  })

  it('does nothing before its facets have values', async () => {
    const { log, name, start } = setUp({ world: NO_VALUE })
    // With a facet lacking its value there is no generator, and the call resolves without
    // recording a run. The later start is therefore not blocked, and the same function reads the
    // new name.
    await start('')
    expect(log).toEqual([])
    name.set('late')
    void start('')
    expect(log).toEqual(['save late'])
  })
})

it('shows what runs from the press itself, at each step, though the game sends its news later', async () => {
  // One plain object that is changed in place, so a change alone notifies nobody until the record
  // is sent again.
  const game = { saving: IDLE, publishing: IDLE }
  let hearOfIt = () => {}
  const driver: SharedFacetDriver = (_name, update) => {
    hearOfIt = () => update(game)
    hearOfIt()
    return () => {}
  }
  const record = sharedFacet<typeof game>('game')
  const isSaving = sharedSelector(({ saving }) => saving === RUNNING, [record])
  const seen: string[] = []
  let start: () => Promise<void> = async () => {}
  function Screen() {
    const facet = useSharedFacet(record)
    const states = [useSharedFacet(isSaving), useFacetMap((game) => game.publishing, [], [facet])]
    useFacetEffect((...states) => void seen.push(states.join(' ')), [], states)
    const saving = useFacetMap((game) => game.saving, [], [facet])
    start = useFacetCoroutine(
      (game) =>
        function* () {
          // Nothing calls `hearOfIt` here. 'true 0' can only come from the hook sending the record
          // again after the step, before `start` returns.
          game.saving = RUNNING
          yield saving
          // No yield follows, so this change is shown by the sending in the hook's `finally`, as
          // the run ends.
          game.publishing = RUNNING
        },
      [],
      [facet],
    )
    return null
  }
  render(
    <SharedFacetDriverProvider value={driver}>
      <Screen />
    </SharedFacetDriverProvider>,
    document.createElement('div'),
  )
  runEffects()
  const run = start()
  expect(seen).toEqual(['false 0', 'true 0'])
  game.saving = DONE
  hearOfIt()
  await run
  // DONE from the driver gives 'false 0', as `saving` is no longer RUNNING; the last step then
  // gives 'false 1'.
  expect(seen.slice(2)).toEqual(['false 0', 'false 1'])
})

describe('asPromise', () => {
  const observed = (initialValue: number | typeof NO_VALUE) => {
    const stop = vi.fn()
    // `stop` is what the subscription returns as its cleanup, so its calls count how often
    // observing has ended.
    const facet = createFacet<number>({ initialValue, startSubscription: () => stop })
    return { facet, observe: vi.spyOn(facet, 'observe'), stop }
  }

  it('gives a held value without observing', async () => {
    const { facet, observe } = observed(1)
    await expect(asPromise(facet).promise).resolves.toBe(1)
    expect(observe).not.toHaveBeenCalled()
  })

  it('gives the first value and stops observing', async () => {
    const { facet, stop } = observed(NO_VALUE)
    const { promise } = asPromise(facet)
    facet.set(2)
    facet.set(3)
    await expect(promise).resolves.toBe(2)
    expect(stop).toHaveBeenCalledTimes(1)
  })

  it('never settles once cancelled', async () => {
    const { facet, stop } = observed(NO_VALUE)
    const { promise, cancel } = asPromise(facet)
    const settled = vi.fn()
    void promise.then(settled)
    cancel()
    facet.set(1)
    // Leaves time for a promise that had wrongly settled to call `settled` before the check.
    await resumed()
    expect(stop).toHaveBeenCalledTimes(1)
    expect(settled).not.toHaveBeenCalled()
  })
})
