import { useFacetCallback, usePropMap, type Facet, type FacetProp } from '@pallix/vessa'
import { DropdownItem, type DropdownItemProps } from './DropdownItem'
import type { DropdownOption } from './option'

export interface DropdownItemWrapperProps<Value> extends Omit<
  DropdownItemProps,
  'item' | 'onClick' | 'isSelected' | 'role' | 'gamepadIndex'
> {
  item: Facet<DropdownOption<Value>>
  /** Called with the option's value, also when it is the current one. */
  onChange?: (value: Value) => void
  /** Marks the option that has this very value. */
  currentValue?: FacetProp<Value | undefined>
  /** The row's position in its list, from 0. */
  gamepadIndex: number
}

/** A row that knows whether its option is the current one. */
export function DropdownItemWrapper<Value>({
  item,
  onChange,
  currentValue,
  gamepadIndex,
  disabled = false,
  ...props
}: DropdownItemWrapperProps<Value>) {
  return (
    <DropdownItem
      {...props}
      item={item}
      disabled={disabled}
      isSelected={usePropMap(
        (option, currentValue) => option.isSelected === true || option.value === currentValue,
        [],
        [item, currentValue],
      )}
      // Whatever opens the list holds 0.
      gamepadIndex={usePropMap(
        (disabled) => (disabled === true ? -1 : gamepadIndex + 1),
        [gamepadIndex],
        [disabled],
      )}
      onClick={useFacetCallback((option) => () => onChange?.(option.value), [onChange], [item])}
    />
  )
}
