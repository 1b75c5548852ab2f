import { useCallback } from 'react'
import { useLocalization } from '@pallix/localization'
import { registerModal } from '@pallix/modal-manager'
import { joinNarration, NarrationContext } from '@pallix/narrator'
import type { InheritableRole } from '@pallix/semantic-tokens'
import { ModalMenu, type ModalMenuProps } from '@pallix/ui'
import { BaseDropdown, Pressable } from '@pallix/ui-internal'
import { Mount, usePropMap, type FacetProp } from '@pallix/vessa'

export interface ModalMenuDropdownProps<Value> extends Pick<
  ModalMenuProps<Value>,
  'itemTypeNarration' | 'closeButtonNarrationSuffix'
> {
  /** Of the menu. */
  title: FacetProp<string>
  options: ModalMenuProps<Value>['items']
  /** The current choice. The owner holds it, and changes it in `onItemSelect`. */
  value: FacetProp<Value>
  onItemSelect: (value: Value) => void
  /** Shown while no option has the value. */
  placeholderText?: string
  buttonRole?: InheritableRole
  /** What the dropdown is called when it is spoken, and its place among its neighbours. */
  dropdownOptionRoleHint?: string
  dropdownEnumeration?: string
  /** Spoken after the current choice. */
  dropdownNarrationSuffix?: FacetProp<string>
  hideDownArrow?: boolean
}

/** One modal for all dropdowns; only the owner of each knows the type of its values. */
export const ModalMenuDropdownModal = registerModal(ModalMenu<unknown>)

/** A button with the current choice, which opens the list of all as a menu over the screen. */
export function ModalMenuDropdown<Value>({
  title,
  options,
  value,
  onItemSelect,
  placeholderText,
  buttonRole = 'secondary',
  dropdownOptionRoleHint,
  dropdownEnumeration,
  dropdownNarrationSuffix = '',
  itemTypeNarration,
  hideDownArrow = false,
  closeButtonNarrationSuffix,
}: ModalMenuDropdownProps<Value>) {
  const { t } = useLocalization('ModalMenuDropdown')
  const { isVisible, show, hide } = ModalMenuDropdownModal.useModal()
  const placeholder = placeholderText ?? t('.dropdown.placeholder')
  const label = usePropMap(
    (options, value) => options.find((option) => option.value === value)?.label ?? placeholder,
    [placeholder],
    [options, value],
  )
  const narration = usePropMap(
    (label, suffix) =>
      joinNarration(label, t('.dropdown.label.role'), t('.dropdown.label.selected'), suffix),
    [t],
    [label, dropdownNarrationSuffix],
  )
  const choose = useCallback(
    (value: unknown) => {
      // The menu's values are those of `options`.
      onItemSelect(value as Value)
      hide()
    },
    [onItemSelect, hide],
  )
  return (
    <NarrationContext
      text={joinNarration(
        dropdownOptionRoleHint,
        t('.dropdown.role'),
        dropdownEnumeration,
        t('.dropdown.collapsed'),
      )}
    >
      <Pressable
        variant={buttonRole}
        isElevated
        height={4.2}
        reflection="specular"
        inputLegend={t('.dropdown.inputLegend')}
        narrationText={narration}
        onClick={show}
      >
        <BaseDropdown.ToggleInnerWrapper hideDownArrow={hideDownArrow} menuRole={buttonRole}>
          {label}
        </BaseDropdown.ToggleInnerWrapper>
      </Pressable>
      <Mount when={isVisible}>
        <ModalMenuDropdownModal.Component
          title={title}
          items={options}
          isOpen={isVisible}
          onClose={hide}
          onItemSelect={choose}
          itemTypeNarration={itemTypeNarration ?? t('.menu.option.role')}
          closeButtonNarrationSuffix={closeButtonNarrationSuffix}
        />
      </Mount>
    </NarrationContext>
  )
}
