// @vitest-environment jsdom
import { useState, type ReactNode } from 'react'
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { NO_VALUE, createFacet, render } from '@pallix/vessa'
import { runEffects } from '@pallix/vessa/runEffects'
import {
  Narration,
  NarrationContext,
  NarrationContextReset,
  NarrationEntry,
  NarrationSetup,
  ShouldNarrateOnTextChangeContextProvider,
  useNarrateById,
  useNarrateCurrentContext,
  useNarrateText,
  useNarrationDriver,
  useNarrationEnabled,
  useNarrationPutNode,
} from '.'
import type { NarrationSetupProps, NarrationText } from '.'

const read = vi.fn()
const clear = vi.fn()
const driver = { read, clear }

beforeEach(() => {
  // Forgets the recorded calls but not an implementation, so one given to `read` stays in place
  // after its test.
  vi.clearAllMocks()
  // Only timeouts are faked. `performance.now` runs on, which does not matter where
  // `hasPlayerActedSince` is left out: its default answers true, and no read then counts as cut
  // off.
  vi.useFakeTimers({ toFake: ['setTimeout', 'clearTimeout'] })
})
afterEach(() => vi.useRealTimers())

/** What was said since the last question, once the waiting reads have gone out. */
function said() {
  // As long as `NARRATION_DEBOUNCE_DELAY`, so a read asked for just now goes out within this call.
  vi.advanceTimersByTime(200)
  const texts = read.mock.calls.map(([text]) => text)
  read.mockClear()
  return texts
}

const controls: Record<string, { focus: () => void; blur: () => void }> = {}

function Control({ name, text, hint }: { name: string; text: NarrationText; hint?: string }) {
  const id = useNarrationPutNode(text, hint ? () => hint : undefined)
  const { narrateById, preventNarrateById } = useNarrateById()
  controls[name] = { focus: () => narrateById(id), blur: preventNarrateById }
  return null
}

/** Focuses the control and tells what is said. */
const focus = (name: string) => {
  controls[name].focus()
  return said()
}

function mount(children: ReactNode, props: Partial<NarrationSetupProps> = {}) {
  const unmount = render(
    <NarrationSetup driver={driver} {...props}>
      {children}
    </NarrationSetup>,
    document.createElement('div'),
  )
  runEffects()
  return unmount
}

describe('reading controls', () => {
  const worlds = (
    <>
      <NarrationContext text="Worlds">
        <Control name="wordless" text="" />
        <Control name="play" text="Play" hint="A: start" />
        <Control name="edit" text=" Edit " />
      </NarrationContext>
      <NarrationContext getText={() => 'Settings'}>
        <Control name="sound" text={() => 'Sound'} />
        <Control name="sound2" text="Sound" />
        <Control name="waiting" text={() => NO_VALUE} />
      </NarrationContext>
    </>
  )

  it('says context and control first, then only what is new', () => {
    mount(worlds)
    const steps = [
      'play',
      'edit',
      'edit',
      'wordless',
      'play',
      'sound',
      'sound2',
      'sound2',
      'waiting',
    ]
    // `sound` and `sound2` have the same words, but their paths part at the last node, so that
    // node's text is said. Reading `edit` twice keeps the path, and its last text comes again. The
    // empty strings are real reads: the driver is called without words.
    expect(steps.map((name) => [name, ...focus(name)])).toEqual([
      ['play', 'Worlds . Play . A: start'],
      ['edit', 'Edit'],
      ['edit', 'Edit'],
      // A control without words of its own adds none to a context already said.
      ['wordless', ''],
      ['play', 'Play . A: start'],
      ['sound', 'Settings . Sound'],
      ['sound2', 'Sound'],
      ['sound2', 'Sound'],
      ['waiting', ''],
    ])
  })

  it.each([
    ['Keep a copy .  . Checked', 'Keep a copy . Checked'],
    ['Speed . . .  . Option .  .', 'Speed . Option .'],
    [' . Found. . 2 players', '. Found. . 2 players'],
  ])('pauses once where parts have no words: “%s”', (text, expected) => {
    mount(<Control name="control" text={text} />)
    // The node's text is trimmed first, which takes the leading space of the third case. A dot
    // counts as a separator only after a space, so the full stop of "Found." stays.
    expect(focus('control')).toEqual([expected])
  })

  it('says only where focus comes to rest', () => {
    mount(worlds)
    for (const name of ['play', 'edit']) {
      controls[name].focus()
      // Short of the 200 milliseconds, so `blur` still takes the read back before it touches the
      // remembered path.
      vi.advanceTimersByTime(50)
      controls[name].blur()
    }
    controls.sound.focus()
    expect(said()).toEqual(['Settings . Sound'])
  })

  it('says again what the page has cut off by moving on itself, or by a name that comes late', () => {
    const clock = vi.spyOn(performance, 'now').mockReturnValue(1000)
    const title = createFacet({ initialValue: 'Stories' })
    mount(<NarrationContext text={title}>{worlds}</NarrationContext>, {
      hasPlayerActedSince: () => false,
    })
    expect(focus('play')).toEqual(['Stories . Worlds . Play . A: start'])
    // 500 milliseconds after `play`: that read counts as cut off, so `edit` is compared with what
    // was heard before it, which is nothing, and the whole path is said.
    clock.mockReturnValue(1500)
    expect(focus('edit')).toEqual(['Stories . Worlds . Edit'])
    clock.mockReturnValue(2000)
    // Still only 500 after `edit`, so the change reads the last control again from the top. A
    // change does not move the time of the last read, which stays 1500.
    title.set('Stories of the harbour')
    expect(said()).toEqual(['Stories of the harbour . Worlds . Edit'])
    // 2500 after `edit`, past the 2000 of `HEARING_TIME`, so its path counts as heard and the
    // shared contexts are left out.
    clock.mockReturnValue(4000)
    expect(focus('play')).toEqual(['Play . A: start'])
    // `clearAllMocks` would not give the real clock back.
    clock.mockRestore()
  })

  it('hands on the usual options', () => {
    mount(worlds)
    // Not through the `focus` helper, which would empty the recorded calls before they are
    // checked.
    controls.edit.focus()
    vi.advanceTimersByTime(200)
    const filters = { outOfGame: true, inGame: true }
    expect(read).toHaveBeenCalledWith('Worlds . Edit', filters, true, false, false)
  })

  it('says the whole path again after a reset', () => {
    const back = createFacet({ initialValue: false })
    mount([worlds, <NarrationContextReset key="reset" when={back} />])
    focus('edit')
    // Empties the remembered texts but not the path; with no texts to compare, the next read says
    // everything. Without it the second `edit` would say only "Edit".
    back.set(true)
    expect(focus('edit')).toEqual(['Worlds . Edit'])
  })

  it('says the words for an entry once, however they change, and knows who was near', () => {
    // Goes up each time the entry is asked for its words; reaching only 2 in five steps shows that
    // moves inside it do not ask again.
    let players = 1
    mount(
      <NarrationContext text="Server">
        <NarrationEntry getText={(isNear) => `${isNear ? 'Again' : 'First'}, ${players++} here`}>
          <Control name="first" text="First" />
          <Control name="second" text="Second" />
        </NarrationEntry>
        <Control name="button" text="Button" />
      </NarrationContext>,
    )
    const steps = ['first', 'second', 'button', 'second', 'first']
    // From `first` to `second` the entry is on the last path and gives an empty text. Coming from
    // `button`, the last path holds the server but not the entry, so `isNear` is true.
    expect(steps.flatMap(focus)).toEqual([
      'Server . First, 1 here . First',
      'Second',
      'Button',
      'Again, 2 here . Second',
      'First',
    ])
  })

  it('forgets a control that has gone', () => {
    let leave = () => {}
    function Leaving() {
      const [here, setHere] = useState(true)
      leave = () => setHere(false)
      return here && <Control name="leaving" text="Leaving" />
    }
    let nodes = new Map()
    function Look() {
      // The map is changed in place, so this reference still shows the tree after the control has
      // gone.
      nodes = useNarrationDriver().narrationTree
      return null
    }
    mount([<Leaving key="1" />, <Look key="2" />])
    controls.leaving.focus()
    leave()
    runEffects()
    expect(said()).toEqual([])
    expect([...nodes.keys()]).toEqual(['root'])
  })
})

describe('a text that changes', () => {
  it.each([
    ['on the path last read', 'a', true, ['two']],
    ['elsewhere', 'b', true, []],
    ['where changes are not read', 'a', false, []],
  ])('%s', (_, focused, shouldNarrate, expected) => {
    const text = createFacet<string>({ initialValue: NO_VALUE })
    mount(
      <ShouldNarrateOnTextChangeContextProvider value={shouldNarrate}>
        <Control name="a" text={text} />
        <Control name="b" text="b" />
      </ShouldNarrateOnTextChangeContextProvider>,
    )
    text.set('one')
    expect(said()).toEqual([])
    focus(focused)
    text.set('two')
    expect(said()).toEqual(expected)
  })

  it('names a control that was read before its name arrived', () => {
    const name = createFacet<string>({ initialValue: NO_VALUE })
    const title = createFacet<string>({ initialValue: NO_VALUE })
    mount(
      <NarrationContext text="Comments">
        <NarrationContext text={title}>
          <Control name="field" text={name} />
          <Control name="post" text="Post" />
        </NarrationContext>
      </NarrationContext>,
    )
    expect(focus('field')).toEqual(['Comments'])
    name.set('Text field')
    expect(said()).toEqual(['Text field'])
    focus('post')
    // The title is on the path of `post` as well, but its first words are not announced; the
    // control itself is named late, as `field` was above.
    title.set('Of a story')
    expect(said()).toEqual([])
  })

  it('is read once, also when it changes again or its control is read for another reason', () => {
    const text = createFacet({ initialValue: 'Empty' })
    mount(<Control name="name" text={text} />)
    focus('name')
    text.set('Ot')
    text.set('Ott')
    // The text is taken when the read goes out, so "Ot" is never heard.
    expect(said()).toEqual(['Ott'])
    text.set('Otter')
    // The waiting change gives way to the focus; were both read, "Otter" would come twice.
    expect(focus('name')).toEqual(['Otter'])
  })

  it('is not read while a free text waits to tell what has happened', () => {
    const text = createFacet({ initialValue: 'Off' })
    let narrateText = (_text: string) => {}
    function Speaker() {
      narrateText = useNarrateText().narrateText
      return null
    }
    mount([<Control key="1" name="cheats" text={text} />, <Speaker key="2" />])
    focus('cheats')
    narrateText('No more achievements')
    // A waiting free text keeps the change silent in either order: here it is asked for first,
    // below the text changes first.
    text.set('On')
    expect(said()).toEqual(['No more achievements'])
    text.set('Off')
    narrateText('Achievements again')
    expect(said()).toEqual(['Achievements again'])
    text.set('On')
    expect(said()).toEqual(['On'])
  })

  it('is said once by an announcement, also when it was said before', () => {
    const text = createFacet({ initialValue: 'Saving' })
    mount(<Narration text={text} interruptible={false} />)
    expect(said()).toEqual(['Saving'])
    text.set('Almost saved')
    text.set('Saved')
    vi.advanceTimersByTime(200)
    expect(read.mock.calls.map(([text, , interruptible]) => [text, interruptible])).toEqual([
      ['Saved', false],
    ])
  })
})

describe('free texts and contexts', () => {
  it('says free texts as they are and takes back only the newest', () => {
    let text = {} as ReturnType<typeof useNarrateText>
    function Speaker() {
      text = useNarrateText({ interruptible: false })
      return null
    }
    mount(<Speaker />)
    text.narrateText('one')
    text.narrateText('two')
    text.narrateText('three')
    // Each free text is a read of its own, so taking back "three" leaves the two before it
    // waiting.
    text.preventNarrateText()
    expect(said()).toEqual(['one', 'two'])
  })

  it('says the enclosing context for a control without words', () => {
    // Hides the mock of the same name inside this test; `said` still looks at the mock.
    const read: Record<string, () => void> = {}
    function Silent({ name }: { name: string }) {
      read[name] = useNarrateCurrentContext().narrateCurrentContext
      return null
    }
    mount([
      <NarrationContext key="1" text="Panel">
        <Silent name="inside" />
        <Control name="a" text="a" />
      </NarrationContext>,
      <Silent key="2" name="outside" />,
    ])
    read.inside()
    expect(said()).toEqual(['Panel'])
    expect(focus('a')).toEqual(['a'])
    read.inside()
    expect(said()).toEqual(['Panel'])
    // Outside, the root is read, which has no text: the driver gets an empty string and the
    // remembered texts become empty. That is why `a` says its panel again afterwards.
    read.outside()
    expect(said()).toEqual([''])
    expect(focus('a')).toEqual(['Panel . a'])
  })
})

describe('switching narration off', () => {
  it('draws once it is known, stops the reader once and stays silent', () => {
    const disabled = createFacet<boolean>({ initialValue: NO_VALUE })
    const enabled: boolean[] = []
    function Look() {
      enabled.push(useNarrationEnabled())
      return <Control name="a" text="a" />
    }
    mount(<Look />, { disabled })
    expect(enabled).toEqual([])
    disabled.set(false)
    runEffects()
    expect(focus('a')).toEqual(['a'])
    expect(clear).not.toHaveBeenCalled()
    disabled.set(true)
    runEffects()
    expect(focus('a')).toEqual([])
    expect(clear).toHaveBeenCalledTimes(1)
    expect(enabled).toEqual([true, false])
  })
})

describe('the queue', () => {
  it('waits for the reader to fall silent, unless a read interrupts', () => {
    const isIdle = createFacet({ initialValue: true })
    const shouldInterrupt = createFacet({ initialValue: false })
    // Stands for a reader that starts to speak: each read makes it busy at once, so the queue
    // stops after one item. When it falls silent, `b` goes out and `c` stays.
    read.mockImplementation(() => isIdle.set(false))
    mount(
      ['a', 'b', 'c'].map((name) => <Control key={name} name={name} text={name} />),
      { shouldUseQueueSystem: true, isIdle, shouldInterrupt },
    )
    expect(focus('a')).toEqual(['a'])
    expect(focus('b')).toEqual([])
    expect(focus('c')).toEqual([])
    isIdle.set(true)
    expect(said()).toEqual(['b'])
    // The next read replaces the whole queue and does not wait for silence: `a` is said while the
    // reader is busy, and `c` is dropped, so nothing is left for the next silence.
    shouldInterrupt.set(true)
    expect(focus('a')).toEqual(['a'])
    isIdle.set(true)
    expect(said()).toEqual([])
  })
})
