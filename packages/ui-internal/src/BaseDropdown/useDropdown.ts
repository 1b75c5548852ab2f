import { useIsLastInputFocus } from '@pallix/device-information'
import {
  ROOT_NODE_ID,
  useFocusTreeAPI,
  useGetFocusedId,
  useSetFocusedId,
} from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NARRATION_SEPARATOR, useNarrateText } from '@pallix/narrator'
import { useOnClickOutside } from '@pallix/ui-hooks'
import {
  useFacetCallback,
  useFacetEffect,
  useFacetState,
  useFacetWrap,
  type Facet,
  type FacetProp,
} from '@pallix/vessa'
import { isEqual } from 'es-toolkit'
import { useCallback, useMemo, useRef, type RefObject } from 'react'
import type { DropdownOption } from '../DropdownMenu'

export interface DropdownEvents<Value> {
  onChange?: (value: Value) => void
  /** Opens or closes the menu whenever it holds a boolean. Focus stays where it is. */
  isOpen?: FacetProp<boolean | undefined>
  /** Called with the new state after each press on the button, and after a choice. */
  onClick?: (isOpen: boolean) => void
  /** Called at the start, and after every change, whoever made it. */
  onOpenClose?: (isOpen: boolean) => void
  /** Called when B was pressed in the dropdown, with whether the menu was open. */
  onBackButtonPressProps?: (wasOpen: boolean) => void
}

interface Parts<Value> {
  options: Facet<readonly DropdownOption<Value>[]>
  toggleAlias: string
  dropdownRef: RefObject<Element>
  menuRef: RefObject<Element>
  /** The element that holds the menu, where it is not the dropdown. */
  portalRef?: RefObject<Element>
}

/** Pixels that are to be seen below the menu. */
const SPACE_BELOW_MENU = 8

/** Whether a dropdown is open, and everything that opens and closes it. */
export function useDropdown<Value>(
  events: DropdownEvents<Value>,
  { options, toggleAlias, dropdownRef, menuRef, portalRef }: Parts<Value>,
) {
  const { t } = useLocalization('BaseDropdown')
  const { narrateText } = useNarrateText()
  const setFocusedId = useSetFocusedId()
  const focusTree = useFocusTreeAPI()
  const isLastInputFocus = useIsLastInputFocus()
  const { bringIntoView, menuPlace } = useMenuInView(menuRef)
  const [isOpen, setIsOpen] = useFacetState(false)
  const latest = useRef(events)
  latest.current = events

  // After the focus has moved, which speaks too.
  const narrate = (...texts: (string | undefined)[]) =>
    setTimeout(() => narrateText(texts.join(NARRATION_SEPARATOR)))

  const openOrClose = (willOpen: boolean) => {
    setIsOpen(willOpen)
    latest.current.onClick?.(willOpen)
    if (willOpen) {
      // In the frame in which the list appears it can't be scrolled to a row yet.
      nextFrame(() => {
        setFocusedId(`${toggleAlias}-0`)
        // Nothing scrolls to what a player points at, and the menu can open beyond the edge.
        if (isLastInputFocus.get() !== true && !portalRef) bringIntoView()
      })
    } else {
      setFocusedId(toggleAlias)
    }
  }

  const dismiss = () => {
    setIsOpen(false)
    setFocusedId(toggleAlias)
    narrate(t('.stateCollapsed'))
  }

  const latestDismiss = useRef(dismiss)
  latestDismiss.current = dismiss
  useOnClickOutside(
    dropdownRef,
    useCallback(
      (event: MouseEvent) => {
        // The target of a click in a document is a node of it.
        if (!portalRef?.current?.contains(event.target as Node)) latestDismiss.current()
      },
      [portalRef],
    ),
    isOpen,
  )

  // A mouse can leave the open menu for what lies behind it. Keys and buttons go on in the menu.
  const getFocusedId = useGetFocusedId()
  useFacetEffect(
    (isLastInputFocus) => {
      if (!isLastInputFocus || isOpen.get() !== true) return
      const focused = focusTree.current.getElement(getFocusedId() ?? ROOT_NODE_ID)
      const element = focused && 'ref' in focused ? focused.ref : null
      const isInside = [dropdownRef, portalRef].some((ref) => ref?.current?.contains(element))
      if (!isInside) setFocusedId(`${toggleAlias}-0`)
    },
    [isOpen, focusTree, getFocusedId, dropdownRef, portalRef, setFocusedId, toggleAlias],
    [isLastInputFocus],
  )

  useFacetEffect(
    (isOpen) => {
      if (typeof isOpen === 'boolean') setIsOpen(isOpen)
    },
    [setIsOpen],
    [useFacetWrap(events.isOpen)],
  )
  useFacetEffect((isOpen) => void latest.current.onOpenClose?.(isOpen), [], [isOpen])

  return {
    isOpen,
    menuPlace,
    toggle: () => openOrClose(isOpen.get() !== true),
    choose: useFacetCallback(
      (options) => (value: Value) => {
        latest.current.onChange?.(value)
        openOrClose(false)
        narrate(
          t('.selected'),
          options.find((option) => isEqual(option.value, value))?.narrationSuffix,
        )
      },
      [t, toggleAlias, setFocusedId, narrateText],
      [options],
    ),
    goBack: () => {
      const wasOpen = isOpen.get() === true
      if (wasOpen) dismiss()
      latest.current.onBackButtonPressProps?.(wasOpen)
    },
  }
}

/** Scrolls to a menu as it opens. If that has moved the menu, its rows take clicks a little later. */
function useMenuInView(menuRef: RefObject<Element>) {
  const focusTree = useFocusTreeAPI()
  return useMemo(() => {
    let openedAt = -Infinity
    let topBefore: number | undefined
    const getTop = () => menuRef.current?.getBoundingClientRect().top
    return {
      bringIntoView() {
        openedAt = performance.now()
        topBefore = getTop()
        if (menuRef.current)
          focusTree.current.reveal({ ref: menuRef.current, scrollOffset: SPACE_BELOW_MENU })
      },
      menuPlace: {
        get movedAt() {
          return getTop() === topBefore ? -Infinity : openedAt
        },
      },
    }
  }, [focusTree, menuRef])
}

function nextFrame(action: () => void) {
  if (typeof requestAnimationFrame === 'function') requestAnimationFrame(action)
  else action()
}
