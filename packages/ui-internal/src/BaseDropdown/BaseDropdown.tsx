/*
 * Renders a button labelled with the current option, together with the menu to choose from. The
 * open state lives in useDropdown, which hands back one action for each way in: the button calls
 * toggle, a row calls choose and B calls goBack. The value isn't stored: a choice goes out through
 * onChange, and the label changes when the owner passes another value. Button and rows share one
 * alias, by which useDropdown moves the focus between them, so the names given here and there have
 * to agree.
 */
import { useIsPointerInputMouse } from '@pallix/device-information'
import { ButtonType, FocusGroup, LandmarkShortcut, PlaceContext } from '@pallix/gamepad-visual'
import { useLocalization } from '@pallix/localization'
import { NarrationContext } from '@pallix/narrator'
import { useSemanticSounds } from '@pallix/semantic-tokens'
import { useUniqueIdentifier } from '@pallix/ui-hooks'
import { useFacetMap, useFacetWrap, usePropMap, type FacetProp } from '@pallix/vessa'
import { clsx } from 'clsx'
import { isEqual } from 'es-toolkit'
import { useRef, type RefObject } from 'react'
import {
  DROPDOWN_ITEM_HEIGHT_REM,
  DROPDOWN_MENU_MAX_HEIGHT_REM,
  DropdownMenuPortal,
  type DropdownMenuProps,
  type DropdownOption,
} from '../DropdownMenu'
import { Pressable, type PressableProps } from '../Pressable'
import styles from './BaseDropdown.module.css'
import { OptionsMenu } from './OptionsMenu'
import { ToggleInnerWrapper } from './ToggleInnerWrapper'
import { useDropdown, type DropdownEvents } from './useDropdown'

/**
 * Values are compared by content with isEqual, so they can be objects, and the owner needn't pass
 * the very object that stands in the options.
 */
export interface BaseDropdownProps<Value>
  extends
    DropdownEvents<Value>,
    Pick<PressableProps, 'onFocusChanged' | 'onHoverChanged' | 'soundEffectPressed'>,
    Pick<DropdownMenuProps, 'footer' | 'menuRole' | 'itemRole'> {
  /**
   * The order gives the rows their place and their focus names. If two options have equal values,
   * the button shows the label of the first.
   */
  options: FacetProp<readonly DropdownOption<Value>[]>
  /** The current value. The owner holds it: a choice only asks for another one. */
  value: FacetProp<Value | undefined>
  /** Shown with dots behind it while no option has the value. */
  placeholder?: FacetProp<string | undefined>
  /**
   * Only true disables. While it is true an open menu is hidden but not closed, so it is back once
   * this turns false.
   */
  disabled?: FacetProp<boolean | undefined>
  /** Spoken for the dropdown as a whole. */
  narrationText?: FacetProp<string>
  /** The button's name for focus; the rows are called the same with "-0", "-1" and so on. */
  gamepadAlias?: string
  /**
   * For the rows only, whereas soundEffectPressed serves both the button and the rows.
   */
  soundEffectItemHovered?: string
  isElevated?: boolean
  /** As high as the buttons beside it. */
  matchButtonHeight?: boolean
  hideDownArrow?: boolean
  /** False lets B act on a closed dropdown too, for `onBackButtonPressProps`. */
  shouldOnlyHandleBackButtonPressWhenDropdownIsOpen?: boolean
  /** Receives the dropdown's element. */
  dropdownRef?: RefObject<HTMLDivElement>
  /**
   * Styles the menu wherever it stands, in the dropdown or in the portal.
   */
  dropdownMenuStyle?: DropdownMenuProps['style']
  /** An element elsewhere on the page that is to hold the menu. */
  dropdownMenuPortalRef?: RefObject<HTMLElement>
}

/** A button that shows the chosen option and opens the list of all of them over itself. */
export function BaseDropdown<Value>({
  value,
  placeholder,
  disabled,
  narrationText = '',
  onFocusChanged,
  onHoverChanged,
  footer,
  isElevated = true,
  matchButtonHeight = false,
  hideDownArrow = false,
  menuRole = 'secondary',
  itemRole = 'neutral60',
  shouldOnlyHandleBackButtonPressWhenDropdownIsOpen: ignoresBackWhenClosed = true,
  dropdownMenuStyle,
  dropdownMenuPortalRef,
  ...props
}: BaseDropdownProps<Value>) {
  const { t } = useLocalization('BaseDropdown')
  const sounds = useSemanticSounds('neutral')
  // The defaults fill in for undefined only, so an empty string is passed on as given.
  const { soundEffectPressed = sounds.press, soundEffectItemHovered = sounds.hover } = props
  const identifier = useUniqueIdentifier()
  // Focus is moved by name, so two dropdowns with the same alias would compete for it. The
  // identifier keeps the fallback apart for each dropdown: with 7 the button is "dd-bevel-7" and
  // its first row "dd-bevel-7-0". An alias from the owner has to be unique by itself.
  const toggleAlias = props.gamepadAlias ?? `dd-bevel-${identifier}`
  const ownRef = useRef<HTMLDivElement>(null)
  // The owner's ref takes the place of the own one. It also tells clicks inside from clicks
  // elsewhere, so it must stay on the outer element.
  const dropdownRef = props.dropdownRef ?? ownRef
  // Filled by OptionsMenu and read by useDropdown, which measures the menu and scrolls to it as it
  // opens.
  const menuRef = useRef<HTMLDivElement>(null)

  const options = useFacetWrap(props.options)
  // The events, such as onChange, isOpen and onClick, reach the hook inside the rest props. One
  // that is taken out in the parameter list above would no longer arrive there and would silently
  // stop working.
  const { isOpen, menuPlace, toggle, choose, goBack } = useDropdown(props, {
    options,
    toggleAlias,
    dropdownRef,
    menuRef,
    portalRef: dropdownMenuPortalRef,
  })

  // B is looked for from the focused item outwards, and no further than the open menu.
  const backShortcut = (
    <LandmarkShortcut
      options={useFacetMap(
        (isOpen) => ({
          button: ButtonType.B,
          inputLegend: t('.close'),
          disabled: !isOpen && ignoresBackWhenClosed,
        }),
        [t, ignoresBackWhenClosed],
        [isOpen],
      )}
      onClick={goBack}
    />
  )

  // Made in every render, whichever place it goes to below. It calls a hook for disabled, so
  // building it only inside one branch would change the order of hooks. The place context tells
  // the rows when the menu has moved under the pointer.
  const menu = (
    <PlaceContext.Provider value={menuPlace}>
      <OptionsMenu
        menuRef={menuRef}
        options={options}
        toggleAlias={toggleAlias}
        isOpen={isOpen}
        disabled={usePropMap((disabled) => disabled === true, [], [disabled])}
        currentValue={value}
        onChange={choose}
        soundEffectPressed={soundEffectPressed}
        soundEffectHovered={soundEffectItemHovered}
        footer={footer}
        menuRole={menuRole}
        itemRole={itemRole}
        style={dropdownMenuStyle}
      >
        {backShortcut}
      </OptionsMenu>
    </PlaceContext.Provider>
  )

  // Room for a scrollbar is made only when the menu is open, a mouse is in use and the rows
  // together are higher than the menu may be. The label is that of the first matching option; with
  // no match, a placeholder "Choose" gives "Choose..." and an empty one gives no text. Without a
  // portal the menu stays mounted and is hidden by its class, while in a portal it exists only as
  // long as it is open.
  return (
    <NarrationContext text={narrationText}>
      <fast-div
        ref={dropdownRef}
        className={useFacetMap(
          (isOpen) => clsx(styles.dropdown, isOpen && styles.open),
          [],
          [isOpen],
        )}
      >
        <fast-div
          className={useFacetMap(
            (isOpen, isMouse, options) =>
              isOpen &&
              isMouse &&
              options.length * DROPDOWN_ITEM_HEIGHT_REM > DROPDOWN_MENU_MAX_HEIGHT_REM
                ? styles.besideScrollbar
                : '',
            [],
            [isOpen, useIsPointerInputMouse(), options],
          )}
        >
          <FocusGroup>
            <Pressable
              variant={menuRole}
              reflection="specular"
              narrationText=""
              gamepadIndex={0}
              gamepadAlias={toggleAlias}
              inputLegend={t('.open')}
              shouldNotDepressWhenPressed
              height={matchButtonHeight ? 4 : 4.2}
              isElevated={isElevated}
              disabled={disabled}
              soundEffectPressed={soundEffectPressed}
              onFocusChanged={onFocusChanged}
              onHoverChanged={onHoverChanged}
              onClick={toggle}
            >
              <ToggleInnerWrapper hideDownArrow={hideDownArrow}>
                <fast-text
                  text={usePropMap(
                    (options, value, placeholder) =>
                      options.find((option) => isEqual(option.value, value))?.label ??
                      (placeholder ? `${placeholder}...` : ''),
                    [],
                    [options, value, placeholder],
                  )}
                />
              </ToggleInnerWrapper>
            </Pressable>
            {backShortcut}
          </FocusGroup>
        </fast-div>
        {dropdownMenuPortalRef ? (
          <DropdownMenuPortal when={isOpen} content={menu} containerRef={dropdownMenuPortalRef} />
        ) : (
          menu
        )}
      </fast-div>
    </NarrationContext>
  )
}

// Lets a user of the dropdown reach the wrapper without a second import.
BaseDropdown.ToggleInnerWrapper = ToggleInnerWrapper
