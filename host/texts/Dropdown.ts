/**
 * Gives the words that describe a dropdown when it is narrated: its kind, its state and its
 * options.
 */
export default {
  'hbui.Dropdown.narrationComponentType': 'Dropdown',
  'hbui.Dropdown.narrationDisabled': 'Disabled',
  'hbui.Dropdown.stateCollapsed': 'Collapsed',
  'hbui.Dropdown.toggleElementType': 'Option',
  'hbui.Dropdown.selected': 'Selected',
}
