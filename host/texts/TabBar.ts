/**
 * Narrates a tab bar by its number of tabs, and a tab by position and selection.
 */
export default {
  'hbui.TabBar.narrationGroup': '%1 tabs',
  'hbui.TabBar.narrationComponentType': 'Tab',
  'hbui.TabBar.selectedTab': '%1 of %2',
  'hbui.TabBar.selected': 'Selected',
  'hbui.TabBar.notSelected': 'Not selected',
  'hbui.TabBar.open': 'Open',
}
