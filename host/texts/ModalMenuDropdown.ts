/**
 * Describes a dropdown that opens its options in a menu. The closed dropdown and the options in
 * the open menu have separate role strings, though both kinds of option are called "Option".
 */
export default {
  'hbui.ModalMenuDropdown.dropdown.placeholder': 'Select an option',
  'hbui.ModalMenuDropdown.dropdown.role': 'Dropdown',
  'hbui.ModalMenuDropdown.dropdown.collapsed': 'Collapsed',
  'hbui.ModalMenuDropdown.dropdown.inputLegend': 'Open',
  'hbui.ModalMenuDropdown.dropdown.label.role': 'Option',
  'hbui.ModalMenuDropdown.dropdown.label.selected': 'Selected',
  'hbui.ModalMenuDropdown.menu.option.role': 'Option',
}
