/**
 * Narrates a side menu and its items; selected and unselected items have a text each, so neither
 * state has to be told by silence.
 */
export default {
  'hbui.SideMenu.narrationRoleMenu': 'Menu',
  'hbui.SideMenu.ListItem.narrationIndex': '%1 of %2',
  'hbui.SideMenu.ListItem.narrationRoleMenuItem': 'Menu item',
  'hbui.SideMenu.ListItem.narrationSelected': 'Selected',
  'hbui.SideMenu.ListItem.narrationUnselected': 'Not selected',
}
