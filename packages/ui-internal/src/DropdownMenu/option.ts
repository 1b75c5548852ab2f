import type { IconComponent } from '../MaybeIcon'

/** One of the choices in a list. */
export interface DropdownOption<Value = unknown> {
  value: Value
  label: string
  /** Spoken with the row. */
  description?: string
  /** Spoken when the option has been chosen. */
  narrationSuffix?: string
  /** The address of a picture in front of the label. */
  imageSource?: string
  Icon?: IconComponent
  /** Marks the row as chosen, whatever the current value is. */
  isSelected?: boolean
  isSelectable?: boolean
  disabled?: boolean
  /** For a choice that acts at once and can't be taken back: too quick a press does nothing. */
  waitsToBeRead?: boolean
  testId?: string
  /** The row's place among its neighbours, as it is spoken. A dropdown fills it in. */
  enumeration?: string
  /** The row's name for focus. A dropdown fills it in. */
  gamepadAlias?: string
}

/** Height of a row in rem, the same as in the style sheet: list heights are computed from it. */
export const DROPDOWN_ITEM_HEIGHT_REM = 4.8

/** Greatest height of a menu in rem, also as in the style sheet. */
export const DROPDOWN_MENU_MAX_HEIGHT_REM = 30
