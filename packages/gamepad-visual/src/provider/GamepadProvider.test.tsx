// @vitest-environment jsdom
import { afterEach, beforeEach, describe, expect, it, vi } from 'vitest'
import { useRef, type ReactNode } from 'react'
import {
  ARVRPlatform,
  DeviceInformationProvider,
  InputMethod,
  Platform,
} from '@pallix/device-information'
import type { NO_VALUE } from '@pallix/vessa'
import {
  createFacet,
  createStaticFacet,
  mapFacetsCached,
  Mount,
  render,
  useFacetMap,
  useFacetUnwrap,
  type Facet,
} from '@pallix/vessa'
import {
  ButtonType,
  FocusOrigin,
  ScrollAxis,
  type FocusIdentity,
} from '@pallix/navigation-focus-tree'
import { useLastFocusOrigin, useSetFocusedId, type SetFocusedId } from '../contexts/focus'
import { useFocusTreeAPI, type FocusTreeAPI } from '../contexts/focusTreeAPI'
import { useAvailableInputLegends, type InputLegends } from '../contexts/input'
import { useDisableNavigation } from '../contexts/navigation'
import { useGetFocusedId } from '../contexts/useGetFocusedId'
import { FocusGroup } from '../FocusGroup'
import { KeyedRows } from '../KeyedRows'
import { Landmark, type LandmarkProps } from '../landmark/Landmark'
import { actOnPress, expectNextPress } from '../presses'
import { useFocus, type FocusOptions } from '../useFocus'
import { LandmarkShortcut } from '../useShortcut'
import { GamepadProvider, type GamepadDriver } from './GamepadProvider'

/** Items are 100 by 20 pixels; their column and row stand in the element's id: "play@0,2". */
function getBox(this: Element) {
  // For "play@0,2" this gives column 0 and row 2, so a box at x 0 and y 60. An element with no
  // place in its id, such as the container of an Area, counts as "0,0" and gets a box at the
  // origin.
  const [column, row] = (this.id.split('@')[1] ?? '0,0').split(',').map(Number)
  // Taking off the parent's scroll position makes items move up as their container scrolls. Row 10
  // lies at y 300, and at 0 once the container has scrolled by 300; the scrolling test at the end
  // builds on that.
  return new DOMRect(column * 120, row * 30 - (this.parentElement?.scrollTop ?? 0), 100, 20)
}

/** A render runs what the one before it has left to do after drawing, and that may draw again. */
function settle() {
  const unmount = render(null, document.createElement('div'))
  // Unmounting is a render as well, so it gives a turn to what the effects run by the first one
  // have left.
  unmount()
}

/**
 * Shared by all tests and not reset after them, so a test that sets another input method has to
 * put GAMEPAD back before it ends.
 */
const lastInput = createFacet<InputMethod | null>({ initialValue: InputMethod.GAMEPAD })
/**
 * Filled in by the driver as the provider starts it, so a test can press or push only after show.
 */
let input: { press: (button: ButtonType) => void; stick: (...axes: number[]) => void }
/**
 * Filled in by Probe as it renders. It lets a test call from outside what components get from
 * hooks.
 */
let page: {
  getFocused: () => FocusIdentity | undefined
  setFocused: SetFocusedId
  getLastOrigin: () => FocusOrigin | typeof NO_VALUE
  focusTree: FocusTreeAPI
  legends: Facet<InputLegends>
  disableNavigation: (isDisabled: boolean) => void
}
/**
 * Replaced by show. The empty function lets afterEach call it even where a test has failed before
 * anything was rendered.
 */
let unmount = () => {}
const isConnected = vi.fn()
const onFail = vi.fn()
const onItemRender = vi.fn()

/** Whether the player sees what they press, however quick a test is. */
let hasLooked = true
/**
 * Stands in for a real pad: it hands the provider's two callbacks to the test, and tells
 * isConnected when it is started and when its cleanup runs.
 */
const driver: GamepadDriver = (onPress, onWiggle) => {
  input = {
    press: (button) => {
      // Forgets the last change under the player's hand, so the press counts at once although the
      // test has let no time pass. Tests about timing set hasLooked to false, and then the clock
      // decides.
      if (hasLooked) expectNextPress()
      onPress(button, FocusOrigin.FocusInput)
    },
    stick: (...axes) => onWiggle(axes),
  }
  isConnected(true)
  return () => isConnected(false)
}

/**
 * Has to stand inside GamepadProvider, whose contexts these hooks read. What it stores is taken at
 * render; the legends are a facet, so reading them later still gives the current ones.
 */
function Probe() {
  page = {
    getFocused: useGetFocusedId(),
    setFocused: useSetFocusedId(),
    getLastOrigin: useLastFocusOrigin().get,
    focusTree: useFocusTreeAPI().current,
    legends: useAvailableInputLegends(),
    disableNavigation: useDisableNavigation()[1],
  }
  return null
}

function show(
  children: ReactNode,
  notifyFocusRequest?: (focus: (id: FocusIdentity) => void) => () => void,
) {
  // The container hangs in the document because getFocusedLooks and the scrolling test search
  // there for elements.
  const container = document.body.appendChild(document.createElement('div'))
  unmount = render(
    <DeviceInformationProvider
      lastInputMethodUsed={lastInput}
      supportedInputMethods={createStaticFacet([InputMethod.GAMEPAD])}
      platform={createStaticFacet(Platform.ZENTRO)}
      arvrPlatform={createStaticFacet(ARVRPlatform.ARVR_None)}
    >
      <GamepadProvider
        driver={driver}
        disabledTransition={mapFacetsCached([createStaticFacet(false)], (isOff) => isOff)}
        onFocusedIdChangeFail={onFail}
        notifyFocusRequest={notifyFocusRequest}
      >
        <Probe />
        {children}
      </GamepadProvider>
    </DeviceInformationProvider>,
    container,
  )
  // Lets the effects of the first render run, so that a test finds the first focus already placed
  // when show returns.
  settle()
}

interface ItemProps extends FocusOptions {
  at: string
  onClick?: () => void
}

function Item({ at, onClick = () => {}, ...options }: ItemProps) {
  // Counts renders of all items together, with which the first test proves that moving the focus
  // causes none.
  onItemRender()
  const ref = useRef<HTMLDivElement>(null)
  const { isFocused } = useFocus(options, onClick, ref)
  // The class follows a facet, so the element changes its look without a render of the component.
  // That look is what getFocusedLooks reads.
  const className = useFacetMap((isFocused) => (isFocused ? 'focused' : ''), [], [isFocused])
  return <fast-div ref={ref} id={`${options.alias}@${at}`} className={className} />
}

/**
 * The landmark gets a real element as its container, since it finds its first item by searching
 * that element in document order.
 */
function Area({ children, ...props }: Omit<LandmarkProps, 'containerRef'>) {
  const containerRef = useRef<HTMLDivElement>(null)
  return (
    <Landmark containerRef={containerRef} {...props}>
      <fast-div ref={containerRef}>{children}</fast-div>
    </Landmark>
  )
}

/** What the player sees: the places of everything that looks focused. */
const getFocusedLooks = () =>
  Array.from(document.querySelectorAll('.focused')).map((element) => element.id)

beforeEach(() => {
  hasLooked = true
  // jsdom does no layout and would report empty boxes, which leaves nothing to steer by. Being on
  // the prototype, the mock serves containers as well as items, and getBox learns from "this"
  // which element is meant.
  vi.spyOn(Element.prototype, 'getBoundingClientRect').mockImplementation(getBox)
})

afterEach(() => {
  // The tree comes down before the page is emptied and the mocks are taken away, so that cleanups
  // still find the elements and the clock they have worked with.
  unmount()
  document.body.replaceChildren()
  vi.restoreAllMocks()
  // The mocks at the top outlive a test; without this their calls would count in the next one.
  vi.clearAllMocks()
  vi.useRealTimers()
})

describe('GamepadProvider', () => {
  it('moves focus and presses what holds it, and renders nobody for that', () => {
    const play = vi.fn()
    const back = vi.fn()
    show(
      <Area>
        <LandmarkShortcut options={{ button: ButtonType.B, inputLegend: 'Back' }} onClick={back} />
        <Item at="0,0" alias="play" inputLegend="Play" onClick={play} />
        <Item at="0,1" alias="settings" />
        <Item at="1,1" alias="store" />
      </Area>,
    )
    expect(page.getFocused()).toBe('play')
    expect(page.legends.get()).toEqual({ A: 'Play', B: 'Back' })
    // Taken after the first focus has settled, so that whatever renders from here on would be due
    // to moving or pressing.
    const renders = onItemRender.mock.calls.length

    input.press(ButtonType.A)
    input.press(ButtonType.DOWN)
    // From settings at 0,1 the stick leads to store at 1,1, which has no legend of its own: A
    // drops out of the legends while the landmark's B stays.
    input.press(ButtonType.LEFT_ANALOG_RIGHT)
    expect(getFocusedLooks()).toEqual(['store@1,1'])
    expect(page.legends.get()).toEqual({ B: 'Back' })
    expect(onFail).not.toHaveBeenCalled()

    // Nothing lies to the right of store. The move is reported as failed, once, and the focus
    // stays where it is.
    input.press(ButtonType.RIGHT)
    expect(onFail).toHaveBeenCalledTimes(1)
    expect(getFocusedLooks()).toEqual(['store@1,1'])

    input.press(ButtonType.B)
    // store is the last item, so NEXT goes round to the first one. The arrows don't do that, as
    // the failed move to the right has shown.
    input.press(ButtonType.NEXT)
    expect(page.getFocused()).toBe('play')
    expect([play, back].map((action) => action.mock.calls.length)).toEqual([1, 1])
    expect(onItemRender).toHaveBeenCalledTimes(renders)
  })

  it('marks only the item that an item hands its focus on to', () => {
    show(
      <Area>
        <Item at="0,0" alias="world" />
        <Item
          at="0,1"
          alias="edit"
          onFocusChanged={(isFocused) => isFocused && page.setFocused('world')}
        />
      </Area>,
    )
    // The focus is moved again while the first move is still being reported. When both are
    // through, edit must not keep the look of a focused item.
    input.press(ButtonType.DOWN)
    expect(getFocusedLooks()).toEqual(['world@0,0'])
  })

  it('keeps focus in the dialog on top and gives it back when it closes', () => {
    const isFirstOpen = createFacet({ initialValue: false })
    const isSecondOpen = createFacet({ initialValue: false })
    const leavePage = vi.fn()
    show(
      <Area shouldBindFocus delegateFocusFromMemory>
        <LandmarkShortcut options={{ button: ButtonType.B }} onClick={leavePage} />
        <Item at="0,0" alias="first" />
        <Item at="0,1" alias="opener" onClick={() => isFirstOpen.set(true)} />
        <Mount when={isFirstOpen}>
          <Area shouldBindFocus delegateFocusFromMemory>
            <Item at="3,3" alias="more" onClick={() => isSecondOpen.set(true)} />
            <Mount when={isSecondOpen}>
              <Area shouldBindFocus>
                <Item at="3,4" alias="ok" />
              </Area>
            </Mount>
          </Area>
        </Mount>
      </Area>,
    )
    input.press(ButtonType.DOWN)
    // Pressed from opener and not from the first item, so that the end of the test can tell
    // remembered focus from default focus.
    input.press(ButtonType.A)
    settle()
    expect(getFocusedLooks()).toEqual(['more@3,3'])
    input.press(ButtonType.A)
    settle()
    // "more" lies right above "ok", so UP would reach it if the upper dialog didn't hold the
    // focus. B has a shortcut in the page below, which must not hear it either.
    for (const button of [ButtonType.UP, ButtonType.LEFT, ButtonType.PREV, ButtonType.B]) {
      input.press(button)
      expect(getFocusedLooks()).toEqual(['ok@3,4'])
    }
    expect(leavePage).not.toHaveBeenCalled()

    isSecondOpen.set(false)
    settle()
    expect(getFocusedLooks()).toEqual(['more@3,3'])
    isFirstOpen.set(false)
    settle()
    // The page remembers opener. Without its memory the focus would fall to "first", which comes
    // earlier in the page.
    expect(getFocusedLooks()).toEqual(['opener@0,1'])
  })

  it('takes no second press for an answer to the dialog that the first has opened', () => {
    // The times of presses are kept in module variables, which outlast a test. This drops a change
    // that an earlier test has noted on the real clock, before the mocked one starts at 1000.
    expectNextPress()
    const clock = vi.spyOn(performance, 'now').mockReturnValue(1000)
    hasLooked = false
    const isOpen = createFacet({ initialValue: false })
    // Opening inside actOnPress marks what follows as the player's own doing, for which the
    // shorter wait of 250 ms holds instead of 400.
    const open = vi.fn(() => actOnPress(() => isOpen.set(true)))
    const agree = vi.fn()
    show(
      <>
        <Item at="0,0" alias="opener" onClick={open} />
        <Mount when={isOpen}>
          <Area shouldBindFocus>
            <Item at="3,3" alias="agree" onClick={agree} />
            <Item at="3,4" alias="no" />
          </Area>
        </Mount>
      </>,
    )
    const callsAfter = (time: number, ...buttons: ButtonType[]) => {
      clock.mockReturnValue(time)
      buttons.forEach(input.press)
      return [open, agree].map((action) => action.mock.calls.length)
    }
    // The screen came up at 1000, so this press is 240 ms late where 250 are needed, and not even
    // the opener takes it.
    expect(callsAfter(1240, ButtonType.A)).toEqual([0, 0])
    // The first A opens the dialog. The second comes at the same moment, with nothing settled in
    // between, and must neither open again nor agree.
    expect(callsAfter(1300, ButtonType.A, ButtonType.A)).toEqual([1, 0])
    // The wait starts anew with the dialog at 1300: after 240 ms a press is still too soon, and
    // after 250 it counts.
    expect(callsAfter(1540, ButtonType.A)).toEqual([1, 0])
    expect(callsAfter(1550, ButtonType.A)).toEqual([1, 1])

    isOpen.set(false)
    settle()
    callsAfter(2000, ButtonType.A)
    // Who moves has looked.
    expect(callsAfter(2010, ButtonType.DOWN, ButtonType.UP, ButtonType.A)).toEqual([2, 2])
  })

  it('soon takes a press for what the last one has led to, also after a long pause', () => {
    const clock = vi.spyOn(performance, 'now').mockReturnValue(10_000)
    const choose = vi.fn()
    show(
      <Area>
        <LandmarkShortcut
          options={{ button: ButtonType.B }}
          onClick={() => page.setFocused('dropdown')}
        />
        <Item at="0,0" alias="option" />
        <Item at="0,1" alias="dropdown" onClick={choose} />
      </Area>,
    )
    hasLooked = false
    const countAfter = (time: number, button: ButtonType) => {
      clock.mockReturnValue(time)
      input.press(button)
      return choose.mock.calls.length
    }
    // The last action lies far more than the 1000 ms of WATCHING_TIME back. The change counts as
    // expected because it happens while B is being acted on, and so 250 ms are enough: 249 fall
    // short, 250 do.
    expect(countAfter(20_000, ButtonType.B)).toBe(0)
    expect(countAfter(20_249, ButtonType.A)).toBe(0)
    expect(countAfter(20_250, ButtonType.A)).toBe(1)
  })

  it('moves on when what holds focus goes, is disabled or hidden', () => {
    const isShown = createFacet({ initialValue: true })
    const isGroupHidden = createFacet({ initialValue: false })
    show(
      <Area>
        <Mount when={isShown}>
          <Item at="0,0" alias="gone" />
        </Mount>
        <FocusGroup hidden={isGroupHidden}>
          <Item at="0,1" alias="hidden" />
        </FocusGroup>
        <Item at="0,2" alias="rest" />
      </Area>,
    )
    // An item that is unmounted needs settle before the focus has moved on. Hiding the group below
    // works through a facet and shows its effect at once.
    isShown.set(false)
    settle()
    expect(getFocusedLooks()).toEqual(['hidden@0,1'])
    isGroupHidden.set(true)
    expect(getFocusedLooks()).toEqual(['rest@0,2'])
    // Neither a hidden nor a missing target can be focused.
    page.setFocused('hidden')
    // By now no node holds this name, while "hidden" is still mounted. Both requests have to leave
    // the focus on rest.
    page.setFocused('gone')
    expect(page.getFocused()).toBe('rest')
  })

  it('leaves a part of the screen with its last item, unless more may come there', () => {
    const isShown = createFacet({ initialValue: true })
    show(
      <Area delegateFocusFromMemory delegateFocusByAlias="content">
        <Area releasesFocusWhenEmpty>
          <Mount when={isShown}>
            <Item at="0,0" alias="back" />
          </Mount>
        </Area>
        <Area>
          <Mount when={isShown}>
            <Item at="0,1" alias="loading" />
          </Mount>
        </Area>
        <Item at="0,2" alias="content" />
      </Area>,
    )
    page.setFocused('back')
    // This empties both inner landmarks, but the focus was in the one that releases it. The outer
    // landmark then chooses, and its alias leads to content.
    isShown.set(false)
    settle()
    expect(getFocusedLooks()).toEqual(['content@0,2'])

    isShown.set(true)
    settle()
    page.setFocused('loading')
    isShown.set(false)
    settle()
    // This landmark doesn't release the focus, so it holds it itself while it is empty. No item
    // looks focused, not even content, and the next item to arrive gets it.
    expect(getFocusedLooks()).toEqual([])
    isShown.set(true)
    settle()
    expect(getFocusedLooks()).toEqual(['loading@0,1'])
  })

  it('leaves the focus on a button that is disabled while it works', () => {
    const isWorking = createFacet({ initialValue: false })
    const hasNews = createFacet({ initialValue: false })
    // The unwrapped value makes the button render anew with a plain boolean, as screens do that
    // keep such a state themselves. Before the facet has a value it counts as not working.
    const Join = () => <Item at="0,0" alias="join" disabled={useFacetUnwrap(isWorking) === true} />
    show(
      <Area>
        <Join />
        <Mount when={hasNews}>
          <Item at="0,1" alias="news" />
        </Mount>
      </Area>,
    )
    isWorking.set(true)
    // Both changes come before the one settle, so an enabled item appears just as join stops being
    // one. It must not draw the focus away from the button just pressed.
    hasNews.set(true)
    settle()
    expect(getFocusedLooks()).toEqual(['join@0,0'])
  })

  it('waits in an empty part of the screen for its first item, not in the next part inside', () => {
    const hasLoaded = createFacet({ initialValue: false })
    show(
      <>
        <Item at="0,0" alias="search" />
        <Area alias="results">
          <Mount when={hasLoaded}>
            <Item at="0,1" alias="found" />
          </Mount>
          <Area />
        </Area>
      </>,
    )
    // The request leads into a landmark without items that has another empty one inside.
    // delegateToFirstItem passes over an inner landmark without enabled items unless a change of
    // the tree has led there, so results itself waits. Were the inner one to wait, "found" would
    // arrive outside it.
    page.setFocused('results')
    hasLoaded.set(true)
    settle()
    expect(getFocusedLooks()).toEqual(['found@0,1'])
  })

  it('remembers the last item of each key of a landmark', () => {
    const tab = createFacet({ initialValue: 'worlds' })
    show(
      <>
        <Area delegateFocusFromMemory landmarkKey={tab}>
          <Item at="0,1" alias="a" />
          <Item at="0,2" alias="b" />
          <Item at="0,3" alias="c" />
        </Area>
      </>,
    )
    input.press(ButtonType.DOWN)
    tab.set('friends')
    // A key without a memory starts at the first item: the switch to friends puts the focus on a,
    // and DOWN on b. Had it stayed on b, this would reach c.
    input.press(ButtonType.DOWN)
    expect(page.getFocused()).toBe('b')
    input.press(ButtonType.DOWN)
    tab.set('worlds')
    // worlds was left on b and friends on c, and both come back although the items are the same
    // nodes under either key.
    expect(page.getFocused()).toBe('b')
    tab.set('friends')
    expect(page.getFocused()).toBe('c')
  })

  describe('in a list whose rows move', () => {
    // These facets are shared by the tests of this group; beforeEach gives them their values again
    // before it renders.
    const list = createFacet({ initialValue: [''] })
    const isDialogOpen = createFacet({ initialValue: false })
    const keyOf = (name: string) => name
    const remove = vi.fn()

    /** Rows with two buttons. The names of the first ones count the places. */
    const Row = ({ name, index }: { name: Facet<string>; index: Facet<number> }) => (
      <AliasedRow name={String(name.get())} alias={useFacetMap((at) => `row-${at}`, [], [index])} />
    )
    // The id is made of the row's name while the alias follows its index. So the looks tell which
    // row has the focus, however the rows are ordered, and page.getFocused tells its place.
    const AliasedRow = ({ name, alias }: { name: string; alias: Facet<string> }) => {
      const ref = useRef<HTMLDivElement>(null)
      const options = useFacetMap((alias) => ({ alias, inputLegend: 'Open' }), [], [alias])
      const { isFocused } = useFocus(options, () => {}, ref)
      const className = useFacetMap((isFocused) => (isFocused ? 'focused' : ''), [], [isFocused])
      return (
        <>
          <fast-div ref={ref} id={`${name}@0,${name}`} className={className} />
          <Item
            at={`1,${name}`}
            alias={`${name}-bin`}
            inputLegend="Delete"
            onClick={() => remove(name)}
          />
        </>
      )
    }

    beforeEach(() => {
      list.set(['1', '2', '3'])
      isDialogOpen.set(false)
      show(
        <>
          <Area delegateFocusFromMemory>
            <Item at="0,0" alias="header" />
            <KeyedRows array={list} keyOf={keyOf}>
              {(name, index) => <Row name={name} index={index} />}
            </KeyedRows>
          </Area>
          <Mount when={isDialogOpen}>
            <Area shouldBindFocus>
              <Item at="5,0" alias="ok" />
            </Area>
          </Mount>
        </>,
      )
    })
    // Sets the rows and gives what looks focused once the list has drawn them.
    const focusedAfter = (...names: string[]) => {
      list.set(names)
      settle()
      return getFocusedLooks()
    }

    it('stays with its row, whose name changes, and passes to the neighbour of one that goes', () => {
      input.press(ButtonType.DOWN)
      input.press(ButtonType.DOWN)
      // A row put in front moves row 2 from index 1 to index 2. The focus goes with the row, not
      // with the place or the alias.
      expect(focusedAfter('0', '1', '2', '3')).toEqual(['2@0,2'])
      expect(focusedAfter('0', '2', '1', '3')).toEqual(['2@0,2'])
      // In the order 0, 2, 1, 3 the focused row stands at index 1, and its alias has changed to
      // match.
      expect(page.getFocused()).toBe('row-1')
      expect(focusedAfter('2', '0', '1', '3')).toEqual(['2@0,2'])
      // Row 2 was the first, so the one after it takes over.
      expect(focusedAfter('0', '1', '3')).toEqual(['0@0,0'])

      page.setFocused('3-bin')
      expect(focusedAfter('1', '0', '3')).toEqual(['3-bin@1,3'])
      // Row 3 was the last, so the focus goes to the one before it, and stays in the column of the
      // bins. With no rows left it falls to the header.
      expect(focusedAfter('1', '0')).toEqual(['0-bin@1,0'])
      expect(focusedAfter()).toEqual(['header@0,0'])
    })

    it('presses the neighbour only once the player can have seen that the row has gone', () => {
      expectNextPress()
      const clock = vi.spyOn(performance, 'now').mockReturnValue(1000)
      hasLooked = false
      page.setFocused('2-bin')
      focusedAfter('1', '3')
      input.press(ButtonType.A)
      expect(remove).not.toHaveBeenCalled()
      // The row went at 1000, and no press had removed it. At 1400 the 400 ms of READING_TIME are
      // just over, so the bin of row 3 takes the press.
      clock.mockReturnValue(1400)
      input.press(ButtonType.A)
      expect(remove.mock.calls).toEqual([['3']])

      // Who moves has looked.
      focusedAfter('1')
      page.setFocused('row-0')
      input.press(ButtonType.RIGHT)
      // The clock still stands at 1400, the moment row 3 went. The move to the right is what makes
      // this press count.
      input.press(ButtonType.A)
      expect(remove.mock.calls).toEqual([['3'], ['1']])
    })

    it('comes back from another screen to the row, or to its place', () => {
      page.setFocused('row-1')
      // At this time row 2 stands at index 1. The names are kept as another screen would keep
      // them, and the focus then goes elsewhere.
      const names = page.focusTree.nameFocused()
      page.setFocused('header')
      expect(focusedAfter('2', '1', '3')).toEqual(['header@0,0'])
      page.focusTree.awaitFocus(names)
      // Row 2 is found again at index 2, although the alias row-1 that it had when it was named
      // now belongs to row 3.
      expect(focusedAfter('1', '3', '2')).toEqual(['2@0,2'])
      // With row 2 gone the focus goes to row 3, which stands at index 1, where row 2 was when it
      // was named.
      expect(focusedAfter('1', '3')).toEqual(['3@0,3'])
    })

    it('comes back from a dialog to the row, or to its neighbour', () => {
      page.setFocused('2-bin')
      isDialogOpen.set(true)
      settle()
      // The row goes while the dialog covers the list. The dialog keeps the focus, and the list
      // has to work out the neighbour for later.
      expect(focusedAfter('1', '3')).toEqual(['ok@5,0'])
      isDialogOpen.set(false)
      settle()
      expect(getFocusedLooks()).toEqual(['3-bin@1,3'])

      page.setFocused('row-0')
      isDialogOpen.set(true)
      settle()
      expect(focusedAfter('3', '1')).toEqual(['ok@5,0'])
      isDialogOpen.set(false)
      settle()
      // Row 1 has moved from index 0 to index 1 meanwhile. Going back by its old alias, row-0,
      // would lead to row 3.
      expect(getFocusedLooks()).toEqual(['1@0,1'])
    })
  })

  it.each([
    ['remembered', { delegateFocusFromMemory: true }, { focusControlDisabled: true }],
    ['named, inside another landmark', { delegateFocusByAlias: 'play' }, {}],
  ])('finds its own item where another screen owns the name: %s', (_name, outer, inner) => {
    const isAway = createFacet({ initialValue: false })
    // The opposite of isAway, so that one facet swaps the two screens and just one of them is
    // shown at a time.
    const isHome = mapFacetsCached([isAway], (isAway) => !isAway)
    const isOtherMounted = createFacet({ initialValue: false })
    show(
      <>
        <Area {...outer} hidden={isAway}>
          <Item at="0,0" alias="first" />
          <Area {...inner}>
            <Item at="0,1" alias="other" />
            <Item at="0,2" alias="play" />
          </Area>
        </Area>
        <Mount when={isOtherMounted}>
          <Area hidden={isHome}>
            <Item at="5,0" alias="play" />
          </Area>
        </Mount>
      </>,
    )
    input.press(ButtonType.DOWN)
    input.press(ButtonType.DOWN)
    // The second screen comes in hidden but registers its own "play", so from here on two nodes
    // hold that alias.
    isOtherMounted.set(true)
    settle()
    isAway.set(true)
    expect(getFocusedLooks()).toEqual(['play@5,0'])
    isAway.set(false)
    // The search for the name is narrowed to what lies inside the landmark, which leaves out the
    // "play" at 5,0. Landing on "first" would mean that the memory or the alias had found nothing.
    expect(getFocusedLooks()).toEqual(['play@0,2'])
  })

  it.each([
    ['an item that comes late', false],
    ['an item of a dialog that comes with it', true],
  ])('waits for the target of a link: %s', (_name, isInDialog) => {
    const isShown = createFacet({ initialValue: false })
    const target = (
      <>
        <Item at="0,5" alias="other" />
        <Item at="0,6" alias="target" inputLegend="Join" />
      </>
    )
    show(
      <>
        <Item at="0,0" alias="first" />
        <Mount when={isShown}>{isInDialog ? <Area shouldBindFocus>{target}</Area> : target}</Mount>
      </>,
      (focus) => {
        // The link is followed as soon as the provider listens, before its target exists.
        focus('target')
        return () => {}
      },
    )
    // "first" could take the focus but doesn't: the request is still open. Once the target comes,
    // it wins over "other", which stands before it.
    expect(getFocusedLooks()).toEqual([])
    isShown.set(true)
    settle()
    expect(getFocusedLooks()).toEqual(['target@0,6'])
    // Whoever listens hears it at once.
    expect(page.getLastOrigin()).toBe(FocusOrigin.URL)
    expect(page.legends.get()).toEqual({ A: 'Join' })
    isShown.set(false)
    settle()
    expect(getFocusedLooks()).toEqual(['first@0,0'])
  })

  it('holds what is awaited however often it is built, until the player moves', () => {
    const isLoaded = createFacet({ initialValue: true })
    const isDialogOpen = createFacet({ initialValue: false })
    show(
      <>
        <Area>
          <Item at="0,0" alias="first" />
          <Mount when={isLoaded}>
            <Item at="0,1" alias="left here" />
          </Mount>
        </Area>
        <Mount when={isDialogOpen}>
          <Area shouldBindFocus>
            <Item at="5,0" alias="ok" />
          </Area>
        </Mount>
      </>,
    )
    const focusedAfter = (facet: typeof isLoaded, value: boolean) => {
      facet.set(value)
      settle()
      return page.getFocused()
    }
    focusedAfter(isLoaded, false)
    // The item isn't mounted at this point, so the name is kept until it is.
    page.focusTree.awaitFocus(['left here'])
    page.focusTree.followAlias()
    expect(focusedAfter(isLoaded, true)).toBe('left here')
    expect(focusedAfter(isLoaded, false)).toBe('first')
    expect(focusedAfter(isDialogOpen, true)).toBe('ok')
    expect(focusedAfter(isLoaded, true)).toBe('ok')
    // "left here" came back under the dialog. It gets the focus as the dialog closes, ahead of
    // "first", which held it before the dialog opened.
    expect(focusedAfter(isDialogOpen, false)).toBe('left here')
    // A move by the player ends the waiting, so the item's next return no longer draws the focus
    // from "first".
    input.press(ButtonType.UP)
    focusedAfter(isLoaded, false)
    expect(focusedAfter(isLoaded, true)).toBe('first')
  })

  it('comes back to a part of the screen by way of its items', () => {
    const isFading = createFacet({ initialValue: true })
    const isAway = createFacet({ initialValue: false })
    const hasNews = createFacet({ initialValue: false })
    show(
      <>
        <Area hidden={isAway}>
          <Mount when={hasNews}>
            <Item at="0,9" alias="news" />
          </Mount>
          <FocusGroup disabled={isFading}>
            <Item at="0,0" alias="respawn" />
            <Item at="0,1" alias="leave" />
          </FocusGroup>
        </Area>
        <Mount when={isAway}>
          <Item at="5,0" alias="menu" />
        </Mount>
      </>,
    )
    // No item in the area is enabled yet, so these names can't lead to one of the buttons; they
    // stand for the part of the screen that was waiting.
    const names = page.focusTree.nameFocused()
    isAway.set(true)
    settle()
    isFading.set(false)
    page.focusTree.awaitFocus(names)
    isAway.set(false)
    settle()
    expect(getFocusedLooks()).toEqual(['respawn@0,0'])
    // "news" stands before respawn in the page. If the area were still awaited after its return,
    // its first item would now be chosen again and the focus would jump.
    hasNews.set(true)
    settle()
    expect(getFocusedLooks()).toEqual(['respawn@0,0'])
  })

  it.each([
    ['hidden', true],
    ['covered', false],
  ])('goes back to the target of a link in a %s screen', (_name, isHidden) => {
    const isAway = createFacet({ initialValue: false })
    // Does nothing until the provider hands over its own function, which the test keeps so as to
    // follow the link later, while the other screen is open.
    let followLink = (_id: FocusIdentity) => {}
    show(
      <>
        <Area shouldBindFocus hidden={isHidden && isAway}>
          <Item at="0,0" alias="first" />
          <Item at="0,1" alias="target" />
        </Area>
        <Mount when={isAway}>
          <Area shouldBindFocus>
            <Item at="5,0" alias="there" />
          </Area>
        </Mount>
      </>,
      (focus) => {
        followLink = focus
        return () => {}
      },
    )
    isAway.set(true)
    settle()
    expect(getFocusedLooks()).toEqual(['there@5,0'])
    // The target is mounted but out of reach, behind a screen that binds the focus or in one that
    // is hidden. The request waits, and then goes before "first", which held the focus here.
    followLink('target')
    isAway.set(false)
    settle()
    expect(getFocusedLooks()).toEqual(['target@0,1'])
  })

  it('keeps two screens apart that use one alias', () => {
    const isSecondShown = createFacet({ initialValue: false })
    const isFirstHidden = createFacet({ initialValue: false })
    const play = vi.fn()
    show(
      <>
        <Area hidden={isFirstHidden}>
          <Item at="0,0" alias="back" />
          <Item at="0,1" alias="play" onClick={play} />
        </Area>
        <Mount when={isSecondShown}>
          <Area>
            <Item at="5,0" alias="back" />
            <Item at="5,1" alias="play" />
          </Area>
        </Mount>
      </>,
    )
    input.press(ButtonType.DOWN)

    isSecondShown.set(true)
    settle()
    // The entering screen has taken the name, not the focus.
    expect(getFocusedLooks()).toEqual(['play@0,1'])
    input.press(ButtonType.UP)
    // The moves stay within the first screen, whose items are the nearer ones, even though both
    // aliases now lead to the second one too.
    input.press(ButtonType.DOWN)
    expect(getFocusedLooks()).toEqual(['play@0,1'])

    isFirstHidden.set(true)
    // The second screen has no memory and no named item, so it starts with its first item and not
    // with the "play" that matches the one just left.
    expect(getFocusedLooks()).toEqual(['back@5,0'])
    isFirstHidden.set(false)
    isSecondShown.set(false)
    settle()
    expect(getFocusedLooks()).toEqual(['back@0,0'])
    input.press(ButtonType.DOWN)
    input.press(ButtonType.A)
    expect(getFocusedLooks()).toEqual(['play@0,1'])
    // With the second screen gone, the first one's "play" still answers to its presses, and the
    // earlier moves have not pressed it.
    expect(play).toHaveBeenCalledTimes(1)
  })

  it('moves focus with the right stick at a steady pace, until navigation is switched off', () => {
    show(
      <Area scrollAxis={ScrollAxis.VERTICAL}>
        {['a', 'b', 'c', 'd', 'e'].map((alias, row) => (
          <Item key={alias} at={`0,${row}`} alias={alias} />
        ))}
      </Area>,
    )
    vi.useFakeTimers()
    const push = (count: number) => {
      // One round is a stick event, pushed slightly on the fourth axis, followed by 25 ms.
      for (let event = 0; event < count; event++) {
        input.stick(0, 0, 0, 0.1)
        vi.advanceTimersByTime(25)
      }
    }
    push(1)
    expect(page.getFocused()).toBe('b')
    // The first event steps at once. Four rounds, 100 ms in all, give no second step; the fifth
    // brings it.
    push(3)
    expect(page.getFocused()).toBe('b')
    push(1)
    expect(page.getFocused()).toBe('c')
    push(1)
    // Letting go ends the stepping: half a second later the focus hasn't moved on. The next push
    // then steps at once again.
    input.stick(0, 0, 0, 0)
    vi.advanceTimersByTime(500)
    expect(page.getFocused()).toBe('c')

    push(2)
    expect(page.getFocused()).toBe('d')
    page.disableNavigation(true)
    // The stick was never let go here, so only switching navigation off can stop it. The driver's
    // cleanup has run as well.
    vi.advanceTimersByTime(500)
    expect(page.getFocused()).toBe('d')
    expect(isConnected).toHaveBeenLastCalledWith(false)
  })

  it('scrolls what takes focus into view for pad and keys, not for the mouse', () => {
    show(
      <Area scrollAxis={ScrollAxis.VERTICAL} scrollOptions={{ shouldScrollWithAnalog: true }}>
        <Item at="0,0" alias="top" />
        <Item at="0,10" alias="bottom" />
      </Area>,
    )
    const scroller = document.getElementById('top@0,0')?.parentElement
    // The list leaves performance out, so the animation runs on fake time while the timing of
    // presses keeps its own clock.
    vi.useFakeTimers({ toFake: ['Date', 'requestAnimationFrame', 'setTimeout', 'clearTimeout'] })
    input.press(ButtonType.DOWN)
    vi.advanceTimersByTime(150)
    // The stick comes in while the animation to "bottom" is still under way. From then on the
    // position must not change without a further push.
    input.stick(0, 0, 0, 1)
    const position = scroller?.scrollTop
    vi.advanceTimersByTime(500)
    // The stick has taken over from the animation.
    expect(position).toBeGreaterThan(200)
    expect(scroller?.scrollTop).toBe(position)

    // An arrow that leads nowhere shows at least where the player is.
    if (scroller) scroller.scrollTop = 0
    input.press(ButtonType.DOWN)
    vi.advanceTimersByTime(500)
    // The container's box lies at the origin and "bottom" at 10 * 30, so 300 brings the two
    // together.
    expect(scroller?.scrollTop).toBe(300)
    if (scroller) scroller.scrollTop = 100

    lastInput.set(InputMethod.MOUSE)
    page.setFocused('top')
    page.setFocused('bottom')
    vi.advanceTimersByTime(500)
    // The focus has gone to "top" and back, yet the page stays where the mouse user has it.
    expect(scroller?.scrollTop).toBe(100)
    // The player turns to the keys, and has to see where they are.
    lastInput.set(InputMethod.KEYBOARD)
    vi.advanceTimersByTime(500)
    // The focus hasn't moved; the change of input method alone brings "bottom" into view.
    expect(scroller?.scrollTop).toBe(300)
    lastInput.set(InputMethod.GAMEPAD)
  })
})
