/**
 * Gives the dropdown its English texts, with separate words for the action (Open) and the state
 * (Expanded).
 */
export default {
  'hbui.BaseDropdown.open': 'Open',
  'hbui.BaseDropdown.close': 'Close',
  'hbui.BaseDropdown.stateExpanded': 'Expanded',
  'hbui.BaseDropdown.stateCollapsed': 'Collapsed',
  'hbui.BaseDropdown.selected': 'Selected',
  'hbui.BaseDropdown.enumeration': '%1 of %2',
}
