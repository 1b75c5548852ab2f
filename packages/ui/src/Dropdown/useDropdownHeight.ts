import { useSizeInPixelsFacet } from '@pallix/scaling'
import {
  DROPDOWN_ITEM_HEIGHT_REM,
  DROPDOWN_MENU_MAX_HEIGHT_REM,
  type DropdownOption,
} from '@pallix/ui-internal'
import { useFacetCallback, useFacetState, useFacetWrap, type FacetProp } from '@pallix/vessa'
import { useMemo, type RefObject } from 'react'

/** Pixels that stay free below an open menu. */
const SPACE_BELOW_MENU = 12

/**
 * Makes room for the open menu, which lies over the page and takes none itself. Where the wrapper is
 * known, the panel grows when the menu would reach past the end of what is around it; otherwise the
 * menu is kept above the window's bottom.
 */
export function useDropdownHeight(
  options: FacetProp<readonly DropdownOption[]>,
  dropdownRef: RefObject<HTMLElement>,
  /** Holds the element that wraps the panel directly. */
  wrapperRef?: RefObject<HTMLElement>,
) {
  const [panelHeight, setPanelHeight] = useFacetState('')
  const [menuHeight, setMenuHeight] = useFacetState('')

  const calculateHeights = useFacetCallback(
    (options, rowHeight, maxHeight) => (isOpen: boolean) => {
      const dropdown = dropdownRef.current
      if (!dropdown) return
      const wrapper = wrapperRef?.current
      const parent = wrapper?.parentElement
      if (wrapper && parent) {
        const offset = dropdown.offsetTop
        const expanded = Math.min(
          Math.max(wrapper.offsetHeight, offset + options.length * rowHeight + SPACE_BELOW_MENU),
          maxHeight + offset + SPACE_BELOW_MENU,
        )
        // A browser counts the open menu in the heights of all that holds it. Where nothing reaches
        // further down than the menu, there is no room for it yet.
        const menuEnd = offset + dropdown.scrollHeight
        const hasRoom =
          parent.scrollHeight >= wrapper.offsetTop + expanded &&
          parent.scrollHeight > wrapper.offsetTop + menuEnd
        setPanelHeight(isOpen && !hasRoom ? `${expanded}px` : '')
      } else {
        const { top, height } = dropdown.getBoundingClientRect()
        if (height === 0) return
        const available = window.innerHeight - top
        setMenuHeight(isOpen && available < maxHeight ? `${available}px` : '')
      }
    },
    [dropdownRef, wrapperRef, setPanelHeight, setMenuHeight],
    [
      useFacetWrap(options),
      useSizeInPixelsFacet(DROPDOWN_ITEM_HEIGHT_REM),
      useSizeInPixelsFacet(DROPDOWN_MENU_MAX_HEIGHT_REM),
    ],
  )

  return useMemo(
    () => ({
      panelStyle: { height: panelHeight },
      menuStyle: { height: menuHeight },
      calculateHeights,
    }),
    [panelHeight, menuHeight, calculateHeights],
  )
}
