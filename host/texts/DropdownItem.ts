/**
 * Describes a single dropdown option for narration, with separate words for selected and not
 * selected.
 */
export default {
  'hbui.DropdownItem.elementType': 'Option',
  'hbui.DropdownItem.selected': 'Selected',
  'hbui.DropdownItem.unselected': 'Not selected',
  'hbui.DropdownItem.disabled': 'Disabled',
  'hbui.DropdownItem.select': 'Select',
}
